/** What the player keeps. Where the device's store is full or forbidden, the game goes on in memory. */
class Store {
  /** What could not be written, or all there is without a device. */
  private readonly memory = new Map<string, string>();
  private device: Pick<Storage, 'getItem' | 'setItem' | 'removeItem'> | null = null;

  use(device: typeof this.device): void {
    this.device = device;
    this.memory.clear();
  }

  /** Whether the device holds it all, and the game could be closed. */
  get isKept(): boolean {
    return this.memory.size === 0;
  }

  /** The text, or an empty one. */
  get(key: string): string {
    return this.memory.get(key) ?? this.attempt(() => this.device?.getItem(key)) ?? '';
  }

  set(key: string, text: string): void {
    const written = this.attempt(() => {
      this.device?.setItem(key, text);
      return this.device !== null;
    });
    if (written) this.memory.delete(key);
    else this.memory.set(key, text);
  }

  remove(key: string): void {
    this.memory.delete(key);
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
