/**
 * Methods that the oldest browsers lack, in the same words as in the newer. Imported first, so that whatever runs after it
 * may use them; the build tells when another is missing (`tools/site/oldBrowsersPlugin.ts`).
 */
const METHODS: Pick<unknown[], 'toReversed' | 'toSorted' | 'with'> & ThisType<unknown[]> = {
  toReversed() {
    return this.slice().reverse();
  },
  toSorted(compare) {
    return this.slice().sort(compare);
  },
  with(index, value) {
    const copy = this.slice();
    copy[index < 0 ? index + copy.length : index] = value;
    return copy;
  },
};

for (const prototype of [Array.prototype, Object.getPrototypeOf(Int8Array.prototype)]) {
  for (const [name, value] of Object.entries(METHODS)) {
    if (!(name in prototype)) Object.defineProperty(prototype, name, { value, writable: true, configurable: true });
  }
}
