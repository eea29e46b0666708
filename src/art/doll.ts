import { type NodeDef, node, type Picture, type Place } from '../engine';
import { picture } from './nodes';
import { type Look, type Mood, type Part, type Person, type PoseName, parts, partsBehind } from './people';

/** A version of a piece: what is different in a look, or on a face. */
type Version = Look & { readonly mood?: Mood };

/**
 * Somebody to be dressed piece by piece, in any order: the layers of a figure, to stand side by side in a group, each at
 * the given place. Each name becomes a node with one child for each version, none of them shown, and last what she wears
 * of it at first. What of a piece hangs behind her is in a node that is called like it, with "_behind".
 *
 *     doll(wife, { shoe: ['shoes', { shoes: ['pumps', red] }, { shoes: ['bunnies', pink] }] })
 */
export function doll(
  she: Person,
  pieces: Readonly<Record<string, readonly [Part, ...Version[]]>>,
  place: Place = {},
  pose: PoseName = 'modelling',
): NodeDef[] {
  /** The groups of one part. A second one lies over the first, and begins empty. */
  const groups = (part: Part, show: (one: Person, mood?: Mood) => Picture | null, suffix = ''): NodeDef[] => {
    const named = Object.entries(pieces).filter(([, [of]]) => of === part);
    if (named.length === 0) named.push([part, [part]]);
    return named.flatMap(([name, [, ...versions]], i) => {
      const pictures = versions.map(({ mood, ...look }) => show(she.with(look), mood));
      if (i === 0) pictures.push(show(she));
      return pictures.some(Boolean) ? [layers(name + suffix, place, pictures, i === 0 ? versions.length : -1)] : [];
    });
  };
  return [
    ...partsBehind.flatMap((part) => groups(part, (one) => one.behind(part, pose), '_behind')),
    ...parts.flatMap((part) => groups(part, (one, mood) => one.piece(part, pose, mood))),
  ];
}

const layers = (name: string, place: Place, pictures: readonly (Picture | null)[], shown: number): NodeDef =>
  node(
    name,
    place,
    pictures.map((one, i) => {
      const active = i === shown;
      return one ? picture(`${i}`, one, { active }) : node(`${i}`, { active });
    }),
  );
