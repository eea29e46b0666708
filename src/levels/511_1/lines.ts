import type { Line } from '../toolkit/lines';

const said = (Text: string, name: string): Line => ({ id: 0, Text, clip: `lv511_1_${name}` });

/** What she misses in each dish, what she says once she has it, and what else there is to say. */
export const lines = [
  ...[
    '白饭太淡，像前任！',
    '吃肉不吃蒜，香味少一半！',
    '泡面烫嘴，来点冰的！',
    '火锅上火，谁来灭灭？',
    '螺蛳粉……还不够臭！',
    '汉堡没可乐，等于没吃！',
  ].map((text, i) => said(text, `${i + 1}_1`)),
  ...['辣哭了！好吃哭了！', '香！别凑近屏幕！', '红茶泡面，发明家！', '一口上火一口下火！', '邻居报警了，值了！', '透心凉！家人们干杯！'].map(
    (text, i) => said(text, `${i + 1}_2`),
  ),
  said('可乐不冰？差评！', '1'),
  said('哎哟……肚子也开播了！', '2'),
  said('家人们，我又活了！', '3'),
  said('谢谢家人们点赞！', '12'),
];

/** What the fans write, over and over. */
export const tbarr = ['盘子比我脸还干净', '隔着屏幕都闻到了', '妈，今晚加个菜！'] as const;
