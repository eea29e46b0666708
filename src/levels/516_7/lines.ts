import { line } from '../toolkit/lines';

const [grandpa, death, granddaughter, fromBelow, fromAbove] = [0, 1, 2, 3, 4];

/** What is said to each thing that gets a note, then who comes with the lift, how Death leaves, and how it begins. */
export const lines = [
  line(grandpa, '新病床会按摩，出院再说！'),
  line(granddaughter, '我当上医生了，爷爷归我管！'),
  line(grandpa, '一桌硬菜，比吊瓶管用！'),
  line(grandpa, '还有八十集，我不能死！'),
  line(grandpa, '太阳一晒，病都晒干了！'),
  line(grandpa, '地板变舞池，脚自己动了！'),
  line(grandpa, '灯球一转，心跳有节奏了！'),
  // The lift speaks for itself.
  { ...line(grandpa, ''), clip: null },
  line(grandpa, '锦旗都挂了，不救也得救！'),
  line(fromAbove, '老头子，广场舞缺领舞！'),
  line(fromBelow, '下楼吗？直达十八层！'),
  line(death, '不收人了，我要开演奏会！'),
  line(grandpa, '谁敲门？我没点外卖！'),
];
