import { Component } from '../../../../engine';

/** A promise that can be rejected from outside. */
export interface Cancellable<T> extends Promise<T> {
  cancel(): void;
}

/** Hands out promises. Those that are still open when it is destroyed are rejected with `cancelKey`. */
export class PromiseCom_316 extends Component {
  readonly cancelKey = '可忽略错误，用于销毁时消除promise的等待,防止内存泄漏';
  private readonly held: Cancellable<unknown>[] = [];

  promise<T>(executor: (resolve: (value: T | PromiseLike<T>) => void, reject: (reason?: unknown) => void) => void): Cancellable<T> {
    let cancel = () => {};
    const promise = new Promise<T>((resolve, reject) => {
      cancel = () => reject(this.cancelKey);
      executor(resolve, reject);
    });
    const cancellable = Object.assign(promise, { cancel });
    this.held.push(cancellable);
    return cancellable;
  }

  protected override onPreDestroy(): void {
    for (const promise of this.held.splice(0)) promise.cancel();
  }
}
