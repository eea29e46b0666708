/*
 * Draws a treasure chest in two states on the same 240 by 240 canvas, and scales the result to the
 * size asked for. Both share `base`, so the body stays in place when one picture is swapped for
 * the other.
 */
import type { Picture } from '../engine';
import { drawing } from './drawing';

/**
 * Shut, this is painted first and the lid goes on top. Open, it is painted last, so that its
 * front, from y 118 down, hides the lower part of the glow, which reaches to 142.
 */
const base = `<path d="M24 118H216V196Q216 212 200 212H40Q24 212 24 196Z" fill="#a8602c"/><path d="M24 118H216V140H24Z" fill="#7d4520"/>
<rect x="44" y="118" width="22" height="94" fill="#ffc83d"/><rect x="174" y="118" width="22" height="94" fill="#ffc83d"/><path d="M24 196Q24 212 40 212H200Q216 212 216 196V202Q216 218 200 218H40Q24 218 24 202Z" fill="#5f3216"/>`;
/**
 * Spans the seam at y 118, from 104 to 156, so it has to be painted after body and lid.
 */
const lock =
  '<rect x="96" y="104" width="48" height="52" rx="12" fill="#ffe08a"/><circle cx="120" cy="124" r="8" fill="#7d4520"/><rect x="116" y="124" width="8" height="18" rx="4" fill="#7d4520"/>';

/** A treasure chest, shut. */
export const chestClosed = (size = 240): Picture =>
  drawing(
    240,
    240,
    `${base}<path d="M24 118V94Q24 44 74 44H166Q216 44 216 94V118Z" fill="#c97a3d"/><path d="M44 118V62Q52 50 66 46V118ZM174 118V46Q188 50 196 62V118Z" fill="#ffc83d"/><path d="M40 88Q46 58 78 56H162" fill="none" stroke="#e2a06a" stroke-width="8" stroke-linecap="round"/>${lock}`,
  ).sized(size);

/** The same with its lid up and a glow inside. */
export const chestOpen = (size = 240): Picture =>
  drawing(
    240,
    240,
    `<path d="M30 78L44 22Q48 8 64 8H176Q192 8 196 22L210 78Z" fill="#8a4f26"/><path d="M46 74L56 26H184L194 74Z" fill="#5f3216"/><ellipse cx="120" cy="108" rx="96" ry="34" fill="#fff1a8"/><ellipse cx="120" cy="112" rx="80" ry="24" fill="#ffe05c"/>${base}`,
  ).sized(size);
