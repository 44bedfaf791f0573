import { Season6CampEnum as Camp } from '@game/common/data/campMarch';
import { DAY_MS } from '@game/common/days';
import type { Player } from '../../../accounts/Player';
import type { Occasion } from '../../../calendar/Occasion';
import type { World } from '../../../core/World';

export const CAMPS = [Camp.LIAO_DONG, Camp.JIANG_DONG, Camp.XI_SHU, Camp.XI_LIANG];
export const LAST_CITY = 9;

/** How far it is from one city to the next. */
const LEG = 3000;
const ROAD = LEG * (LAST_CITY - 1);
/** How much of its road a camp's made-up members have covered when the season ends. */
const REACH = { least: 0.5, most: 0.8 };

export interface Steps {
  /** By camp, how far it has marched while somebody could follow it. */
  made: Partial<Record<number, number>>;
}

/** How far the four camps have come. They advance by themselves during the season, and further with every march. */
export class Roads {
  constructor(
    private readonly world: World,
    private readonly season: Occasion,
    private readonly steps: () => Steps,
  ) {}

  /** How far a camp has marched in all. Every player has the same season, so it doesn't matter whose is taken. */
  scoreOf(camp: number, player: Player): number {
    const run = this.season.runOf(player);
    if (!run) return 0;
    const elapsed = 1 - (this.season.secondsLeft(player) * 1000) / (run.days * DAY_MS);
    const reach = this.world.company.dice(`campMarch ${camp}`, run.firstDay).between(REACH.least, REACH.most);
    return Math.round(ROAD * reach * elapsed) + (this.steps().made[camp] ?? 0);
  }

  cityOf(camp: number, player: Player): number {
    return Math.min(LAST_CITY, 1 + Math.floor(this.scoreOf(camp, player) / LEG));
  }

  /** The progress in each city along the road, from 0 to `needSch`. */
  progressOf(camp: number, player: Player): { cityId: number; curSch: number; needSch: number }[] {
    const score = this.scoreOf(camp, player);
    return Array.from({ length: LAST_CITY }, (_, passed) => ({
      cityId: passed + 1,
      curSch: Math.max(0, Math.min(LEG, score - passed * LEG)),
      needSch: LEG,
    }));
  }

  advance(camp: number, steps: number): void {
    const { made } = this.steps();
    made[camp] = (made[camp] ?? 0) + steps;
  }

  /** How far it is to the next city. */
  distanceToNext(camp: number, player: Player): number {
    return LEG - (this.scoreOf(camp, player) % LEG);
  }
}
