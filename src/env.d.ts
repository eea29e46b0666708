/// <reference types="vite/client" />

interface ImportMetaEnv {
  /** The host's class with the static methods that the game calls. */
  readonly VITE_HOST_CLASS?: string;
}
