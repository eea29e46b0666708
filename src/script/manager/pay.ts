import { GameData } from '../config/GameData';
import { ListenerType } from '../Struct/ListenerType';
import { FloatManager } from './FloatManager';
import { bus } from './ListenerManager';

/** Everything that a gift can hold, and how it is shown. */
export interface Reward {
  readonly gold?: number;
  readonly energy?: number;
  /** Coupons. */
  readonly fragment?: number;
  readonly freehint?: number;
  /** Coins that fly to the gold counter, and how far they burst. */
  readonly coins?: readonly [count: number, spread?: number];
  readonly tip?: string;
}

export const coupon: Reward = { fragment: 1, tip: '获得福利券x1' };
export const energyForVideo: Reward = { energy: 15 };
export const goldForVideo: Reward = { gold: 500, coins: [40, 75] };
export const redPacket: Reward = { gold: 100, coins: [40, 75], tip: '获得100金币' };
export const goldBox = (gold: number): Reward => ({ gold, coins: [20], tip: `获得金币x${gold}` });
export const freeHints = (freehint: number): Reward => ({ freehint, tip: `获得提示x${freehint}` });

/** Sign-in, day by day. The tip belongs to the free sign-in. */
export const signInDays: readonly Reward[] = [
  { gold: 50, coins: [25, 65], tip: '签到成功，获得50金币' },
  { freehint: 1, tip: '签到成功，获得1次提示' },
  { gold: 100, coins: [25, 65], tip: '签到成功，获得100金币' },
  { freehint: 3, tip: '签到成功，获得3次' },
  { gold: 200, coins: [25, 65], tip: '签到成功，获得200金币' },
  { freehint: 5, tip: '签到成功，获得5次' },
  { gold: 500, coins: [40, 75], tip: '签到成功，获得500金币' },
];

/** Books a reward and has it in the store before anything is shown. Refreshing the counters is the caller's part. */
export function pay(reward: Reward): void {
  book(reward);
  present(reward);
}

export function book({ gold = 0, energy = 0, fragment = 0, freehint = 0 }: Reward): void {
  GameData.addGold(gold);
  GameData.addEnergy(energy);
  GameData.addFragment(fragment);
  if (freehint) GameData.addfreehint(freehint);
  if (gold || energy || fragment) GameData.storage();
}

/** The tip and the coins of a reward that is booked. */
export function present({ coins, tip }: Reward): void {
  if (tip) FloatManager.ins.showFloatTips(tip);
  if (coins) FloatManager.ins.showFloatIcon_gold(...coins);
}

export const refreshGold = (): void => bus.trigger(ListenerType.REFRESH_GOLDBAR, GameData.localData.gold);
/** The counters of free hints and coupons, whatever the event's name says. */
export const refreshHints = (): void => bus.trigger(ListenerType.REFRESH_ENERGYBAR, GameData.hintfreecount);

export function refreshCounters(): void {
  refreshHints();
  refreshGold();
}
