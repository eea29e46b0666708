import { runnerImport } from 'vite';

// Runs one of the project's tools, which are written in TypeScript like the game: node tools/run.mjs tools/shots
await runnerImport(`/${process.argv[2]}`, { logLevel: 'warn' });
