/*
 * Ties each sentence to the bubble that says it. The controller shows the first twelve by item id,
 * 0 to 11, so their order must follow the items; the others are used by name.
 */
import { line } from '../toolkit/lines';

/**
 * Positions in the template's list of bubbles; no line uses 2.
 */
const [mother, yard, sleeper, neighbour, hider] = [0, 1, 3, 4, 5];

/** The first twelve are said as each of them gets a baby. Some speak for themselves. */
export const lines = {
  isYourTurn: line(mother, '孩子他爸，你也有今天！'),
  swingsOnBeard: line(mother, '爷爷的胡子，荡秋千正好！'),
  wishedForIt: line(mother, '奶奶，您不是盼孙子吗？'),
  isNotMine: line(yard, '汪？这崽不是我的！'),
  crashesRobot: line(mother, '机器人也带到死机了！'),
  praisesHorse: line(mother, '还是木马好，不顶嘴！'),
  callsForHelp: line(yard, '插播一条：救救我！'),
  wakesSister: line(mother, '装睡？被子都尿湿了！'),
  wantedSauce: line(neighbour, '我只是来借酱油的！'),
  praisesUncle: line(mother, '叔叔藏得好，抱得更好！'),
  wantsLullaby: line(sleeper, '呼……先哄我睡吧！'),
  joinsGame: line(hider, '躲猫猫？带它一个！'),
  hides: line(hider, '嘘！我在躲人，别给我！'),
  sleepsOn: line(sleeper, '呼……叫醒我也没用，我不带娃……'),
  dropsThings: line(sleeper, '呼……别给我，我抱啥掉啥……'),
  wagsTail: line(yard, '汪？有活儿找我？'),
  isOnAir: line(yard, '本台随时可以连线！'),
};
