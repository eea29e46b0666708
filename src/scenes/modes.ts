import { icon } from '../art/icon';
import { picture } from '../art/nodes';
import { field } from '../art/panels';
import { at, component, node } from '../engine';
import { iconButton } from '../script/layer/kit';
import { Main } from '../script/layer/Main';
import { fullScreen } from './fullScreen';

const sign = iconButton('btn_sign', icon('spiral-calendar', 84), at(400, 800), 'white', 150);
const box = iconButton('btn_fragment', icon('admission-tickets', 84), at(400, 600), 'white', 150);
const back = iconButton('backbtn', icon('left-arrow', 64), at(-450, 830), 'white', 124);

export const modeScreen = node(
  'main',
  { active: false },
  fullScreen(),
  component(Main, { btn_sign: sign, btn_fragment: box, btn_back: back }),
  sign,
  box,
  back,
  picture('dot', field(30, 30, '#ff5a3c', 15)),
);
