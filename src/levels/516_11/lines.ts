import { line } from '../toolkit/lines';

const girl = 0;
const boyfriend = 1;
const mother = 2;

export const lines = [
  line(girl, '男朋友带着婆婆来了！我吃点什么能变美？'),
  line(girl, '先救脸！吃什么脸型好看？'),
  line(girl, '五官也得救！吃什么变精致？'),
  line(girl, '还有身材！吃什么才有曲线？'),
  line(girl, '腰呢，腰呢？吃什么变小蛮腰？'),
  line(girl, '腿！吃什么又长又直？'),
  line(girl, '头发快掉光了！吃什么乌黑发亮？'),
  line(girl, '吃渴了！喝什么皮肤水嫩？'),
  line(mother, '不娶！这哪是儿媳，是一桌菜！'),
  line(boyfriend, '亲爱的，你美得我都看饿了！'),
];

/** What is offered in each step, and what the mirror calls her after it. */
export const menu = [
  [
    ['大饼', '大饼脸！'],
    ['鹅蛋', '鹅蛋脸'],
    ['苦瓜', '苦瓜脸！'],
  ],
  [
    ['樱桃', '樱桃小嘴'],
    ['大蒜', '蒜头鼻！'],
    ['香肠', '香肠嘴！'],
  ],
  [
    ['花生', '前凸后翘'],
    ['西瓜', '西瓜肚！'],
    ['饭团', '饭团身材！'],
  ],
  [
    ['甜甜圈', '自带泳圈！'],
    ['黄瓜', '小蛮腰'],
    ['麻花', '腰拧了！'],
  ],
  [
    ['萝卜', '萝卜腿！'],
    ['法棍', '大长腿'],
    ['鸡爪', '凤爪腿！'],
  ],
  [
    ['泡面', '泡面头！'],
    ['西兰花', '长出西兰花！'],
    ['黑芝麻糊', '乌黑亮丽'],
  ],
  [
    ['牛奶', '牛奶肌'],
    ['火龙果汁', '红得发紫！'],
    ['菠菜汁', '脸都绿了！'],
  ],
] as const;
