/*
 * Makes a card picture for each entry of levelCards as the module loads, and exports them keyed by
 * the entry's url behind SpriteFrame/.
 */
import icons from 'game:cards';
import { drawing } from '../art/drawing';
import type { BundleContent, Picture } from '../engine';
import { levelCards } from '../script/config/LevelConfig';
import type { CardColour, LevelTexts } from '../script/config/record';

/**
 * The Record type demands a ground for each CardColour, so a new colour will not compile without
 * one.
 */
const grounds: Record<CardColour, string> = {
  pink: '#ffd3d8',
  blue: '#cfe6ff',
  green: '#d3f3c6',
  yellow: '#ffe9a6',
  violet: '#e5d8ff',
  orange: '#ffd9b0',
  mint: '#c4f1e4',
  grey: '#dfe3ea',
};

/** The picture on a level's card: its icon on a ground of the level's colour. */
function cardPicture({ icon, card }: Pick<LevelTexts, 'icon' | 'card'>): Picture {
  // Scales an icon from its 32 by 32 grid to 190. Its middle falls at 105 + 95 and 36 + 95, which
  // is the centre of the pale circle at 200 131.
  const inner = `<svg x="105" y="36" width="190" height="190" viewBox="0 0 32 32">${icons[icon]}</svg>`;
  return drawing(
    400,
    262,
    `<rect width="400" height="262" rx="26" fill="${grounds[card]}"/><circle cx="200" cy="131" r="112" fill="#fff" opacity=".45"/>${inner}`,
  );
}

/** The icons of all levels. */
const pictures = Object.fromEntries([...levelCards].map(([url, card]) => [`SpriteFrame/${url}`, cardPicture(card)]));

export default { pictures } satisfies BundleContent;
