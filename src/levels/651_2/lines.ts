/*
 * Pairs each sentence spoken in the level with the number of its speaker, so that the controller
 * can show it by name.
 */
import { line } from '../toolkit/lines';

/**
 * These numbers agree with HERO and NURSE in the controller, where any other bubble takes the
 * patient's mouth.
 */
const hero = 0;
const nurse = 1;
const patient = 2;

export const lines = {
  transforms: line(hero, '看我英雄大变身！三，二，一……'),
  isBitten: line(hero, '哎哟，谁咬我？变身变晕了！'),
  feelsSick: line(patient, '护士，英雄也晕车吗？'),
  climbsWalls: line(hero, '医生，我会爬墙了！谁扶我下来？'),
  praises: line(nurse, '对了！脸没那么绿了！'),
  scolds: line(nurse, '瞎耽误什么？他都想吐丝了！'),
  dozesOff: line(patient, '没到？那我再睡会儿'),
  despairs: line(nurse, '完了，他开始织网了！'),
  wantsMedicine: line(nurse, '选对了！可药还不够，快接！'),
  isTooLate: line(nurse, '选对了！可药没接够……'),
  explains: line(nurse, '攒满1000\n才得救，药也要接！'),
  holdOn: line(nurse, '别松手！床会溜回中间！'),
  cheersUp: line(nurse, '对了！他精神多了！'),
};
