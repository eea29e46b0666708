/*
 * Calls the drawing functions and people of the art folder and searches the SVG text they give for
 * broken markup and failed values. Both tests go through faults, which returns an empty list for a
 * sound drawing, so a failed comparison prints what is wrong.
 */
import { expect, test } from 'vitest';
import * as cast from '../src/art/cast';
import * as creatures from '../src/art/creatures';
import { Person, type PoseName } from '../src/art/people';
import { moodNames } from '../src/art/people/face';
import { Picture } from '../src/engine';

const modules = import.meta.glob<Record<string, unknown>>('../src/art/{marks,shapes,things/*,places/*}.ts', { eager: true });

/** What a browser would refuse or leave out without a word. */
const faults = (svg: string): string[] => {
  const open: string[] = [];
  for (const [, end, name = '', alone] of svg.matchAll(/<(\/?)([a-z]+)[^>]*?(\/?)>/gi)) {
    // Closing tags must match the top of the stack. An opening tag cannot fail here, as push
    // returns a length of at least 1, and a self-closing one is not pushed. In "<g><path/></svg>"
    // the stack holds g when svg closes, which is the fault.
    if (end ? open.pop() !== name : !alone && !open.push(name)) return [`</${name}> closes nothing`];
  }
  return [...open, ...(svg.match(/NaN|undefined|null|"#"|Infinity/g) ?? [])];
};

test('everything drawn is a sound drawing, also without arguments', () => {
  const things = Object.values(modules).flatMap((module) => Object.entries(module));
  // A function's length leaves out parameters with a default, so functions whose arguments can be
  // left away are drawn too.
  const drawn = things.flatMap(([name, draw]) => (typeof draw === 'function' && draw.length === 0 ? [[name, draw()] as const] : []));
  const pictures = drawn.filter((entry): entry is [string, Picture] => entry[1] instanceof Picture);
  // Without this, a glob that matches nothing would let the next check pass on an empty list.
  expect(pictures.length).toBeGreaterThan(100);
  expect(pictures.filter(([, { svg }]) => faults(svg).length > 0)).toEqual([]);
});

test('everybody has every mood and pose, and the layers make up the whole', () => {
  const people = Object.values({ ...cast, ...creatures }).filter((one) => one instanceof Person);
  const poses: PoseName[] = ['standing', 'holding', 'sitting', 'back'];
  // Cuts off the outer svg tag, so that a layer's content can be looked up word for word in the
  // whole.
  const inside = ({ svg }: Picture) => svg.slice(svg.indexOf('>') + 1, -'</svg>'.length);
  for (const one of people) {
    for (const mood of moodNames) expect(faults(one.whole(mood).svg)).toEqual([]);
    for (const pose of poses) {
      const whole = one.whole('happy', pose);
      expect(faults(whole.svg)).toEqual([]);
      for (const layer of [one.body(pose), one.head('happy', pose), one.arms(pose)]) {
        expect([layer.width, layer.height]).toEqual([whole.width, whole.height]);
        expect(whole.svg).toContain(inside(layer));
      }
    }
  }
});
