import { Season6CampEnum as Camp } from '@game/common/data/campMarch';
import { DAY_MS } from '@game/common/days';
import type { Player } from '../../../accounts/Player';
import type { Occasion } from '../../../calendar/Occasion';
import type { World } from '../../../core/World';

export const CAMPS = [Camp.LIAO_DONG, Camp.JIANG_DONG, Camp.XI_SHU, Camp.XI_LIANG];
export const LAST_CITY = 9;

/** What it takes to go on from a city. */
const LEG = 3000;
const ROAD = LEG * (LAST_CITY - 1);
/** How much of its road each camp's made-up members have behind them when the season ends. */
const REACH = { least: 0.5, most: 0.8 };

export interface Steps {
  /** By camp: what has been marched while somebody could follow it. */
  made: Partial<Record<number, number>>;
}

/** How far the four camps have come. They go on by themselves as the season goes by, and further with every march. */
export class Roads {
  constructor(
    private readonly world: World,
    private readonly season: Occasion,
    private readonly steps: () => Steps,
  ) {}

  /** All that a camp has marched. The season is the player's, and the same for all. */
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

  /** In each city along the road, from 0 to `need`. */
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

  /** To the gates of the next city. */
  distanceToNext(camp: number, player: Player): number {
    return LEG - (this.scoreOf(camp, player) % LEG);
  }
}
