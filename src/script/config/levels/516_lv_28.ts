import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '一亿藏哪了',
  level: '家里藏着一个亿，快找出来',
  answer:
    '左右拖动房间，找齐十笔钱：\n1.点手提包、花瓶、垃圾桶里的钱\n2.点字画、抱枕、奶奶、爷爷，再点露出来的钱\n3.点开门，再点门后的钱\n4.把鱼缸里的钥匙拖到保险柜上，再点里面的钱\n5.点衣柜让它挪开，把锤子拖到破墙上，再点里面的钱',
  result: '一亿到手，先把墙补上。',
  icon: icon('old-key'),
  card: 'green',
});
