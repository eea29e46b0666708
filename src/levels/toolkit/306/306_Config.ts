import type { Clip } from '../../../engine';
import { clip } from '../../../sound/clip';
import * as fx from '../../../sound/effects';
import type { Sound } from '../../../sound/recipe';

const effects = {
  doorCloseLock: fx.doorShut(),
  doorOpenLock: fx.lock(),
  stoneBreak: fx.smash(),
  findSpot: fx.found(),
  button: fx.tap(),
  broadcast: fx.message(),
  busStop: fx.sigh(),
  busStart: fx.engine(1.2),
  busRun: fx.drivesOff(2.4),
  carRun: fx.drivesOff(),
  busOpen: fx.liftDoors(1),
  jumpScare: fx.scare(),
  openBook: fx.paper(0.6),
  closeBook: fx.thud(0.3),
  turnBook: fx.paper(),
  jarBreak: fx.glass(),
  error: fx.wrong(),
  transition: fx.whoosh(),
  comb: fx.sweep(0.8),
  success: fx.solved(),
  beauty: fx.magic(),
  fart: fx.fart(),
  shovel: fx.chew(0.6),
  curtain: fx.curtain(),
  // For the hammer, for points, and for the buttons of popups.
  '1_1': fx.knock(0.3),
  '1_3': fx.found(),
  '16_1': fx.tap(),
} satisfies Record<string, Sound>;

/** The effects that the levels called 306 share: a template lists those that its level plays, by their names. */
export const AUDIOS = Object.fromEntries(Object.entries(effects).map(([key, sound]) => [key, clip(`lv306_${key}`, sound)])) as Readonly<
  Record<keyof typeof effects, Clip>
>;
