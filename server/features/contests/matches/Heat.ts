import type { Player } from '../../../accounts/Player';
import { type Profile, profileOf } from '../../../company/Profile';
import { Timers } from '../../../core/Timers';
import type { World } from '../../../core/World';
import { MULTIPLE, type Plan } from './plans';

/** One running of a match, from the first enrolment to the prizes. Made-up entrants fill it. */
export class Heat {
  readonly players = new Set<Player>();
  readonly rivals: Profile[] = [];
  readonly timers: Timers;
  readonly openedAt: number;
  /** `Infinity` until the heat is full. */
  startsAt = Infinity;
  /** Whether the entrants who weren't there at the start have been called again. */
  hasCalledAgain = false;
  /** The totals, in the order in which the entrants have reached them. */
  private readonly scores = new Map<number, number>();

  constructor(
    readonly id: number,
    readonly plan: Plan,
    private readonly world: World,
  ) {
    this.openedAt = world.clock.now();
    this.timers = new Timers(world);
  }

  get entrants(): Profile[] {
    return [...this.rivals, ...[...this.players].map(profileOf)];
  }

  get isCalled(): boolean {
    return this.startsAt < Infinity;
  }

  get hasStarted(): boolean {
    return this.world.clock.now() >= this.startsAt;
  }

  get msToEnd(): number {
    return this.startsAt + 1000 * this.plan.seconds - this.world.clock.now();
  }

  get isRunning(): boolean {
    return this.hasStarted && this.msToEnd > 0;
  }

  /** The entrants from the first place. Of equals, the one who reached the total first comes first. */
  get standings() {
    const order = [...this.scores.keys()];
    return this.entrants
      .map(({ userId, nickname }) => ({ userId, userName: nickname, winScore: this.scores.get(userId) ?? 0 }))
      .sort((a, b) => b.winScore - a.winScore || order.indexOf(a.userId) - order.indexOf(b.userId));
  }

  placeOf({ id }: Player): number {
    return this.standings.findIndex(({ userId }) => userId === id) + 1;
  }

  /** Adds to an entrant's total, and returns it. */
  add(userId: number, won: number): number {
    const total = (this.scores.get(userId) ?? 0) + won;
    if (won !== 0) this.scores.delete(userId);
    this.scores.set(userId, total);
    return total;
  }

  hasScored({ id }: Player): boolean {
    return (this.scores.get(id) ?? 0) > 0;
  }

  addRival(): void {
    const { dice, company } = this.world;
    this.rivals.push(dice.pick(company.all.filter(profile => !this.rivals.includes(profile))));
  }

  /** Plays a second for rivals at other tables. They win about what steady fire does, so that the match is fair. */
  playRivals(seatedIds: number[]): void {
    const { dice } = this.world;
    for (const { userId } of this.rivals) {
      if (!seatedIds.includes(userId)) this.add(userId, MULTIPLE * dice.pick([0, 0, 0, 0, 2, 3, 5, 28]));
    }
  }
}
