/// <reference types="vite/client" />

/** Stands in the page itself. */
declare function offerRetry(): void;

/** Brings the drawings for the cards of all levels. */
declare module 'game:cards';

interface ImportMetaEnv {
  /** The host's class with the static methods that the game calls. */
  readonly VITE_HOST_CLASS?: string;
}
