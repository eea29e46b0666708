/*
 * Builds a scene of a thinking face and two buttons, and hands the buttons to `EmptyCtrl`, which
 * listens on them.
 */
import { icon } from '../../art/icon';
import { picture } from '../../art/nodes';
import { sky } from '../../art/panels';
import { at, component, node, Sprite } from '../../engine';
import { button } from '../../script/layer/kit';
import { template } from '../toolkit/frame';
import { EmptyCtrl } from './EmptyCtrl';
import { lines } from './lines';

/**
 * The play script taps the buttons by these names, `win` and `lose`.
 */
const winButton = button('win', '成功', at(-160, -180), { kind: 'time', width: 260 });
const loseButton = button('lose', '失败', at(160, -180), { kind: 'main', width: 260 });

/**
 * The keys of `props` have to match the fields that the controller declares without a value.
 */
export default template('empty', EmptyCtrl, {
  lines,
  bar: {},
  // Where each speaker's mouth is, and who that is.
  bubbles: [at(0, 130)],
  speakers: ['man'],
  nodes: [
    node('ground', { width: 720, height: 1600 }, component(Sprite, { picture: sky('#cfe6ff', '#fdf1d8') })),
    picture('thinker', icon('thinking-face', 200), at(0, 20)),
    winButton,
    loseButton,
  ],
  props: { winButton, loseButton },
});

export { help } from './help';
