import { create, type Options } from '@dicebear/toon-head';

// ToonHead by Johan Melin, CC BY 4.0. Its drawings are 768 by 768, with the face around 384, 400.

type Kind = 'head' | 'hair' | 'rearHair' | 'beard' | 'eyebrows';
type Name<K extends Kind> = NonNullable<Options[K]>[number];

const first = { pick: <T>([value]: readonly T[], otherwise?: T) => value ?? otherwise, bool: (chance = 0) => chance > 0 };
const known = new Map<string, string>();

/** One part of a head in one colour, as SVG text. Flat: the set's thin outlines are left out. */
export function toonPart<K extends Kind>(kind: K, name: Name<K>, colour: string): string {
  const key = `${kind} ${name} ${colour}`;
  let part = known.get(key);
  if (part === undefined) {
    const options = {
      [kind]: [name],
      [`${kind}Probability`]: 100,
      skinColor: [colour.slice(1)],
      hairColor: [colour.slice(1)],
    };
    const { body } = create({ prng: first as never, options: options as never });
    part = body.replaceAll(' stroke="black"', '').replace('<g transform="translate(0 10)"></g>', '');
    known.set(key, part);
  }
  return part;
}
