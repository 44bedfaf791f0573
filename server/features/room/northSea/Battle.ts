import { BATTLE_MS, NOT_RANKED } from '@game/common/data/northSea';
import type { Player } from '../../../accounts/Player';
import { type Profile, profileOf } from '../../../company/Profile';
import type { World } from '../../../core/World';
import { SharedBlood } from '../../../families/SharedBlood';

export const RANKED_PLACES = 10;
/** All rivals together take about half of the blood, so a monster falls only if a real player fights. */
const RIVALS = { count: 12, bestShare: 0.13, leastShare: 0.005 };

export interface Standing extends Profile {
  rank: number;
  points: number;
}

/** A battle as it is saved. After a restart, the server goes on with it. */
export interface BattleRecord {
  opensAt: number;
  /** By user id, the damage that each player has dealt. */
  damages: Record<number, number>;
  lastAttackerId?: number;
  /** Set when the battle has ended. */
  result?: { standings: Standing[]; killerId?: number };
}

/** One appearance of a monster, who has the same blood for all his fighters. Made-up players wound him by the clock. */
export class Battle {
  readonly blood: SharedBlood;
  private readonly rivals: (Profile & { value: number })[];

  constructor(
    private readonly world: World,
    readonly totalHp: number,
    readonly record: BattleRecord,
  ) {
    this.blood = new SharedBlood(world.clock, totalHp, record.opensAt);
    const field = { count: RIVALS.count, best: totalHp * RIVALS.bestShare, least: totalHp * RIVALS.leastShare };
    this.rivals = world.company.rivals(`north sea ${totalHp}`, field, record.opensAt);
  }

  get opensAt(): number {
    return this.record.opensAt;
  }

  get result(): BattleRecord['result'] {
    return this.record.result;
  }

  get fighterIds(): number[] {
    return Object.keys(this.record.damages).map(Number);
  }

  get secondsLeft(): number {
    return this.result ? 0 : Math.max(0, Math.ceil((this.opensAt + BATTLE_MS - this.world.clock.now()) / 1000));
  }

  get currentHp(): number {
    const own = Object.values(this.record.damages).map(points => ({ points }));
    const wounds = this.result?.standings ?? [...own, ...this.rivalsNow];
    return this.blood.leftAfter(wounds.reduce((sum, { points }) => sum + points, 0));
  }

  /** The players who have wounded the monster, the best first. */
  get standings(): Standing[] {
    if (this.result) return this.result.standings;
    const real = this.fighterIds.flatMap(id => {
      const profile = this.world.company.find(id);
      return profile ? { ...profile, points: this.record.damages[id] } : [];
    });
    return [...real, ...this.rivalsNow]
      .filter(({ points }) => points > 0)
      .sort((a, b) => b.points - a.points)
      .map((line, index) => ({ ...line, rank: index < RANKED_PLACES ? index + 1 : NOT_RANKED }));
  }

  standingOf(player: Player): Standing {
    const unranked = { ...profileOf(player), rank: NOT_RANKED, points: 0 };
    return this.standings.find(({ userId }) => userId === player.id) ?? unranked;
  }

  /** Books a wound, and returns the damage in whole numbers. */
  wound({ id }: Player, force: number): number {
    const damage = Math.round(force);
    this.record.damages[id] = (this.record.damages[id] ?? 0) + damage;
    this.record.lastAttackerId = id;
    return damage;
  }

  end(): void {
    const { standings, currentHp } = this;
    this.record.result = { standings, killerId: currentHp === 0 ? this.record.lastAttackerId : undefined };
  }

  private get rivalsNow() {
    const share = Math.min(1, (this.world.clock.now() - this.opensAt) / BATTLE_MS);
    return this.rivals.map(rival => ({ ...rival, points: Math.floor(rival.value * share) }));
  }
}
