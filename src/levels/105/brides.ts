import type { Mood, Person } from '../../art/people';
import type { NodeDef, Picture } from '../../engine';

export interface Thing {
  readonly caption: string;
  /** On the tray, and on her. */
  readonly shown: Picture;
  readonly worn: Picture;
  /** Over her body, over her hair, before all of her, or on top of everything. */
  readonly on: 'body' | 'hair' | 'hand' | 'top';
}

export interface Bride {
  readonly era: string;
  readonly name: string;
  /** The colours of her name plate: its field and its edge. */
  readonly plate: readonly [fill: string, edge: string];
  readonly room: Picture;
  readonly scenery?: readonly NodeDef[];
  readonly who: Person;
  /** How much wider than others she is, and proud of it. */
  readonly wide?: number;
  /** Hair behind the head, and paint on the face. */
  readonly bun?: Picture;
  readonly mark?: Picture;
  /** What she has on before she is dressed. */
  readonly under: Picture;
  readonly faces: { readonly calm: Mood; readonly glad: Mood; readonly cross: Mood; readonly last: Mood };
  /** The garment first: the other two go with it. */
  readonly things: readonly [Thing, Thing, Thing];
}
