/*
 * Assembles the level for the toolkit: the trees of scenes and endings, the controller's class,
 * its sounds and the fields it is to be given. The nodes in props are the very ones that stand in
 * the tree, the cap deep inside the first ending.
 */
import { labelOf, picture, text } from '../../art/nodes';
import { field } from '../../art/panels';
import { at, component, node } from '../../engine';
import { ShowTapOnRect } from '../../script/common/ShowTapOnRect';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { spooky } from '../../sound/music/tunes';
import { template } from '../toolkit/frame';
import { cap, endings } from './endings';
import { lines } from './lines';
import { lv508_1_LevelCtrl } from './lv508_1_LevelCtrl';
import { scenes } from './scenes';

const mapscenes_parent = node('mapscenes_parent', {}, scenes);
/**
 * Empty here; the controller writes each scene's question into it and hides it during the drive,
 * while the panel behind it stays.
 */
const title = text('title', '', 36, at(0, 0, { color: 0xffc83d }));
const gameoverpanel = node('gameoverpanel', {}, endings);

/**
 * Bubbles are found by the speaker's id, so their order counts. The endings come last among the
 * nodes, to lie over everything else.
 */
export default template('lv508_1', lv508_1_LevelCtrl, {
  lines,
  bubbles: [at(180, 64, { width: 300 }), at(-180, 64, { width: 312 })],
  guide: { from: { x: -224, y: -392 }, to: { x: 224, y: -392 }, hint: '选一样，应付过去', hintAt: { x: 0, y: -506 } },
  music: 'lv508_1_bg',
  sounds: [clip('lv508_1_bg', spooky(76)), clip('lv508_1_cs', fx.beeps(0.4)), clip('lv508_1_zc', fx.drivesOff())],
  nodes: [
    node('taps', { width: 2000, height: 3000 }, component(ShowTapOnRect)),
    mapscenes_parent,
    picture('display', field(540, 62, '#0d2a32', 16), at(0, 408), title),
    gameoverpanel,
  ],
  props: { mapscenes_parent, title: labelOf(title), gameoverpanel, cap },
});
