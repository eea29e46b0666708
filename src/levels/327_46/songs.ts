/*
 * Composes a short sound clip for each entry of duelSongs. The singer has the melody, while band
 * and bass follow the chords with one pattern per bar; the results are collected in songClips.
 */
import type { Clip } from '../../engine';
import { clip } from '../../sound/clip';
import { bass, clap, type Instrument, kick, musicBox, piano, singer, strings, ukulele } from '../../sound/music/instruments';
import { tune } from '../../sound/music/tune';
import { duelSongs } from './lines';

interface Song {
  /**
   * Beats in a minute, four to a bar of eight steps. Two bars at 90 and four at 180 both last 8 *
   * 60 / 90 = 5.33 seconds.
   */
  readonly tempo: number;
  /**
   * One chord for each bar of the melody, so the two must keep the same count.
   */
  readonly chords: string;
  readonly melody: string;
  /** What plays along, in chords. */
  readonly band: Instrument;
  readonly beat?: boolean;
}

/** Two bars of ballad or four of something quick: a little more than five seconds. */
const songs: Readonly<Record<keyof typeof duelSongs, Song>> = {
  high: { tempo: 90, chords: 'C F', melody: 'G4 - C5 D5 E5 - G5 - | C6 - - - B5 - C6 -', band: strings },
  sweet: { tempo: 90, chords: 'F C', melody: 'A4 C5 A5 - G5 F5 G5 - | E5 G5 C5 E5 G5 - - -', band: piano },
  alone: { tempo: 90, chords: 'Am Am', melody: 'E5 - A5 - E5 - C6 - | E6 - - - - - - -', band: strings },
  duckling: {
    tempo: 180,
    chords: 'C C F C',
    melody: 'C5 . E5 . G5 . E5 . | C5 . E5 . G5 - . . | A5 . F5 . A5 . F5 . | G5 . G5 . C6 - . .',
    band: musicBox,
  },
  mountain: { tempo: 90, chords: 'Am C', melody: 'E4 - A4 - B4 - E5 - | G5 - - E5 A5 - - -', band: strings },
  flowers: {
    tempo: 180,
    chords: 'C G Am F',
    melody: 'E5 . E5 D5 C5 - G4 . | B4 . B4 D5 G5 - . . | A5 . G5 . E5 . C5 . | F5 . A5 . C6 - - -',
    band: ukulele,
    beat: true,
  },
};

export const songClips: readonly Clip[] = Object.entries(songs).map(([name, { tempo, chords, melody, band, beat }]) => {
  const sound = tune({
    tempo,
    chords,
    volume: 0.9,
    parts: [
      { play: singer, notes: melody },
      { play: band, loud: 0.35, octave: 3, notes: '1+3+5 - - - 1+3+5 - - -' },
      { play: bass, loud: 0.5, octave: 2, notes: '1 - - - 5 - - -' },
      ...(beat
        ? [
            { play: kick, loud: 0.6, notes: 'x . . . x . . .' },
            { play: clap, loud: 0.4, notes: '. . x . . . x .' },
          ]
        : []),
    ],
  });
  // The clip's name comes from duelSongs, where the lyric stands beside it, so sound and words
  // share one entry. Object.entries widens the key to string, hence the cast.
  return clip(duelSongs[name as keyof typeof duelSongs][0], { ...sound, loop: false, room: 0.35 });
});
