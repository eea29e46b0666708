/*
 * Draws how the level can close: the café date, the two outcomes that may follow it, and the
 * midnight scene in which the boss hands out more work. The exported scenes are built once, when
 * the module loads, and start inactive. The wedding and the fight are branches of one choice that
 * comes last in the café scene, so either is laid over the café. Café and wedding leave two empty
 * places in a `couple` node, left before right, while the fight draws its own ox and horse.
 */
import { boss } from '../../art/cast';
import { icon } from '../../art/icon';
import { burstMark, heartMark, tearsMark } from '../../art/marks';
import { block, outlined, picture, text } from '../../art/nodes';
import { field } from '../../art/panels';
import { STANDS } from '../../art/people';
import { office as dayOffice } from '../../art/places/town';
import { confettiRain, forever } from '../../art/things/moving';
import { coveredTable } from '../../art/things/tables';
import { at, Clips, component, type NodeDef, node } from '../../engine';
import { choice } from '../toolkit/scene';
import { cafe } from './places';
import { horse, ox } from './roles';

/** The next morning they want one thing together. */
const wedding = (): NodeDef =>
  node(
    'wedding',
    {},
    picture('office', dayOffice()),
    picture(
      'boss',
      boss.whole('crying', 'hidingFace'),
      at(0, 40, { scale: 0.95 }),
      picture('tears', tearsMark(70), at(0, 170), forever(0.6, { scale: [1, 1.2, 1] })),
    ),
    node('couple', at(0, -320, { scale: 1.4 }), node('role1', at(-127, 0)), node('role2', at(127, 0))),
    picture(
      'paper',
      field(260, 180, '#fffdf4', 8),
      at(0, -312, { angle: -3 }),
      text('title', '请假条', 46, at(0, 52)),
      text('reason', '事由：结婚', 32, at(0, -2)),
      text('with', '对象：死对头', 32, at(0, -48, { color: 0xd8302c })),
    ),
    picture('heart', heartMark(96), at(0, 330), forever(0.7, { scale: [1, 1.25, 1] })),
    ...confettiRain(),
  );

/**
 * The yellow part has to shrink towards the left end, so it is moved as well as narrowed. With
 * `part` 0.16 it is 46 wide and shifted by -120.96, which keeps its left edge at about -144, the
 * edge of the 288 wide dark bar behind it. `part` runs from 0 to 1.
 */
const health = (name: string, x: number, part: number, words: string): NodeDef =>
  node(
    name,
    at(x, 372),
    picture('frame', field(300, 44, '#ffffff', 10)),
    picture('empty', field(288, 32, '#5a1f2f', 6)),
    picture('full', field(Math.round(288 * part), 32, '#ffc83d', 6), at(144 * (part - 1), 0)),
    outlined('who', words, 28, at(0, -44)),
  );

/** The ending without a wedding: they fight on, as always. */
function fight(): NodeDef {
  // Kept in a constant, as are the other moving things, because the clip's tracks and the child
  // list below must name the same node. The picture's height is multiplied by the same 1.4 as its
  // scale, so that the soles stay at the node's origin.
  const left = node('ox', at(-180, -300), picture('figure', ox('furious', 'pointingRight'), { y: STANDS * 1.4, scale: 1.4 }));
  const right = node('horse', at(180, -300), picture('figure', horse('furious', 'pointingLeft'), { y: STANDS * 1.4, scale: 1.4 }));
  const blow = picture('blow', burstMark(260), at(0, 20));
  const knock = outlined('ko', 'K.O.', 150, at(0, 220, { color: 0xffd23e }));
  // One beat for each of the eight keys. The horse gets the same numbers negated, so 110 for the
  // ox is -110 for the horse and both lunge at the middle together. The angles and the burst's
  // scale peak on the same beats (90, 110, 100, 90 go with 1.2, 1.3, 1.2, 1.1), so a change in the
  // length of one list needs the others changed too.
  const swings = [0, 90, 20, 110, 0, 100, 30, 90];
  return node(
    'fight',
    {},
    component(Clips, {
      clips: [
        {
          name: 'fight',
          length: 3,
          tracks: [
            { node: left, key: 'x', values: swings },
            { node: right, key: 'x', values: swings.map((way) => -way) },
            { node: left, key: 'angle', values: [0, -14, 4, -16, 0, -14, 6, -12] },
            { node: right, key: 'angle', values: [0, 14, -4, 16, 0, 14, -6, 12] },
            { node: blow, key: 'scale', values: [0, 1.2, 0.2, 1.3, 0, 1.2, 0.2, 1.1] },
            { node: knock, key: 'scale', values: [0, 0, 1.3, 1], times: [0, 0.3, 0.4, 0.45] },
          ],
        },
      ],
    }),
    block('arena', 0x241a4a, 720, 1700),
    block('floor', 0x7a2f5f, 720, 700, at(0, -620)),
    health('left-health', -178, 0.16, '牛'),
    health('right-health', 178, 0.12, '马'),
    left,
    right,
    blow,
    knock,
    node('guest', at(0, -460)),
    picture('popcorn', icon('popcorn', 96), at(96, -400), forever(0.6, { angle: [-6, 6, -6] })),
  );
}

/**
 * The controller looks up `couple` by name and takes its children by side, so `role1` must stay
 * before `role2`. The table follows them in the list and is therefore drawn in front of their
 * legs.
 */
export const end = node(
  'end',
  { active: false },
  picture('cafe', cafe()),
  outlined('sign', '奔现', 62, at(0, 364, { color: 0xffe3f2 }), { outlineColor: 0xff3f94, outline: 8 }),
  node('couple', at(0, -330, { scale: 1.45 }), node('role1', at(-124, 0)), node('role2', at(124, 0))),
  node(
    'table',
    at(0, -340),
    picture('cloth', coveredTable('#8f7fe8', 280)),
    picture('left', icon('bubble-tea', 78), at(-62, 108)),
    picture('right', icon('bubble-tea', 78), at(62, 108)),
  ),
  choice('cg', {}, -1, wedding(), fight()),
);

/** Whoever is still there at midnight gets more work. */
export const late = node(
  'late',
  { active: false },
  picture('boss', boss.bust('happy', 290), at(-96, -326)),
  picture('files', icon('card-file-box', 130), at(40, -400)),
  picture(
    'words',
    field(290, 116, '#ffffff', 30),
    at(186, -240),
    text('who', '还没走？正好！', 34, at(0, 24)),
    text('what', '方案再改一版！', 34, at(0, -22, { color: 0xd8302c })),
  ),
);
