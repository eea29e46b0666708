import type { Line } from '../toolkit/lines';

const said = (Text: string, name: string): Line => ({ id: 0, Text, clip: `lv511_1_${name}` });

export const lines = {
  missesChilli: said('白饭太淡，像前任！', '1_1'),
  missesGarlic: said('吃肉不吃蒜，香味少一半！', '2_1'),
  missesIce: said('泡面烫嘴，来点冰的！', '3_1'),
  burns: said('火锅上火，谁来灭灭？', '4_1'),
  missesStink: said('螺蛳粉……还不够臭！', '5_1'),
  missesCola: said('汉堡没可乐，等于没吃！', '6_1'),
  weeps: said('辣哭了！好吃哭了！', '1_2'),
  reeks: said('香！别凑近屏幕！', '2_2'),
  invents: said('红茶泡面，发明家！', '3_2'),
  coolsDown: said('一口上火一口下火！', '4_2'),
  alarmsNeighbours: said('邻居报警了，值了！', '5_2'),
  toasts: said('透心凉！家人们干杯！', '6_2'),
  wantsItCold: said('可乐不冰？差评！', '1'),
  aches: said('哎哟……肚子也开播了！', '2'),
  isReborn: said('家人们，我又活了！', '3'),
  thanks: said('谢谢家人们的火箭！', '12'),
  wantsItOnPlate: said('别喂我，放到菜里！', '14'),
  needsDoor: said('快，快带我进那扇门！', '13'),
};

/** What she misses in each dish, and what she says once she has it. */
export const complaints = [lines.missesChilli, lines.missesGarlic, lines.missesIce, lines.burns, lines.missesStink, lines.missesCola] as const;
export const praises = [lines.weeps, lines.reeks, lines.invents, lines.coolsDown, lines.alarmsNeighbours, lines.toasts] as const;

/** What the fans write, over and over, but never the same twice in view. */
export const tbarr: readonly string[] = [
  '盘子比我脸还干净',
  '隔着屏幕都闻到了',
  '妈，今晚加个菜！',
  '她的胃是租来的吗',
  '我的泡面不香了',
  '筷子都冒烟了',
  '上次减肥是上辈子',
];
