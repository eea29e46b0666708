/*
 * Tests the engine's services that draw nothing themselves: sound, storage and the loading of
 * bundles and templates. Sounds are followed through stepped game time, so no real audio is
 * needed. Storage and bundle sources are replaced by small fakes, and failures are expected to
 * come back as a logged warning or an error in the result, not as a throw. The services are shared
 * objects, so what a test replaces on them stays until it is put back or reset.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { assets, audio, component, makeReady, makeTemplate, node, Picture, runStep, Sprite, store } from '../../src/engine';
import { emptyScene, seconds } from './scene';

beforeEach(() => {
  emptyScene();
  audio.reset();
});

const clip = (name: string, length = 1) => ({ name, length });

test('sounds start in the order asked once the caller has returned; a stop of all leaves those alone', async () => {
  const started: string[] = [];
  // The other functions of the speaker are kept; only play is swapped for one that notes the name.
  audio.speaker = { ...audio.speaker, play: (_id, { name }) => started.push(name) };
  audio.playEffect(clip('old'));
  await runStep();
  audio.playEffect(clip('chime'));
  // By now only old has started. The chime was asked for but waits for the next step, so the stop
  // does not reach it, just as it does not reach the voice asked for afterwards.
  audio.stopAllEffects();
  audio.playEffect(clip('voice'));
  expect(started).toEqual(['old']);
  await runStep();
  expect(started).toEqual(['old', 'chime', 'voice']);
  expect(audio.playing).toEqual(['chime', 'voice']);
  audio.stopAllEffects();
  expect(audio.playing).toEqual([]);
});

test('an effect reports its end by the clock, not while all is paused, and never when it was stopped', async () => {
  const ended: string[] = [];
  audio.playEffect(clip('short', 0.5), false, () => ended.push('short'));
  const doomed = audio.playEffect(clip('doomed', 0.2), false, () => ended.push('doomed'));
  await seconds(0.1);
  audio.stop(doomed);
  audio.pauseAll();
  // While all is paused this second does not count. Six steps were played before it and 23 follow,
  // one short of the 30 that make 0.5 seconds; the last wait adds that one.
  await seconds(1);
  expect(ended).toEqual([]);
  audio.resumeAll();
  await seconds(0.39);
  expect(ended).toEqual([]);
  await seconds(0.02);
  expect(ended).toEqual(['short']);
});

test('there is one track of music; volumes stay between 0 and 1', async () => {
  audio.playMusic(clip('first'));
  audio.playMusic(clip('second'));
  audio.setMusicVolume(1.3);
  // The clip lasts one second, so music that still plays after ten must be looping without being
  // told to.
  await seconds(10);
  expect([audio.playing, audio.musicVolume]).toEqual([['second'], 1]);
});

test('paused music stands by itself, also while everything is paused and goes on', async () => {
  audio.playMusic(clip('tune', 1), false);
  audio.playEffect(clip('ding', 1));
  await seconds(0.5);
  audio.pauseMusic();
  audio.pauseAll();
  // Resuming everything wakes the effect, which then ends within the second, but not the music,
  // which was paused by its own call. Its remaining half second starts to run only with
  // resumeMusic.
  audio.resumeAll();
  await seconds(1);
  expect(audio.playing).toEqual(['tune']);
  audio.resumeMusic();
  await seconds(0.49);
  expect(audio.playing).toEqual(['tune']);
  await seconds(0.02);
  expect(audio.playing).toEqual([]);
});

test('a store that refuses is logged and the game goes on in memory', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const full = {
    getItem: () => 'old',
    setItem: () => {
      throw new Error('full');
    },
    removeItem: () => {},
  };
  store.use(full);
  store.set('gold', '5');
  // The new value is served from memory although the storage threw, while a key that was never set
  // is still read from the storage.
  expect([store.get('gold'), store.get('other')]).toEqual(['5', 'old']);
  expect(warn).toHaveBeenCalledOnce();
  store.use(null);
  expect(store.get('gold')).toBe('');
  warn.mockRestore();
});

test('a bundle is fetched once, gives what it has or an error, and prepares a template', async () => {
  const picture = Picture.of(1, 1, '<svg id="a"/>');
  const room = makeTemplate('room', node('room', {}, component(Sprite, { picture })));
  const source = vi.fn(async () => ({ templates: { room }, clips: { 'sound/ding': clip('ding') } }));
  const prepared: unknown[] = [];
  assets.prepare = async (template, progress) => {
    prepared.push(template);
    progress(1, 1);
  };
  assets.register({ house: source, broken: async () => Promise.reject(new Error('offline')) });
  // Results carry either a value or an error, so a failed load is read from the result and needs
  // no catch.
  const { value: house } = await assets.openBundle('house');
  await assets.openBundle('house');
  expect(source).toHaveBeenCalledOnce();
  expect((await house?.load('room'))?.value).toBe(room);
  expect(prepared).toEqual([room]);
  expect((await house?.load('cellar'))?.error?.message).toContain('cellar');
  expect((await house?.loadClips('sound'))?.value).toHaveLength(1);
  // A folder without clips is an empty list and not an error, unlike a template that does not
  // exist.
  expect((await house?.loadClips('music'))?.value).toEqual([]);
  expect((await assets.openBundle('broken')).error?.message).toBe('offline');
  // Any plain object inherits something called toString, so a careless lookup would take it for a
  // registered bundle.
  expect((await assets.openBundle('toString')).error).toBeDefined();
  assets.prepare = async () => {};
});

test('a template is handed over before what it shows later has been drawn, which then follows', async () => {
  const [now, then] = [Picture.of(1, 1, '<svg id="now"/>'), Picture.of(1, 1, '<svg id="then"/>')];
  const ending = node('ending', {}, component(Sprite, { picture: then }));
  // The ending is part of the tree and also listed under later, by the same object.
  const play = { ...makeTemplate('play', node('play', {}, component(Sprite, { picture: now }), ending)), later: [ending] };
  const prepare = vi.spyOn(assets, 'prepare');
  const soon = vi.spyOn(assets, 'prepareSoon');
  await makeReady(play);
  expect(prepare.mock.calls.map(([template]) => template)).toEqual([play]);
  // One call with one argument, a list holding the template: the rest is handed on as a batch
  // after the first preparation.
  expect(soon.mock.calls).toEqual([[[play]]]);
  vi.restoreAllMocks();
});
