/**
 * What the types allow and browsers of 2020 lack: the types stop at the functions of 2022, so that this list is whole.
 * Nothing is put in the place of what a browser has itself.
 */
function standIn(owner: object, name: string, value: unknown): void {
  if (!(name in owner)) Object.defineProperty(owner, name, { value, writable: true, configurable: true });
}

function at<T>(this: ArrayLike<T>, index: number): T | undefined {
  return this[index < 0 ? this.length + index : index];
}

for (const kind of [Array, String, Object.getPrototypeOf(Int8Array)]) standIn(kind.prototype, 'at', at);

standIn(
  Object,
  'hasOwn',
  (object: object, key: PropertyKey) => Reflect.getOwnPropertyDescriptor(object, key) !== undefined,
);

// For plain data.
standIn(globalThis, 'structuredClone', (data: unknown) => JSON.parse(JSON.stringify(data)));

/** It keeps what a true one would let go. */
class WeakReference<T> {
  constructor(private readonly target: T) {}
  deref = (): T => this.target;
}
standIn(globalThis, 'WeakRef', WeakReference);

export {};
