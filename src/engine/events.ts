/** Whoever a listener belongs to. A destroyed owner hears nothing any more. */
export interface Owner {
  readonly destroyed?: boolean;
}

// A listener states the arguments it expects; whoever emits must give them.
export type Listener = (...args: never[]) => void;

interface Binding {
  readonly type: string;
  readonly listener: Listener;
  readonly owner: Owner | undefined;
  readonly once: boolean;
  /** Set by the engine's own parts: `off(type)` leaves them in place. */
  readonly fixed: boolean;
  removed: boolean;
}

/** Synchronous events, heard in the order in which the listeners were bound. */
export class Events {
  private bindings: Binding[] = [];

  /** The same listener for the same type and owner is bound once. The owner is also its `this`. */
  on(type: string, listener: Listener, owner?: Owner, how: { readonly once?: boolean; readonly fixed?: boolean } = {}): void {
    if (this.bindings.some((b) => b.type === type && b.listener === listener && b.owner === owner)) return;
    // A new list leaves a running `emit` on the old one: what is bound while an event runs hears the next one.
    const others = this.bindings.filter((b) => !b.owner?.destroyed);
    this.bindings = [...others, { type, listener, owner, once: how.once ?? false, fixed: how.fixed ?? false, removed: false }];
  }

  once(type: string, listener: Listener, owner?: Owner): void {
    this.on(type, listener, owner, { once: true });
  }

  /** Without a listener, all of the type go, but for those that the engine's own parts have bound. */
  off(type: string, listener?: Listener, owner?: Owner): void {
    this.remove((b) => b.type === type && (listener ? b.listener === listener && b.owner === owner : !b.fixed));
  }

  offOwner(owner: Owner): void {
    this.remove((b) => b.owner === owner);
  }

  offAll(): void {
    this.remove(() => true);
  }

  has(...types: readonly string[]): boolean {
    return this.bindings.some((b) => types.includes(b.type) && !b.owner?.destroyed);
  }

  emit(type: string, ...args: readonly unknown[]): void {
    for (const b of this.bindings) {
      if (b.type !== type || b.removed) continue;
      if (b.once || b.owner?.destroyed) this.remove((other) => other === b);
      if (!b.owner?.destroyed) b.listener.apply(b.owner, args as never[]);
    }
  }

  private remove(which: (b: Binding) => boolean): void {
    if (!this.bindings.some(which)) return;
    this.bindings = this.bindings.filter((b) => {
      if (!which(b)) return true;
      b.removed = true;
      return false;
    });
  }
}
