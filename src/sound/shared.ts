import type { Clip } from '../engine';
import { clip } from './clip';
// Not from "effects", or all effects would be loaded before the title shows.
import { coinShower } from './effects/household';
import { whoosh } from './effects/motion';
import { fanfare, party, trumpet } from './effects/show';
import { failed, found, magic, pop, right, solved, soon, tap, wrong } from './effects/signals';
import { redPacket, theme } from './music/tunes';

/** What the game loads at its start, by path. */
export const sharedClips: Readonly<Record<string, Clip>> = Object.fromEntries(
  Object.entries({
    'bgm/bg_2': theme(),
    button: tap(),
    // The tick and the cross over a level.
    crrect: solved(),
    wrong: failed(),
    victory: fanfare(2),
    clean_over: magic(),
    correctTitle: found(),
    // In the order of the red-packet game.
    'redpacket/redpacket_Start': party(1.4),
    'redpacket/redpacket_go': trumpet(),
    'redpacket/redpacket_bgm': redPacket(),
    'redpacket/redpacket_click': pop(),
    'redpacket/redpacket_light': magic(2),
    'redpacket/redpacket_get': coinShower(1.6),
    'redpacket/redpacket_End': whoosh(),
    // Coins fly to their counter.
    tips: coinShower(0.8),
  }).map(([path, sound]) => [path, clip(path.slice(path.lastIndexOf('/') + 1), sound)]),
);

/** An item is taken, an answer is right. Nearly every level plays it. */
export const accepted = clip('lv306_16_2', right());
/** An item falls beside its place, an answer is wrong. */
export const refused = clip('lv_106_err', wrong());
/** What is tried comes too early. */
export const early = clip('notYet', soon());
/** Something is found. */
export const foundWord = clip('findword_success', found());
