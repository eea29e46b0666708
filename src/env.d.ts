/// <reference types="vite/client" />

/** Defined by the script in `index.html`. */
declare function offerRetry(isOffered?: boolean): void;
declare const patience: number;

/** The drawings of the icons on the levels' cards. */
declare module 'game:cards' {
  const icons: Readonly<Record<string, string>>;
  export default icons;
}

interface ImportMetaEnv {
  /** The host's class with the static methods that the game calls. */
  readonly VITE_HOST_CLASS?: string;
}
