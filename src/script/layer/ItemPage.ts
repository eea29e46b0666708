import { component, Layout, makeTemplate, node } from '../../engine';

/** A page of the level list: its cells stand in rows of two. */
export default makeTemplate('ItemPage', node('ItemPage', {}, component(Layout, { kind: 'grid', columns: 2, gapX: 44 })));
