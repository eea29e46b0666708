import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '熊孩子退散',
  level: '把客厅里的熊孩子请出去',
  hint: '有些东西要先凑成一对。\n翻翻日历，看看哪天开学。',
  answer:
    '1.把作业本、书包、遥控器、闹钟、玩具蜘蛛分别拖给孩子\n2.点开冰箱上门，把西兰花拖给孩子\n3.点开冰箱下门，把薄荷糖拖到可乐上，再把可乐拖给孩子\n4.把绳子拖到断扫帚上，再把扫帚拖给孩子\n5.点开窗帘，把零钱拖给窗外的小贩\n6.点日历，左右滑动翻到开学那天',
  result: '世界终于安静了，直到亲戚说明天还来。',
  icon: icon('child'),
  card: 'violet',
});
