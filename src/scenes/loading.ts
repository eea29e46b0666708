import { icon } from '../art/icon';
import { labelOf, outlined, picture } from '../art/nodes';
import { track, trackFill } from '../art/panels';
import { at, Clips, component, node, Sprite, template } from '../engine';
import { HostStart } from '../script/layer/HostStart';
import { Loading } from '../script/layer/Loading';
import { fullScreen } from './fullScreen';
import { hall, playhouse } from './playhouse';

const fill = component(Sprite, { picture: trackFill(708), fill: 'horizontal' });
const tips = outlined('lbl_tips', '资源加载中...', 46, at(0, -90));
const hopping = component(Clips, {
  playOnLoad: true,
  clips: [
    {
      name: 'hop',
      length: 0.9,
      loop: true,
      tracks: [
        { key: 'y', values: [0, 90, 0], easing: 'smooth' },
        { key: 'scaleY', values: [0.92, 1.06, 0.92] },
      ],
    },
  ],
});

export default template(
  'loading',
  node(
    'loading',
    {},
    fullScreen(),
    node(
      'Canvas',
      {},
      fullScreen(),
      component(HostStart),
      component(Loading, { fillSprite: fill, lbl_tips: labelOf(tips) }),
      hall,
      playhouse,
      picture('thinker', icon('thinking-face', 260), at(0, -120), hopping),
      picture('track', track(720), at(0, -420), node('fill', {}, fill), tips),
    ),
  ),
);
