import { shaded } from '../palette';

/** Stands for skin, and is cut away. */
const nobody = '#fe01fd';
const skins = new Set([0, 0.1, 0.16, 0.18, 0.22, 0.3].map((by) => shaded(nobody, by)));

/** What is drawn around somebody, without that somebody. `colour` is what its edges fade into. */
export function withoutSkin(id: string, colour: string, draw: (skin: string) => string): string {
  const mask = draw(nobody)
    .replace(/(fill|stroke)="(#[0-9a-f]{3,6})"/g, (_, what, fill) => `${what}="${skins.has(fill) ? '#000' : '#fff'}"`)
    .replace(/ opacity="[^"]*"/g, '');
  const name = `cut-${id.replace(/[^a-z0-9]+/gi, '-')}`;
  return `<defs><mask id="${name}" maskUnits="userSpaceOnUse" x="0" y="0" width="260" height="380">${mask}</mask></defs><g mask="url(#${name})">${draw(colour)}</g>`;
}
