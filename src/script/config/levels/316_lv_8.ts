/*
 * Describes the fight for a remote control, with hint, five-step walkthrough and closing joke.
 */
import { level } from '../record';

export default level({
  iconTitle: '抢遥控器',
  level: '帮小宝抢到电视遥控器',
  hint: '大人各有各的软肋，\n想想他们最放不下什么。',
  answer: '1.把鱼竿拖给爷爷\n2.把广场舞音箱拖给奶奶\n3.把手机拖给爸爸\n4.把快递拖给妈妈\n5.点开沙发垫，拿到遥控器',
  result: '抢到了！可惜里面没有电池。',
  icon: 'television',
  card: 'orange',
});
