import type { Clip } from '../engine';
import { clip } from './clip';
import * as fx from './effects';
import { redPacket, theme } from './music/tunes';

/** What the game loads at its start, by path. */
export const sharedClips: Readonly<Record<string, Clip>> = Object.fromEntries(
  Object.entries({
    'bgm/bg_2': theme(),
    button: fx.tap(),
    // The tick and the cross over a level.
    crrect: fx.solved(),
    wrong: fx.failed(),
    victory: fx.fanfare(2),
    clean_over: fx.magic(),
    correctTitle: fx.found(),
    // In the order of the red-packet game.
    'redpacket/redpacket_Start': fx.party(1.4),
    'redpacket/redpacket_go': fx.trumpet(),
    'redpacket/redpacket_bgm': redPacket(),
    'redpacket/redpacket_click': fx.pop(),
    'redpacket/redpacket_light': fx.magic(2),
    'redpacket/redpacket_get': fx.coinShower(1.6),
    'redpacket/redpacket_End': fx.whoosh(),
    // Coins fly to their counter.
    tips: fx.coinShower(0.8),
  }).map(([path, sound]) => [path, clip(path.slice(path.lastIndexOf('/') + 1), sound)]),
);

/** An item is taken, an answer is right. Nearly every level plays it. */
export const accepted = clip('lv306_16_2', fx.right());
/** An item falls beside its place, an answer is wrong. */
export const refused = clip('lv_106_err', fx.wrong());
/** Something is found. */
export const foundWord = clip('findword_success', fx.found());
