// Runs in the page: all that is drawn, under the name by which a level asks for it.
import * as cast from '../../src/art/cast';
import * as creatures from '../../src/art/creatures';
import { Person, person, poseNames } from '../../src/art/people';
import { clothesNames } from '../../src/art/people/clothes';
import { moodNames } from '../../src/art/people/face';
import { Picture } from '../../src/engine';

const drawn = import.meta.glob<Record<string, unknown>>('../../src/art/{marks,shapes,things/*,places/*}.ts', { eager: true });

type Group = readonly [title: string, pictures: readonly (readonly [name: string, picture: Picture])[]];

const persons = (file: string, members: object): Group => [
  file,
  Object.entries(members).flatMap(([name, one]) => (one instanceof Person ? [[name, one.whole()] as const] : [])),
];

/** Whatever a file draws without being told anything. */
const things = (of: RegExp): Group[] =>
  Object.entries(drawn)
    .filter(([path]) => of.test(path))
    .map(([path, members]) => [
      path.split('/art/')[1] as string,
      Object.entries(members).flatMap(([name, draw]) => {
        const picture = typeof draw === 'function' && draw.length === 0 ? draw() : null;
        return picture instanceof Picture ? [[name, picture] as const] : [];
      }),
    ]);

const pages = {
  people: (): Group[] => [
    persons('cast.ts', cast),
    persons('creatures.ts', creatures),
    ['moods', moodNames.map((mood) => [mood, cast.woman.bust(mood)] as const)],
    ['poses', poseNames.map((pose) => [pose, cast.man.whole('calm', pose)] as const)],
    ['clothes', clothesNames.map((clothes) => [clothes, person({ clothes }).whole()] as const)],
  ],
  things: () => things(/marks|shapes|things/),
  places: () => things(/places/),
};

export type Page = keyof typeof pages;

/** Fills the page with pictures. */
export function showArt(page: Page): void {
  const figure = ([name, { svg, width, height }]: readonly [string, Picture]) =>
    `<figure style="margin:0 6px 10px;display:inline-block;text-align:center"><img style="height:${Math.min(130, height)}px;aspect-ratio:${width / height}" src="data:image/svg+xml,${encodeURIComponent(svg)}"><figcaption>${name}</figcaption></figure>`;
  const sections = pages[page]().map(([title, pictures]) => `<h3>${title}</h3>${pictures.map(figure).join('')}`);
  document.body.innerHTML = `<main style="font:12px sans-serif;background:#cfe3ee;padding:8px">${sections.join('')}</main>`;
}
