import { bass, clap, kick, musicBox, organ, shaker, ukulele } from '../../sound/music/instruments';
import { tune } from '../../sound/music/tune';
import type { Layer, Sound } from '../../sound/recipe';
import { CHART_UNIT, musicList, noteChart } from './noteChart';

const TEMPO = 130;
const BEAT = 60 / TEMPO;
const BARS = 42;
const chords = ['Am', 'F', 'C', 'G'] as const;

/** What a note of each lane sounds like, in Hz, with each chord: the further right, the higher. */
const tones: Readonly<Record<(typeof chords)[number], readonly [number, number, number]>> = {
  Am: [440, 523.3, 659.3],
  F: [440, 523.3, 698.5],
  C: [392, 523.3, 659.3],
  G: [392, 493.9, 587.3],
};

/** The notes of the chart: when they sound, and how much later than a steady beat that is. */
const notes = Array.from(noteChart, ([timing, { type }]) => {
  const time = Number(timing) * CHART_UNIT;
  const beat = Math.round((time - 0.2) / BEAT);
  return { time, type, beat, late: time - beat * BEAT };
});

/** The chart was tapped by a human hand, and the band goes along with it: so much later it plays than a steady one. */
function lateAt(time: number): number {
  const weights = notes.map(({ beat }) => Math.exp(-((time / BEAT - beat) ** 2) / 8));
  const all = weights.reduce((sum, weight) => sum + weight, 1e-9);
  return notes.reduce((sum, { late }, i) => sum + late * (weights[i] ?? 0), 0) / all;
}

/** A disco whose melody is the chart itself: each note sounds as it reaches the line. */
export function song(): Sound {
  const band = tune({
    tempo: TEMPO,
    chords: Array.from({ length: BARS }, (_, i) => chords[i % 4]).join(' '),
    parts: [
      { play: kick, loud: 0.9, notes: 'x .' },
      { play: clap, loud: 0.4, notes: '. . x .' },
      { play: shaker, loud: 0.35, notes: '. x' },
      { play: bass, loud: 0.8, octave: 2, notes: '. 1 . 1 . 1 8 1' },
      { play: organ, loud: 0.16, octave: 3, notes: '1+3+5 . . 1+3+5 . . 1+3+5 .' },
    ],
  });
  const together = band.layers.map((layer): Layer => ({ ...layer, at: [layer.at ?? 0].flat().map((time) => time + lateAt(time)) }));
  const melody = chords.flatMap((chord, bar) =>
    tones[chord].flatMap((pitch, lane) => {
      const at = notes.filter(({ type, beat }) => type === lane && Math.floor(beat / 4) % 4 === bar).map(({ time }) => time);
      return [...musicBox(pitch * 2, 0.4, 0.9), ...ukulele(pitch, 0.4, 0.8)].map((layer): Layer => ({ ...layer, at }));
    }),
  );
  return { ...band, length: musicList[0].totalTime, layers: [...together, ...melody] };
}
