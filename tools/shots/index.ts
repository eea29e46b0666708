/*
 * Takes the pictures that the command line asks for, and gathers them on sheets. The words given
 * choose among the subjects; then one development server and one browser serve several workers,
 * each of which opens a fresh game per subject and lets its `visit` decide when to shoot. Pictures
 * and errors collect in albums, from which the sheets are made once all workers are done. An error
 * during a visit does not stop the others, but makes the exit code 1.
 */
import { mkdirSync, rmSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { createServer } from 'vite';
import { Game } from '../browser/game';
import { startChromium } from '../chromium.mjs';
import { art } from './art';
import { levels } from './levels';
import { screens } from './screens';
import { type Album, saveSheets } from './sheet';

const help = `npm run shots -- [names] [options]

Takes pictures of what is named like that, into shots/; without a name, of all screens, popups and levels.

  names      ${[...screens.map(({ name }) => name), art.name].join(' ')}, and every level's folder
  --short    on a 9:16 phone
  --every=1  of a named level, one at least every second (every 4 without it)`;

const given = process.argv.slice(3);
const strange = given.find((word) => /^-/.test(word) && !/^--(short|every=\d+(\.\d+)?)$/.test(word));
if (strange) {
  console.log(help);
  process.exit(/^--?h/.test(strange) ? 0 : 1);
}
const wanted = given.filter((word) => !word.startsWith('--'));
const every = Number(given.find((word) => word.startsWith('--every='))?.slice(8) ?? 4);
const size = { width: 432, height: given.includes('--short') ? 768 : 960 };
/**
 * Without names, levels get null and are only won, and the art is left out; it has to be asked
 * for.
 */
const all = [...screens, ...levels(wanted.length > 0 ? every : null), ...(wanted.length > 0 ? [art] : [])];
/** A whole name means that one alone, though others begin with it. */
const meant = (word: string, name: string) => (all.some((subject) => subject.name === word) ? name === word : name.includes(word));
const subjects = all.filter(({ name }) => wanted.length === 0 || wanted.some((word) => meant(word, name)));
if (subjects.length === 0) {
  console.error(`Nothing is called ${wanted.join(' or ')}. A level shows once it has a play.ts.`);
  process.exit(1);
}

const server = await createServer({
  logLevel: 'error',
  // Whoever edits a file meanwhile must not reload the pages.
  server: { port: 0, hmr: false, watch: null },
});
await server.listen();
const url = server.resolvedUrls?.local[0] as string;
const browser = await startChromium();

/** The very first start brings a red packet, which would cover the title. */
const welcomed = () => localStorage.setItem('firstenter', '1');

const albums: Album[] = subjects.map(({ name }) => ({ name, pictures: [], errors: [] }));
/**
 * Shared by all workers. Nothing awaits between reading and raising it, so no two get the same
 * subject.
 */
let next = 0;
async function work(): Promise<void> {
  for (let i = next++; i < subjects.length; i = next++) {
    const { name, visit } = subjects[i] as (typeof subjects)[number];
    const { pictures, errors } = albums[i] as Album;
    const folder = `shots/${name}`;
    rmSync(folder, { recursive: true, force: true });
    mkdirSync(folder, { recursive: true });
    const game = await Game.open(browser, url, { size, speed: 0, before: welcomed });
    try {
      await visit(game, async (moment) => {
        // Numbered by what is already saved, as in "01 start.png", so the files sort in the order
        // they were taken.
        const path = `${folder}/${String(pictures.length + 1).padStart(2, '0')} ${moment}.png`;
        await game.settle();
        await game.page.screenshot({ path });
        pictures.push({ path, moment });
      });
    } catch (error) {
      errors.push(String(error));
    }
    errors.push(...new Set(game.errors));
    await game.close();
    console.log(`${name}: ${pictures.length} pictures${errors.map((error) => `\n  ${error}`).join('')}`);
  }
}
// Leaves two processors free, but keeps at least one worker: 8 give six, 2 give one.
await Promise.all(Array.from({ length: Math.max(1, availableParallelism() - 2) }, work));

console.log((await saveSheets(browser, albums)).join('\n'));
await browser.close();
await server.close();
process.exit(albums.some(({ errors }) => errors.length > 0) ? 1 : 0);
