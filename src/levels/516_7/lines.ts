import { line } from '../toolkit/lines';

const [grandpa, death, granddaughter, fromBelow, fromAbove, chicken] = [0, 1, 2, 3, 4, 5];

export const lines = {
  // What is said to each thing that gets a note, in their order.
  newBed: line(grandpa, '新病床会按摩，出院再说！'),
  newDoctor: line(granddaughter, '我当上医生了，爷爷归我管！'),
  newDinner: line(grandpa, '一桌硬菜，比吊瓶管用！'),
  newTelevision: line(grandpa, '还有八十集，我可不走！'),
  newWindow: line(grandpa, '太阳一晒，病都晒干了！'),
  newFloor: line(grandpa, '地板变舞池，脚自己动了！'),
  newLamp: line(grandpa, '灯球一转，心跳有节奏了！'),
  // The lift speaks for itself.
  lift: { ...line(grandpa, ''), clip: null },
  newWall: line(grandpa, '锦旗都挂了，不救也得救！'),

  dancersInvite: line(fromAbove, '老头子，广场舞缺领舞！'),
  envoysInvite: line(fromBelow, '下楼吗？直达十八层！'),
  deathRetires: line(death, '不收人了，我要开演奏会！'),
  hearsKnock: line(grandpa, '谁敲门？我没点外卖！'),

  refusesMoney: line(death, '钱我不收，琴我想自己凑！'),
  refusesNoodles: line(grandpa, '这么弹的面，当琴弦都行！'),
  missesStrings: line(chicken, '咯！嗓子我有，就差几根弦！'),
};
