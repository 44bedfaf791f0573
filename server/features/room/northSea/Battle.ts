import { BATTLE_MS, NOT_RANKED } from '@game/common/data/northSea';
import type { Player } from '../../../accounts/Player';
import { type Profile, profileOf } from '../../../company/Profile';
import type { World } from '../../../core/World';

export const RANKED_PLACES = 10;
/** Together they take about half of the blood, so a monster falls only to a real player. */
const RIVALS = { count: 12, bestShare: 0.13, leastShare: 0.005 };

export interface Standing extends Profile {
  rank: number;
  points: number;
}

/** One appearance of a monster: a single blood for all who fight him. Made-up players wound him by the clock. */
export class Battle {
  /** Set when it has ended. */
  result?: { standings: Standing[]; killer?: Player };

  lastAttacker?: Player;
  readonly damageOf = new Map<Player, number>();
  private readonly rivals: (Profile & { value: number })[];

  constructor(
    private readonly world: World,
    readonly totalHp: number,
    readonly opensAt: number,
  ) {
    const field = { count: RIVALS.count, best: totalHp * RIVALS.bestShare, least: totalHp * RIVALS.leastShare };
    this.rivals = world.company.rivals(`north sea ${opensAt} ${totalHp}`, field);
  }

  get secondsLeft(): number {
    return this.result ? 0 : Math.max(0, Math.ceil((this.opensAt + BATTLE_MS - this.world.clock.now()) / 1000));
  }

  get currentHp(): number {
    return Math.max(0, this.totalHp - this.standings.reduce((sum, { points }) => sum + points, 0));
  }

  /** All who have wounded him, the best first. */
  get standings(): Standing[] {
    if (this.result) return this.result.standings;
    const share = Math.min(1, (this.world.clock.now() - this.opensAt) / BATTLE_MS);
    const real = [...this.damageOf].map(([player, points]) => ({ ...profileOf(player), points }));
    return [...real, ...this.rivals.map(rival => ({ ...rival, points: Math.floor(rival.value * share) }))]
      .filter(({ points }) => points > 0)
      .sort((a, b) => b.points - a.points)
      .map((line, index) => ({ ...line, rank: index < RANKED_PLACES ? index + 1 : NOT_RANKED }));
  }

  standingOf(player: Player): Standing {
    const unranked = { ...profileOf(player), rank: NOT_RANKED, points: 0 };
    return this.standings.find(({ userId }) => userId === player.id) ?? unranked;
  }

  /** Gives the damage that counted. */
  wound(player: Player, force: number): number {
    const damage = Math.min(Math.round(force), this.currentHp);
    this.damageOf.set(player, (this.damageOf.get(player) ?? 0) + damage);
    this.lastAttacker = player;
    return damage;
  }
}
