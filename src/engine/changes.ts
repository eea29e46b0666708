import type { Node } from './node';

/** What the renderer has to look at again. */
export const Changed = { place: 1, look: 2, tree: 4, content: 8 } as const;

/** The nodes that have changed, while a renderer watches. The list is used again in each frame: only its first `count` entries are valid. */
export const changes = { watched: false, nodes: [] as (Node | null)[], count: 0 };
