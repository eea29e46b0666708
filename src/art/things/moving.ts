import { at, Clips, type ComponentDef, component, type DefOf, type NodeDef, type Track, type TrackKey } from '../../engine';
import { scattered } from '../drawing';
import { picture } from '../nodes';
import { confetti } from '../shapes';

type Ways = Partial<Record<TrackKey, readonly number[]>>;
type How = Pick<DefOf<Track>, 'easing' | 'times'>;

const tracks = (ways: Ways, how: How) => Object.entries(ways).map(([key, values]) => ({ key: key as TrackKey, values, ...how }));

/** Moves a node through these values, over and over, from the moment it shows. */
export const forever = (length: number, ways: Ways, { name = 'forever', ...how }: How & { name?: string } = {}): ComponentDef<Clips> =>
  component(Clips, { playOnLoad: true, clips: [{ name, length, loop: true, tracks: tracks(ways, how) }] });

/** The same a single time: when the clip is played, or as the node shows. */
export const once = (
  length: number,
  ways: Ways,
  { name = 'once', playOnLoad = false, ...how }: How & { name?: string; playOnLoad?: boolean } = {},
): ComponentDef<Clips> => component(Clips, { playOnLoad, clips: [{ name, length, tracks: tracks(ways, how) }] });

export const breathing = () => forever(1.2, { scaleY: [1, 1.02, 1] });

/** For hearts, anger and other marks above a head. */
export const beating = () => forever(0.7, { scale: [1, 1.25, 1] });

/** Falls over the whole screen, for an ending to celebrate. */
export const confettiRain = (): NodeDef[] =>
  scattered(18, 4).map((chance, i) =>
    picture(
      `confetti${i}`,
      confetti(i, ['#ff6f7f', '#ffd23e', '#5fb8f0', '#7ed06a', '#c58cf0'][i % 5] as string),
      at(-340 + i * 40, 500 + chance * 400),
      forever(2.6 + chance * 2, { y: [0, -1400], x: [0, 40, -30, 20, 0], angle: [0, 720] }),
    ),
  );
