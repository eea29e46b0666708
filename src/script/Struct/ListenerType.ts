import type { levelItem } from '../layer/levelItem';

/** The events that screens, popups, counters and levels tell each other. */
export const ListenerType = {
  GOLD: 'GOLD',
  RESTART_GAME: 'RESTART_GAME',
  BACK_TO_MAIN: 'BACK_TO_MAIN',
  UPDATE_LEVEL_DATA: 'UPDATE_LEVEL_DATA',
  NEXT_GAME: 'NEXT_GAME',
  SHOW_POPULARLEVELLAYER: 'SHOW_POPULARLEVELLAYER',
  REHANDLING_ITEM_BTNCLICK: 'REHANDLING_ITEM_BTNCLICK',
  REHANDLING_UP_CHOOSE: 'REHANDLING_UP_CHOOSE',
  LEVELUI: 'LEVELUI',
  BOXLAYER: 'BOXLAYER',
  OPENBOXLAYER: 'OPENBOXLAYER',
  limitopenBoxLayer: 'limitopenBoxLayer',
  OPENTITLELAYER: 'OPENTITLELAYER',
  REDPACKETLAYER: 'REDPACKETLAYER',
  REFRESH_GOLDBAR: 'UI_REFRESH_GOLDBAR',
  REFRESH_ENERGYBAR: 'REFRESH_ENERGYBAR',
  OPEN_ADDENERGYLAYER: 'OPEN_ADDENERGYLAYER',
  OPEN_ADDGOLDYLAYER: 'OPEN_ADDGOLDYLAYER',
  FAIL_LAYER: 'FAIL_LAYER',
  SUCCESS_LAYER: 'SUCCESS_LAYER',
  refreshhitBtn1: 'refreshhitBtn1',
  refreshhitBtn2: 'refreshhitBtn2',
  SHOW_TAP: 'SHOW_TAP',
  UnlokLevel: 'UnlokLevel',
  TIME_OVER: 'TIME_OVER',
  RESET_Time: 'RESET_Time',
} as const;

export type GameEvent = (typeof ListenerType)[keyof typeof ListenerType];

/** What is told along with an event. One that is not listed here tells nothing more. */
interface Told {
  [ListenerType.GOLD]: [change: 1 | -1];
  /** Kind 0 shows the content itself, kind 1 the picture at that path of the level's bundle. */
  [ListenerType.OPENTITLELAYER]: [kind: 0 | 1, content: string];
  [ListenerType.REFRESH_GOLDBAR]: [gold: number];
  [ListenerType.REFRESH_ENERGYBAR]: [freeHints: number];
  [ListenerType.SUCCESS_LAYER]: [bought?: boolean];
  [ListenerType.UnlokLevel]: [level: levelItem];
}

export type ToldBy<E extends GameEvent> = E extends keyof Told ? Told[E] : [];
