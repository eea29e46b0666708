import { line } from '../toolkit/lines';

const wife = 0;
const husband = 1;
const family = 2;

export const lines = [
  line(husband, '八千多万！原来我家这么有钱'),
  line(husband, '三百万，藏得可真深'),
  line(husband, '一万块，蚊子腿也是肉'),
  line(wife, '五万块，这是我的买包钱！'),
  line(wife, '一百万，谁藏在这儿的？'),
  line(family, '五百万！我的养老钱被你发现了'),
  line(family, '一百万！那是我的零花钱呀'),
  line(family, '七十万，这你都能找到'),
  line(family, '这可是我攒了十年的私房钱'),
  line(husband, '五万块，齐活！'),
  line(wife, '听说家里藏着一个亿，快帮我找出来！'),
];
