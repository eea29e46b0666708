import type { Clip } from './audio';
import type { Picture } from './picture';
import type { Template } from './template';

export type Asset = Template | Picture | Clip;

/** Everything a bundle holds, by path, once it has been fetched. */
export interface BundleContent {
  readonly templates?: Readonly<Record<string, Template>>;
  readonly pictures?: Readonly<Record<string, Picture>>;
  readonly clips?: Readonly<Record<string, Clip>>;
}

export type Progress = (finished: number, total: number) => void;

/** Makes the letters of a template ready, and the pictures that it shows at first. In tests, where nothing is drawn, it does nothing. */
export type Prepare = (template: Template, progress: Progress) => Promise<void>;

/** Prepares templates one after the other while the game goes on. Each call replaces the list of the last one. */
export type PrepareSoon = (templates: readonly Template[]) => void;

/** How a load ends: with what was asked for or with an error, never with an exception. */
export type Outcome<T> = { readonly value: T; readonly error?: undefined } | { readonly value?: undefined; readonly error: Error };

const settle = async <T>(load: () => Promise<T> | T): Promise<Outcome<T>> => {
  try {
    return { value: await load() };
  } catch (error) {
    return { error: error instanceof Error ? error : new Error(String(error)) };
  }
};

export const isTemplate = (asset: Asset): asset is Template => 'root' in asset;
export const isPicture = (asset: Asset): asset is Picture => 'svg' in asset;

export class Bundle {
  constructor(
    readonly name: string,
    private readonly content: BundleContent,
  ) {}

  /** An asset by its path, without waiting: its pictures are drawn when they first show. */
  take(path: string): Promise<Outcome<Asset>> {
    return settle(() => this.find(path));
  }

  private find(path: string): Asset {
    const { templates, pictures, clips } = this.content;
    const asset = templates?.[path] ?? pictures?.[path] ?? clips?.[path];
    if (!asset) throw new Error(`bundle "${this.name}" has no "${path}"`);
    return asset;
  }

  /** An asset by its path; a template is ready to be drawn. */
  load(path: string, progress: Progress = () => {}): Promise<Outcome<Asset>> {
    return settle(async () => {
      const asset = this.find(path);
      if (isTemplate(asset)) await makeReady(asset, progress);
      return asset;
    });
  }

  /** All clips of a folder; a missing folder is an empty one. */
  loadClips(folder: string): Promise<Outcome<readonly Clip[]>> {
    return settle(() =>
      Object.entries(this.content.clips ?? {})
        .filter(([path]) => path.startsWith(`${folder}/`))
        .map(([, clip]) => clip),
    );
  }
}

/** Makes ready what a template shows at first. The rest follows when there is time. */
export async function makeReady(template: Template, progress: Progress = () => {}): Promise<void> {
  await assets.prepare(template, progress);
  assets.prepareSoon([template]);
}

type Source = () => Promise<BundleContent>;

/** The bundles of the game, each fetched when it is first opened. */
class Assets {
  prepare: Prepare = async () => {};
  prepareSoon: PrepareSoon = () => {};
  private sources: Readonly<Record<string, Source>> = {};
  private readonly open = new Map<string, Bundle>();

  register(sources: Readonly<Record<string, Source>>): void {
    this.sources = { ...this.sources, ...sources };
  }

  /** Whether there is such a bundle at all. */
  has(name: string): boolean {
    return Object.hasOwn(this.sources, name);
  }

  openBundle(name: string): Promise<Outcome<Bundle>> {
    return settle(async () => {
      const known = this.open.get(name);
      if (known) return known;
      const source = this.has(name) && this.sources[name];
      if (!source) throw new Error(`there is no bundle "${name}"`);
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
