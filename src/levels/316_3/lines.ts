import { voiced } from '../toolkit/316/EntityCtrl';

const stage = 0;

/** What a contestant wants to be, and what he says of himself once he is. */
export const lines = {
  ...voiced('lv316_3_', 12, {
    start_1: [stage, '我想当圣诞老人，就差点老！'],
    start_2: [stage, '我是西瓜战士！先给我个瓜！'],
    start_3: [stage, '我演石膏像，主要是能站着睡。'],
    start_4: [stage, '我要当机器人，脸得先冷下来。'],
    start_5: [stage, '我扮年画娃娃，就是脸不够圆。'],
  }),
  ...voiced('lv316_3_', 5, {
    sten_1: [stage, '礼物没有，红包照收！'],
    sten_2: [stage, '刀枪不入，就怕勺子！'],
    sten_3: [stage, '别逗我笑，会掉渣。'],
    sten_4: [stage, '滴，电量不足，请喂包子。'],
    sten_5: [stage, '年年有鱼，年年吃撑。'],
  }),
};
