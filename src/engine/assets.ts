import type { Clip } from './audio';
import type { Picture } from './picture';
import type { Template } from './template';

/** Everything a bundle holds, once it has been fetched. */
export interface BundleContent {
  readonly templates: Readonly<Record<string, Template>>;
  /** By path. */
  readonly pictures?: Readonly<Record<string, Picture>>;
  readonly sounds?: readonly Clip[];
}

export type Progress = (finished: number, total: number) => void;

/** Asked to make pictures ready to be drawn; nothing to do where nothing draws. */
export type Prepare = (pictures: readonly Picture[], texts: readonly string[], progress: Progress) => Promise<void>;

export type Outcome<T> = { readonly value: T; readonly error?: undefined } | { readonly value?: undefined; readonly error: Error };

/** Runs a load to its end: an asset or an error, never an exception. */
const settle = async <T>(load: () => Promise<T> | T): Promise<Outcome<T>> => {
  try {
    return { value: await load() };
  } catch (error) {
    return { error: error instanceof Error ? error : new Error(String(error)) };
  }
};

export class Bundle {
  constructor(
    readonly name: string,
    private readonly content: BundleContent,
  ) {}

  /** A template whose pictures and letters are ready to be drawn. */
  loadTemplate(name: string, progress: Progress = () => {}): Promise<Outcome<Template>> {
    return settle(async () => {
      const template = this.content.templates[name];
      if (!template) throw new Error(`bundle "${this.name}" has no template "${name}"`);
      const { pictures, texts } = needs(template);
      await assets.prepare(pictures, texts, progress);
      return template;
    });
  }

  loadPicture(path: string): Promise<Outcome<Picture>> {
    return settle(async () => {
      const picture = this.content.pictures?.[path];
      if (!picture) throw new Error(`bundle "${this.name}" has no picture "${path}"`);
      await assets.prepare([picture], [], () => {});
      return picture;
    });
  }

  /** The clips of the sound folder; a bundle without one has none. */
  loadSounds(): Promise<Outcome<readonly Clip[]>> {
    return settle(() => this.content.sounds ?? []);
  }
}

/** All pictures and texts that a template mentions, wherever they stand in it. */
export function needs(template: Template): { pictures: Picture[]; texts: string[] } {
  const pictures = new Set<Picture>();
  const texts = new Set<string>();
  const seen = new Set<object>();
  const visit = (value: unknown) => {
    if (typeof value === 'string') texts.add(value);
    if (typeof value !== 'object' || value === null || seen.has(value)) return;
    seen.add(value);
    if ('svg' in value) pictures.add(value as Picture);
    else for (const inner of Object.values(value)) visit(inner);
  };
  visit(template.root);
  return { pictures: [...pictures], texts: [...texts] };
}

/** The bundles of the game, each fetched when it is first opened. */
class Assets {
  prepare: Prepare = async () => {};
  private sources: Readonly<Record<string, () => Promise<BundleContent>>> = {};
  private readonly open = new Map<string, Bundle>();

  register(sources: Readonly<Record<string, () => Promise<BundleContent>>>): void {
    this.sources = { ...this.sources, ...sources };
  }

  /** Whether there is such a bundle at all. */
  has(name: string): boolean {
    return name in this.sources;
  }

  openBundle(name: string): Promise<Outcome<Bundle>> {
    return settle(async () => {
      const known = this.open.get(name);
      if (known) return known;
      const source = this.sources[name];
      if (!source) throw new Error(`no bundle "${name}"`);
      const bundle = new Bundle(name, await source());
      this.open.set(name, bundle);
      return bundle;
    });
  }

  reset(): void {
    this.open.clear();
  }
}

export const assets = new Assets();
