import { measureFrames } from './engine';
import { measureGame } from './game';

// Each part measures one thing and returns the lines to print. Nothing here passes or fails.
for (const part of [measureFrames, measureGame]) console.log((await part()).join('\n'));
process.exit(0);
