import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { calm, garden } from '../../sound/music/tunes';

/** A portrait has found its slot. */
export const placed = clip('lv_106_f', fx.found());

/** For charts with and without voices. */
export const talkative = { name: 'lv106_1_bgm', tune: calm(96) };
export const quiet = { name: 'lv106_4_bgm', tune: garden(92) };
