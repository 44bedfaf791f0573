import { CRICKETS, TEAM_SIZE } from '@game/common/data/crickets';
import type { JqczQuQuInfo } from '@game/common/proto';
import type { Dice } from '../../../core/Dice';

/** A cricket as it is saved. Everything else follows from its kind and level. */
export interface Cricket {
  id: number;
  cid: number;
  level: number;
  caughtAt: number;
}

/** How often each quality is caught, from the best. */
const CATCH_WEIGHTS = [0.5, 2.5, 9, 28, 70, 130, 200, 260, 300];

const KINDS = Object.entries(CRICKETS).map(([cid, { quality }]) => ({ cid: Number(cid), quality }));

/** Draws a kind of this quality or better. The better ones are rarer. */
export function drawKind(dice: Dice, worst = 9): number {
  const pool = KINDS.filter(({ quality }) => quality <= worst).map(kind => {
    const siblings = KINDS.filter(({ quality }) => quality === kind.quality).length;
    return { ...kind, weight: CATCH_WEIGHTS[kind.quality - 1] / siblings };
  });
  return dice.weighted(pool).cid;
}

export const upgradeCost = ({ cid, level }: Cricket): number => (24 - 2 * CRICKETS[cid].quality) * level;

/** The souls that a released cricket leaves: half of what was spent on its levels. */
export function soulsOf({ cid, level }: Cricket): number {
  const rank = 10 - CRICKETS[cid].quality;
  return 2 * rank * rank + Math.floor(((4 + 2 * rank) * level * (level - 1)) / 4);
}

/** Everything that clients are told about a cricket. */
export function describe(cricket: Cricket, isInTeam = false): JqczQuQuInfo {
  const { id, cid, level, caughtAt } = cricket;
  const rank = 10 - CRICKETS[cid].quality;
  const might = (40 + 16 * rank + (cid % 3) * 3) * (1 + 0.07 * (level - 1));
  // Kinds of one quality differ: some bite harder, others endure longer.
  const bite = 0.94 + 0.04 * (cid % 4);
  const attack = Math.round(might * bite);
  const blood = Math.round((might * 3.4) / bite);
  const odds = { criticalProb: 8 + rank * 2, blockProb: 6 + rank, blockDel: 25 + rank * 2, counterProb: 8 + rank * 2 };
  return {
    id,
    cid,
    curLevel: level,
    maxLevel: CRICKETS[cid].maxPower,
    upgrade: upgradeCost(cricket),
    retire: soulsOf(cricket),
    state: Number(isInTeam),
    blood,
    strength: Math.round(might * 0.8),
    vigour: Math.round(might * 0.6),
    attack,
    ...odds,
    power: Math.round(might * 3 * (1 + (odds.criticalProb + odds.blockProb + odds.counterProb) / 200)),
    gainTime: caughtAt,
  };
}

/** A team of three crickets of these kinds, all at one level, for an opponent. */
export const trained = (cids: readonly number[], level: number): JqczQuQuInfo[] =>
  cids.slice(0, TEAM_SIZE).map((cid, index) => {
    const highest = CRICKETS[cid].maxPower;
    return describe({ id: index + 1, cid, level: Math.min(level, highest), caughtAt: 0 }, true);
  });

export const powerOf = (team: readonly JqczQuQuInfo[]): number => team.reduce((sum, { power }) => sum + power, 0);
