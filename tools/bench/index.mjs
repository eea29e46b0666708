import { measureFrames } from './frames.mjs';

// Each part measures one thing and returns the lines to print. Nothing here passes or fails.
const parts = [measureFrames];

for (const part of parts) console.log((await part()).join('\n'));
