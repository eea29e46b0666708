import { type ComponentDef, component, Label, type NodeDef, node, type Picture, type Place, type Props, Sprite, white } from '../engine';

type Contents = Parameters<typeof node>[2][];

/** A node that shows a picture. */
export const picture = (name: string, shown: Picture, place: Place = {}, ...contents: Contents): NodeDef =>
  node(name, place, component(Sprite, { picture: shown }), ...contents);

/** A plain rectangle of one colour, to be stretched. */
export const block = (name: string, color: number, width: number, height: number, place: Place = {}, ...contents: Contents): NodeDef =>
  node(name, { width, height, color, ...place }, component(Sprite, { picture: white }), ...contents);

/** Text in the game's brown, or in white with a dark line around the letters. */
export function text(name: string, words: string, fontSize: number, place: Place = {}, more: Props<Label> = {}): NodeDef {
  return node(name, { color: 0x4a2b14, ...place }, component(Label, { fontSize, text: words, ...more }));
}

export const outlined = (name: string, words: string, fontSize: number, place: Place = {}, more: Props<Label> = {}): NodeDef =>
  text(name, words, fontSize, { color: 0xffffff, ...place }, { outline: Math.max(3, fontSize / 11), outlineColor: 0x4a2b14, ...more });

/** The label of a text node, for whoever writes into it. */
export const labelOf = (def: NodeDef): ComponentDef<Label> => def.components[0] as ComponentDef<Label>;
