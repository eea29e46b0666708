/**
 * What the language has gained since the web views that phones of 2020 still run. Syntax is translated by the build; the
 * compiler's list of libraries names nothing newer than this file makes up for.
 */
const missing: readonly [object, Record<string, unknown>][] = [
  [Object, { hasOwn: (value: object, key: PropertyKey) => Reflect.getOwnPropertyDescriptor(value, key) !== undefined }],
  [String.prototype, { at: pick, replaceAll }],
  [
    Array.prototype,
    {
      at: pick,
      // Without a match `lastIndex` gives -1, and `this[-1]` is undefined, as it is for an empty
      // list.
      findLast<T>(this: readonly T[], test: Test<T>) {
        return this[lastIndex(this, test)];
      },
      findLastIndex<T>(this: readonly T[], test: Test<T>) {
        return lastIndex(this, test);
      },
      toReversed<T>(this: readonly T[]) {
        return [...this].reverse();
      },
      toSorted<T>(this: readonly T[], compare?: (a: T, b: T) => number) {
        return [...this].sort(compare);
      },
      // `splice` returns what it removed, so the changed copy is returned instead.
      toSpliced<T>(this: readonly T[], ...how: Parameters<T[]['splice']>) {
        const copy = [...this];
        copy.splice(...how);
        return copy;
      },
      with<T>(this: readonly T[], index: number, value: T) {
        const copy = [...this];
        copy[index < 0 ? index + copy.length : index] = value;
        return copy;
      },
    },
  ],
];

type Test<T> = (value: T, index: number, list: readonly T[]) => unknown;

/**
 * Negative indexes count from the end: -1 in a list of 3 reads index 2.
 */
function pick<T>(this: ArrayLike<T>, index: number): T | undefined {
  return this[index < 0 ? index + this.length : index];
}

/**
 * Walks back from the end. It gives -1 if nothing passes; an empty list starts there, without a
 * call to `test`.
 */
function lastIndex<T>(list: readonly T[], test: Test<T>): number {
  let index = list.length - 1;
  while (index >= 0 && !test(list[index] as T, index, list)) index--;
  return index;
}

/**
 * A string is escaped, so that a dot matches only a dot, and gets the `g` flag to reach every
 * occurrence; a RegExp is used as it comes.
 */
function replaceAll(this: string, what: string | RegExp, by: string): string {
  return this.replace(typeof what === 'string' ? new RegExp(what.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&'), 'g') : what, by);
}

for (const [home, members] of missing) {
  for (const [name, value] of Object.entries(members)) {
    // What the browser has itself stays. Not being enumerable, the additions do not turn up in a
    // `for...in` over an array.
    if (!(name in home)) Object.defineProperty(home, name, { value, writable: true, configurable: true });
  }
}

export {};
