import type { GameEvent, ToldBy } from '../Struct/ListenerType';

type Handler = (...args: never[]) => void;

export interface ListenerRecord {
  readonly mListener: Handler;
  /** Handlers of one event run in the order in which they registered, whoever owns them. */
  readonly order: number;
}

/** The bus on which the parts of the game tell each other what happened. All handlers have run when `trigger` returns. */
export class ListenerManager {
  private static mInstance: ListenerManager | null = null;
  private readonly mListenerMap = new Map<GameEvent, Map<object, ListenerRecord[]>>();
  private registered = 0;

  static getInstance(): ListenerManager {
    ListenerManager.mInstance ??= new ListenerManager();
    return ListenerManager.mInstance;
  }

  register<E extends GameEvent, O extends object>(event: E, owner: O, handler: (this: O, ...told: ToldBy<E>) => void): void {
    const mListener = handler as Handler;
    if (this.has(event, owner, mListener)) return;
    const owners = this.mListenerMap.get(event) ?? new Map<object, ListenerRecord[]>();
    this.mListenerMap.set(event, owners);
    owners.set(owner, [...(owners.get(owner) ?? []), { mListener, order: this.registered++ }]);
  }

  trigger<E extends GameEvent>(event: E, ...told: ToldBy<E>): void {
    const owners = [...(this.mListenerMap.get(event) ?? [])];
    const listeners = owners.flatMap(([owner, records]) => records.map((record) => ({ owner, ...record })));
    for (const { owner, mListener } of listeners.sort((a, b) => a.order - b.order)) mListener.apply(owner, told as never[]);
  }

  find(event: GameEvent, owner: object, handler: Handler): ListenerRecord | undefined {
    return this.mListenerMap
      .get(event)
      ?.get(owner)
      ?.find((record) => record.mListener === handler);
  }

  has(event: GameEvent, owner: object, handler: Handler): boolean {
    return this.find(event, owner, handler) !== undefined;
  }

  removeBy(event: GameEvent, owner: object): void {
    this.mListenerMap.get(event)?.delete(owner);
  }

  removeByCaller(owner: object): void {
    for (const owners of this.mListenerMap.values()) owners.delete(owner);
  }

  removeAll(): void {
    this.mListenerMap.clear();
  }
}

export const bus = ListenerManager.getInstance();

// Within reach of whoever does not import it.
Object.assign(globalThis, { listenerMag: bus });
