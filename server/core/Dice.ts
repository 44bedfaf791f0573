import { md5 } from '@game/common/md5';
import type { Random } from './environment';

/** The ways in which the server leaves things to chance, all from one source. */
export class Dice {
  constructor(private readonly random: Random) {}

  /** Dice that always fall the same way for the same text. */
  static seeded(seed: string): Dice {
    let state = Number.parseInt(md5(seed).slice(0, 7), 16) + 1;
    return new Dice({ next: () => (state = (state * 48_271) % 0x7fffffff) / 0x7fffffff });
  }

  chance(probability: number): boolean {
    return this.random.next() < probability;
  }

  between(min: number, max: number): number {
    return min + this.random.next() * (max - min);
  }

  /** A whole number between the two, both included. */
  integer(min: number, max: number): number {
    return Math.floor(this.between(min, max + 1));
  }

  pick<T>(items: readonly T[]): T {
    return items[this.integer(0, items.length - 1)];
  }

  shuffled<T>(items: readonly T[]): T[] {
    const rest = [...items];
    return items.map(() => rest.splice(this.integer(0, rest.length - 1), 1)[0]);
  }

  weighted<T extends { readonly weight: number }>(items: readonly T[]): T {
    let rest = this.random.next() * items.reduce((sum, item) => sum + item.weight, 0);
    return items.find(item => (rest -= item.weight) < 0) ?? items[items.length - 1];
  }
}
