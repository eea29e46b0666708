/** Texts by key, read and written at once. */
interface TextStore {
  getItem(key: string): string | null;
  setItem(key: string, text: string): void;
  removeItem(key: string): void;
}

class MemoryStore implements TextStore {
  private readonly texts = new Map<string, string>();

  getItem(key: string): string | null {
    return this.texts.get(key) ?? null;
  }
  setItem(key: string, text: string): void {
    this.texts.set(key, text);
  }
  removeItem(key: string): void {
    this.texts.delete(key);
  }
}

/** What the player keeps. Where the device's store is full or forbidden, the game goes on in memory. */
class Store {
  /** What could not be written, or all there is without a device. */
  private memory: TextStore = new MemoryStore();
  private device: TextStore | null = null;

  use(device: TextStore | null): void {
    this.device = device;
    this.memory = new MemoryStore();
  }

  /** The text, or an empty one. */
  get(key: string): string {
    const kept = this.memory.getItem(key);
    if (kept !== null) return kept;
    return this.attempt(() => this.device?.getItem(key)) ?? '';
  }

  set(key: string, text: string): void {
    const written = this.attempt(() => {
      this.device?.setItem(key, text);
      return this.device !== null;
    });
    if (written) this.memory.removeItem(key);
    else this.memory.setItem(key, text);
  }

  remove(key: string): void {
    this.memory.removeItem(key);
    this.attempt(() => this.device?.removeItem(key));
  }

  private attempt<T>(access: () => T): T | null {
    try {
      return access();
    } catch (error) {
      console.warn('the store of this device refuses:', error);
      return null;
    }
  }
}

export const store = new Store();
