/*
 * Draws the things of the level and pairs each with its Chinese name. `atHand` holds the four that
 * lie there from the start, and `offered` the six that follow. Both lists are read by index
 * elsewhere, so their order matters as much as their content.
 */
import { box, dot, drawing, each, line, moved, oval, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import type { Look } from '../../art/people';
import { powderPuff } from '../../art/things/household';
import { clothesAlone } from '../../art/worn';
import type { Picture } from '../../engine';
import { type Gift, hairTonic } from '../toolkit/families/rivals/template';

export const suit = { clothes: 'suit', colour: '#33478f', second: '#e8403f' } as const satisfies Look;
/**
 * The flag `woman` is not part of this look; `offered` adds it when the gown is drawn without a
 * wearer.
 */
export const gown = { clothes: 'gown', colour: '#7d5fe8', second: '#ffd23e' } as const satisfies Look;

export const falseTeeth = (size: number): Picture => {
  // Six teeth, 15 wide at steps of 16, so a gap of 1 stays between them. The height falls off from
  // the middle: 17, 19, 21, 21, 19, 17.
  const row = each(6, (i) => box(22 + i * 16, 0, 15, 22 - Math.abs(i - 2.5) * 2, 5, '#ffffff'));
  // One row serves both jaws. The upper hangs down from y 28, the lower is flipped and grows up
  // from 76, so the longest teeth end at 49 and 55 and leave the mouth open by 6.
  return drawing(
    140,
    104,
    shape('M10 46Q8 6 70 6Q132 6 130 46Q118 34 70 34Q22 34 10 46Z', '#ff7f97') +
      shape('M10 58Q8 98 70 98Q132 98 130 58Q118 70 70 70Q22 70 10 58Z', '#ff7f97') +
      line('M28 20Q70 8 112 20', '#ffb3c0', 5) +
      moved(0, 28, row) +
      moved(0, 76, row, 'scale(1 -1)') +
      dot(10, 52, 7, '#c9d3e4') +
      dot(130, 52, 7, '#c9d3e4'),
  ).sized(size);
};

/** A thousand years of magic in a shell. */
const pill = (): Picture =>
  drawing(
    110,
    100,
    shape('M8 56Q4 96 55 96Q106 96 102 56Z', '#2f8f78') +
      oval(55, 56, 47, 14, '#1f6a58') +
      dot(55, 40, 30, '#ff8a2c') +
      dot(55, 40, 24, '#ffc23c') +
      oval(45, 29, 9, 6, '#fff6d0') +
      line('M8 14l8 6M102 12l-8 7M55 2V6', '#ffd23e', 6),
  );

/**
 * The lid comes last because later shapes cover earlier ones: it hides the flat lower edge of the
 * swirl at y 44.
 */
const cream = (): Picture =>
  drawing(
    110,
    100,
    box(12, 44, 86, 50, 14, '#ffc2d8') +
      box(12, 60, 86, 18, 0, '#ffffff') +
      shape('M22 44Q24 26 44 28Q50 6 66 14Q62 24 72 28Q88 28 88 44Z', '#ffffff') +
      dot(55, 69, 6, '#ff5f9e') +
      box(8, 40, 94, 10, 5, '#ff8fb8'),
  );

/** Two lie with each of them; what is offered comes afterwards, in this order. */
export const atHand: readonly Gift[] = [
  [icon('soap', 92), '香皂'],
  [powderPuff(88), '粉扑'],
  [pill().sized(88), '化形丹'],
  [cream().sized(84), '护肤霜'],
];
/**
 * Name tags and `items_sp` are both made from this list, so reordering it shifts them together,
 * but not the item sounds, which are listed separately.
 */
export const offered: readonly Gift[] = [
  [hairTonic(), '生发水'],
  [falseTeeth(116), '假牙'],
  [icon('lipstick', 112), '口红'],
  // Grows to twice its size.
  [icon('sunglasses', 66), '墨镜'],
  [clothesAlone(suit, 126), '西装'],
  [clothesAlone({ ...gown, woman: true }, 126), '礼服'],
];

/** The box that the things come out of. */
export const firstAid = (): Picture =>
  drawing(
    170,
    124,
    line('M62 20V8H108V20', '#8f2a34', 9) +
      box(4, 18, 162, 102, 16, '#e8404f') +
      box(4, 18, 162, 28, 14, '#ff6f78') +
      box(16, 70, 138, 38, 8, '#fff3d6') +
      shape('M85 62Q62 48 66 36Q72 26 85 36Q98 26 104 36Q108 48 85 62Z', '#ffffff'),
  );
