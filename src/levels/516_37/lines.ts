import { line } from '../toolkit/lines';

const master = 0;
const butler = 1;
const triumph = 2;

export const lines = [
  line(master, '管家，快开门！她又把自己反锁了！'),
  line(butler, '大小姐，您一天要锁几回……'),
  line(triumph, '拆光了十道门，她是我的人！门从她工资里扣！'),
];
