import { MINUTE_MS } from '@game/common/days';
import type { Clock } from '../core/environment';

/**
 * How long a boss can't fall. Other calls come at the same hour and may keep a player: an event's boss for two minutes,
 * a fight that he may not leave for three, and a lucky bag for two.
 */
const HELD_MINUTES = 8;
/** The rules of every fight with such a boss contain this sentence. */
export const HOLDS_OUT = `在前${HELD_MINUTES}分钟内不会倒下，期间的伤害照常计入排名`;

/**
 * The blood of a boss whom many players fight. Every wound counts for the player who deals it, but the blood sinks no
 * faster than the clock allows. A player who answers the call a few minutes late still finds the boss alive.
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

  /** From now on the wounds alone decide. A cue calls this, since it doesn't wait. */
  release(): void {
    this.isHeld = false;
  }
}
