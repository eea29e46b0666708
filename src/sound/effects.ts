/** All effects by what they are. Each takes its length in seconds, as that may time a level. */
export * from './effects/animals';
export * from './effects/household';
export * from './effects/machines';
export * from './effects/motion';
export * from './effects/nature';
export * from './effects/people';
export * from './effects/show';
export * from './effects/signals';
