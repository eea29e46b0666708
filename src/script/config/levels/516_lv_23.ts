import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '一床都是鬼',
  level: '赶走女孩床上的十只鬼',
  answer:
    '1.把公鸡、雕像、纸元宝、臭袜子拖给鬼\n2.把面具拖到女孩脸上\n3.点开地毯一角，把符纸拖给鬼\n4.把麦克风拖给鬼，让窗外的喇叭广播\n5.把桃木剑、手提包拖给鬼\n6.把遥控器拖到电视上\n7.别碰闹钟，会吵醒女孩',
  result: '女孩一觉到天亮，十只鬼却失眠了。',
  icon: icon('bed'),
  card: 'violet',
});
