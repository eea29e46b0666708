import type { Node } from './node';

/** What the renderer has to look at again. */
export const Changed = { place: 1, look: 2, tree: 4, content: 8 } as const;

/** Filled only while a renderer watches. The list keeps its length from frame to frame; `count` says how much of it counts. */
export const changes = { watched: false, nodes: [] as (Node | null)[], count: 0 };
