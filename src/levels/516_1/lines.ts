import { line } from '../toolkit/lines';

const [mother, yard, sleeper, neighbour, hider] = [0, 1, 3, 4, 5];

/** What is said as each of them gets a baby. The dog and the television speak for themselves, and so do the last three. */
export const lines = [
  line(mother, '孩子他爸，你也有今天！'),
  line(mother, '爷爷的胡子，荡秋千正好！'),
  line(mother, '奶奶，您不是盼孙子吗？'),
  line(yard, '汪？这崽不是我的！'),
  line(mother, '机器人也带到死机了！'),
  line(mother, '还是木马好，不顶嘴！'),
  line(yard, '插播一条：救救我！'),
  line(mother, '装睡？被子都尿湿了！'),
  line(neighbour, '我只是来借酱油的！'),
  line(mother, '叔叔藏得好，抱得更好！'),
  line(sleeper, '呼……先哄我睡吧！'),
  line(hider, '躲猫猫？带它一个！'),
];
