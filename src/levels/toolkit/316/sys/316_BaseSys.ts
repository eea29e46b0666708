import { Component, Events, type Listener, type Owner } from '../../../../engine';

/** The base of the kit's systems: each tells what happens by events of its own, not on its node. */
export abstract class BaseSys_316 extends Component {
  /** Whether the player's input counts. */
  interactable = true;
  readonly events = new Events();

  on(type: string, listener: Listener, owner?: Owner): void {
    this.events.on(type, listener, owner);
  }

  once(type: string, listener: Listener, owner?: Owner): void {
    this.events.once(type, listener, owner);
  }

  off(type: string, listener?: Listener, owner?: Owner): void {
    this.events.off(type, listener, owner);
  }

  emit(type: string, ...args: readonly unknown[]): void {
    this.events.emit(type, ...args);
  }
}
