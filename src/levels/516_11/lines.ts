import { line } from '../toolkit/lines';

const girl = 0;
const boyfriend = 1;
const mother = 2;

export const lines = {
  worries: line(girl, '男朋友带他妈妈来了！我吃点什么能变美？'),
  asksFace: line(girl, '先救脸！吃什么脸型好看？'),
  asksFeatures: line(girl, '五官也得救！吃什么变精致？'),
  asksFigure: line(girl, '还有身材！吃什么才有型？'),
  asksWaist: line(girl, '腰酸背疼！吃什么腰板挺直？'),
  asksLegs: line(girl, '腿都站弯了！吃什么站得直？'),
  asksHair: line(girl, '头发快掉光了！吃什么乌黑发亮？'),
  asksSkin: line(girl, '吃渴了！喝什么皮肤水嫩？'),
  refusesHer: line(mother, '慢着！这哪是儿媳，是一桌菜！'),
  admiresHer: line(boyfriend, '亲爱的，你美得我都看饿了！'),
};

/** Her future mother-in-law, through the door, when she is not ready in time. */
export const WAITS = '还没吃完？太费粮！';

/** What is offered in each step, and what the mirror calls her after it. */
export const menu = [
  [
    ['大饼', '脸变大饼！'],
    ['鹅蛋', '鹅蛋脸'],
    ['苦瓜', '苦瓜脸！'],
  ],
  [
    ['樱桃', '樱桃小嘴'],
    ['大蒜', '鼻子变大蒜！'],
    ['香肠', '嘴变香肠！'],
  ],
  [
    ['花生', '凹凸有致'],
    ['西瓜', '滚瓜溜圆！'],
    ['饭团', '捏成三角！'],
  ],
  [
    ['甜甜圈', '腰变甜甜圈！'],
    ['黄瓜', '腰板挺直'],
    ['麻花', '腰拧了！'],
  ],
  [
    ['萝卜', '腿变萝卜！'],
    ['法棍', '站得笔直'],
    ['鸡爪', '腿变鸡爪！'],
  ],
  [
    ['泡面', '泡面头！'],
    ['西兰花', '长出西兰花！'],
    ['黑芝麻糊', '乌黑亮丽'],
  ],
  [
    ['牛奶', '水嫩嫩'],
    ['火龙果汁', '红得发紫！'],
    ['菠菜汁', '脸都绿了！'],
  ],
] as const;
