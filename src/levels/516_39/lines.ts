import { line } from '../toolkit/lines';

const elder = 0;
const younger = 1;
/** The same two, in the air or too full to get there. */
const elderAbove = 2;
const youngerAbove = 3;

export const lines = {
  // What each says when a thing of theirs has had its pill.
  getsPhoenix: line(elder, '鸡窝里飞出凤凰了！'),
  getsFlyingSword: line(elder, '会飞的剑！再也不堵车！'),
  getsDragon: line(elder, '小鱼成龙，门都没跳！'),
  getsMonkey: line(elder, '石头里蹦出个弟弟！'),
  getsLingzhi: line(younger, '灵芝！够炖三锅汤！'),
  getsFlyingBroom: line(younger, '扫帚飞了，地谁扫？'),
  getsStar: line(younger, '星星！再也不怕停电！'),
  getsCloud: line(younger, '以后躺着也能上天！'),

  elderComplains: line(elder, '师父偏心！她比我多！'),
  youngerComplains: line(younger, '师父偏心！他比我多！'),

  // What they answer when their master wants to come along.
  elderGotLess: line(elder, '才这几颗？您自己爬吧！'),
  elderGotMore: line(elderAbove, '嗝！超重了，飞不起来！'),
  elderFlies: line(elderAbove, '我先上去了，给您占座！'),
  youngerGotLess: line(younger, '师父偏心，我回家种地！'),
  youngerGotMore: line(youngerAbove, '头好晕，咋有三个师父？'),
  youngerFlies: line(youngerAbove, '天上满员，您等下一班！'),

  elderCalls: line(elder, '师父，还没问我呢！'),
  youngerCalls: line(younger, '师父，该问我了！'),
};
