import { costOf, land } from './catches';
import type { Haul } from './Haul';
import type { Fish } from './Sea';
import type { Seat } from './Seat';

/** The terms on which a seat may catch fish without a paid bullet: by a skill, a missile, a black hole, a drill. */
export interface Terms {
  /** The bullet ids that the claims carry. That of a skill is its negated id. */
  bulletIds: readonly number[];
  /** If the claims share their id with a paid bullet, this type tells them from its own hit. */
  bulletType?: number;
  seconds: number;
  /** The summed cost of all fish that may be caught: their worth, and what else comes with them. */
  budget: number;
  /** The budget is released evenly over this time, so that a long show catches to its end. */
  spreadSeconds?: number;
  /** The right ends after so many catches, of however many fish each. */
  catches?: number;
  /** What the worth is multiplied by. Unless said, that is the cannon's multiple when the right is granted. */
  multiple?: number;
  /** What a catch pays in all, whatever the fish and the multiple. */
  payout?(): number;
  /** Which fish may be caught. Unless said, all that have no rule of their own for a hit. */
  takes?(fish: Fish): boolean;
  /** Whether the show is over, and only a late claim may still come. The next scene doesn't wait for that. */
  isPast?(): boolean;
  /** Amends a catch before anything has happened. A `Refusal` calls it off. */
  settle?(haul: Haul): void;
}

/** The last claims of a show are still on their way when its time is up. */
const GRACE_MS = 1500;

export class Right {
  /** The score that the right has paid. */
  won = 0;
  private readonly multiple: number;
  private readonly grantedAt: number;
  private spent = 0;
  private catchesLeft: number;

  constructor(
    private readonly seat: Seat,
    readonly terms: Terms,
  ) {
    this.multiple = terms.multiple ?? seat.multiple;
    this.catchesLeft = terms.catches ?? Infinity;
    this.grantedAt = seat.room.world.clock.now();
  }

  get isHeld(): boolean {
    return this.catchesLeft > 0 && this.ageMs <= this.terms.seconds * 1000 + GRACE_MS;
  }

  /** The unused share of the budget. */
  get unspent(): number {
    return 1 - this.spent / this.terms.budget;
  }

  private get ageMs(): number {
    return this.seat.room.world.clock.now() - this.grantedAt;
  }

  /** Catches as many fish as the budget allows. Where no client claims, as for a robot, the server calls this. */
  claim(candidates: readonly Fish[], { bulletId = this.terms.bulletIds[0], isSpecial = false } = {}): Haul | undefined {
    const fish = this.isHeld ? this.affordable(candidates) : [];
    if (fish.length === 0) return undefined;
    const bullet = { id: bulletId, multiple: this.multiple, power: 1 };
    const settle = (haul: Haul) => {
      this.terms.settle?.(haul);
      this.catchesLeft--;
      this.spent += costOf(this.seat, fish, this.multiple);
    };
    const report = isSpecial ? 'sweep' : 'plain';
    return land(this.seat, bullet, fish, { right: this, report, payout: this.terms.payout?.(), settle });
  }

  revoke(): void {
    this.catchesLeft = 0;
  }

  private affordable(candidates: readonly Fish[]): Fish[] {
    const { budget, spreadSeconds, takes = fish => !fish.onHit } = this.terms;
    const { room } = this.seat;
    let left = budget * (spreadSeconds ? Math.min(1, this.ageMs / (spreadSeconds * 1000)) : 1) - this.spent;
    return [...new Set(candidates)].filter(fish => {
      if (room.kind.hit || !room.sea.find(fish.id) || !takes(fish)) return false;
      const cost = costOf(this.seat, [fish], this.multiple);
      if (cost > left) return false;
      left -= cost;
      return true;
    });
  }
}

/** The rights of one seat. They end when its player leaves or loses his socket. */
export class Rights {
  private granted: Right[] = [];

  constructor(private readonly seat: Seat) {}

  get isAnyInUse(): boolean {
    return this.granted.some(({ isHeld, terms }) => isHeld && !terms.isPast?.());
  }

  grant(terms: Terms): Right {
    const right = new Right(this.seat, terms);
    this.granted = [right, ...this.granted.filter(({ isHeld }) => isHeld)];
    return right;
  }

  find(bulletId: number, type?: number): Right | undefined {
    return this.granted.find(
      ({ isHeld, terms }) => isHeld && terms.bulletIds.includes(bulletId) && (terms.bulletType ?? type) === type,
    );
  }

  revokeAll(): void {
    for (const right of this.granted) right.revoke();
  }
}
