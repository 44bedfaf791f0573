/** The one source of chance, so that a test can make it repeat. */
export const random = {
  /** A number in [0, 1). */
  next: (): number => Math.random(),

  between: (low: number, high: number): number => low + random.next() * (high - low),

  pick: <T>(items: readonly T[]): T => items[Math.floor(random.next() * items.length)],

  /** From now on, the same numbers for the same seed. */
  seed(seed: number): void {
    let state = seed >>> 0;
    random.next = () => {
      state = (state + 0x9e3779b9) >>> 0;
      let mixed = Math.imul(state ^ (state >>> 16), 0x21f0aaad);
      mixed = Math.imul(mixed ^ (mixed >>> 15), 0x735a2d97);
      return ((mixed ^ (mixed >>> 15)) >>> 0) / 2 ** 32;
    };
  },
};
