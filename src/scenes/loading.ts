import { icon } from '../art/icon';
import { daySky, hills } from '../art/meadow';
import { labelOf, outlined, picture, text } from '../art/nodes';
import { track, trackFill } from '../art/panels';
import { Align, at, Clips, component, node, Sprite, template } from '../engine';
import { HostStart } from '../script/layer/HostStart';
import { Loading } from '../script/layer/Loading';
import { fullScreen } from './fullScreen';

const fill = component(Sprite, { picture: trackFill(708), fill: 'horizontal' });
const tips = text('lbl_tips', '资源加载中...', 46, at(0, -90));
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
      node('sky', { width: 1080, height: 1920 }, fullScreen(), component(Sprite, { picture: daySky })),
      picture('hills', hills, { anchorY: 0 }, component(Align, { bottom: -120 })),
      outlined('name', '歪点子剧场', 150, at(0, 420), { outline: 16, outlineColor: 0xe2632a }),
      picture('thinker', icon('thinking-face', 260), at(0, 20), hopping),
      picture('track', track(720), at(0, -420), node('fill', {}, fill), tips),
    ),
  ),
);
