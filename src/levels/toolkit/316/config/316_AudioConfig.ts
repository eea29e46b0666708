/*
 * Pairs sounds with the names under which the series plays them, and offers helpers for playing an
 * effect and for picking a tune. The order of the effects table matters: `DragIconSys_316` numbers
 * its sounds by their place in it, from 1 on, so `successS` is 6 and `wrongS` is 11. An entry put
 * in ahead of these moves their numbers, which a number written out by hand would not follow.
 */
import type { Clip } from '../../../../engine';
import { AudioManager } from '../../../../script/manager/AudioManager';
import { clip } from '../../../../sound/clip';
import * as fx from '../../../../sound/effects';
import { calm, garden, lullaby, party, spooky, tense } from '../../../../sound/music/tunes';
import type { Sound } from '../../../../sound/recipe';

/**
 * The name need not match the key in the table: `planks` becomes "lv316_plank" and `plateL`
 * "lv316_plate_long".
 */
const common = (name: string, sound: Sound): Clip => clip(`lv316_${name}`, sound);

/** The effects that the levels of this series share. Templates list them all: what is never heard costs nothing. */
export const AudioConfig_316 = {
  curtain: common('curtain', fx.curtain(0.6)),
  stoneBreak: common('stone_break', fx.smash()),
  doorCloseLock: common('door_close_lock', fx.doorShut()),
  doorOpenLock: common('door_open_lock', fx.lock()),
  successL: common('successL', fx.solved()),
  successS: common('successS', fx.found()),
  scatter: common('scatter', fx.rattle(0.6)),
  openCabinet: common('open_cabinet', fx.cupboard()),
  slide: common('slide', fx.slide(0.5)),
  transition: common('transition', fx.whoosh()),
  wrongS: common('wrongS', fx.wrong()),
  transition2: common('transition2', fx.whoosh(0.35)),
  slap: common('slap', fx.slap()),
  brush: common('brush', fx.sweep()),
  dig: common('dig', fx.chew(0.6)),
  smallThing: common('small_thing', fx.pop()),
  release: common('release', fx.spring()),
  smokeS: common('smokeS', fx.spray()),
  hammer: common('hammer', fx.hammer(0.6)),
  heart: common('heart', fx.glass()),
  jet: common('jet', fx.rocket(1)),
  wipe: common('wipe', fx.squeak()),
  femaleBreath: common('female_breath', fx.breathing()),
  femaleScare: common('female_scare', fx.scream()),
  paper: common('paper', fx.paper()),
  paperSpread: common('paper_spread', fx.paper(0.8)),
  cheer: common('cheer', fx.cheer()),
  phoneIdle: common('phone_idle', fx.phone()),
  horror: common('horror', fx.scare()),
  zombie_1: common('zombie_1', fx.grumble()),
  zombie_2: common('zombie_2', fx.ghost()),
  planks: common('plank', fx.thud()),
  crow: common('crow', fx.crow()),
  patch: common('patch', fx.cloth()),
  money: common('money', fx.coins()),
  step: common('step', fx.stomping(0.6)),
  findS_2: common('findS_2', fx.right()),
  cart: common('cart', fx.rattle()),
  plateL: common('plate_long', fx.dishes(1.2)),
  fart: common('fart', fx.fart()),
  stepH: common('step_heavy', fx.stomping()),
  ef_WoXingShi: common('ef_WoXingShi', fx.dream()),
};

/**
 * Takes a whole clip but hands on just its name, so playback depends on `AudioManager` knowing the
 * sound by that name.
 */
export const playCommonEffect_316 = ({ name }: Clip, loop = false): Promise<number | undefined> => AudioManager.playEffect(name, loop);

/**
 * The order here fixes the track numbers: 1 is `calm`, 4 is `garden`, 6 is `lullaby`. Moving a
 * tune changes what a track plays while its clip name, such as "lv316_bg_4", stays the same.
 */
const tunes = [calm, tense, spooky, garden, party, lullaby];

/** A tune of the series, 1 to 6, for the `music` and the `sounds` of a template. */
export const bgm_316 = (track: 1 | 2 | 3 | 4 | 5 | 6): Clip => clip(`lv316_bg_${track}`, (tunes[track - 1] as typeof calm)());
