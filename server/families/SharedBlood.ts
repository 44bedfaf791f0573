import { MINUTE_MS } from '@game/common/days';
import type { Clock } from '../core/environment';

/**
 * At the hour at which such a boss comes, others call, too: two minutes for an event's boss, three for a fight that he may
 * not leave, and two for a lucky bag.
 */
const HELD_MINUTES = 8;
/** It belongs in the rules of every fight with such a boss. */
export const HOLDS_OUT = `在前${HELD_MINUTES}分钟内不会倒下，期间的伤害照常计入排名`;

/**
 * The blood of a boss whom many fight. Every wound counts for whoever deals it, but the blood sinks no faster than the
 * clock allows: whoever answers the call a few minutes late still finds the boss alive.
 */
export class SharedBlood {
  private isHeld = true;

  constructor(
    private readonly clock: Clock,
    private readonly total: number,
    private readonly beginsAt: number,
  ) {}

  leftAfter(wounds: number): number {
    const heldShare = 1 - (this.clock.now() - this.beginsAt) / (HELD_MINUTES * MINUTE_MS);
    return Math.max(0, this.total - wounds, this.isHeld ? Math.ceil(this.total * heldShare) : 0);
  }

  /** For a cue, which doesn't wait: from now on the wounds alone decide. */
  release(): void {
    this.isHeld = false;
  }
}
