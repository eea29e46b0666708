import { Align, component } from '../engine';

/** Keeps a node as large as its parent, however long the screen is. */
export const fullScreen = () => component(Align, { left: 0, right: 0, top: 0, bottom: 0 });
