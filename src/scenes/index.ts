import type { Template } from '../engine';

/** The scenes, each fetched when it is first wanted. */
export const scenes: Readonly<Record<string, () => Promise<Template>>> = {
  loading: async () => (await import('./loading')).default,
  main: async () => (await import('./main')).default,
};
