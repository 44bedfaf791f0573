import type { Prize } from './prizes';

/** Credits the prizes of one reply as the light lands on them, and the rest when the show ends or is cut short. */
export class Payout {
  private paid = 0;

  constructor(private readonly credit: (prize: Prize) => void) {}

  payUpTo(count: number, prizes: readonly Prize[]): void {
    while (this.paid < count) this.credit(prizes[this.paid++]);
  }
}
