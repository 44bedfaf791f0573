import { layers } from '@game/client/handle/Game/layers';
import { randomA2B, rnd } from '@game/client/util/math/draws';
import { PropId } from '@game/common/data/props';
import { DESIGN, type Point } from '@game/engine';

const SCATTER = 100;
const USUAL_DELAY = 3.5;

/** The player's own drops of these are added to the backpack; of other props the server tells the totals. */
export const ADDED_ON_DROP: ReadonlySet<number> = new Set([
  PropId.LAMP,
  PropId.ADVANCED_LAMP,
  PropId.BRASS_MISSILE,
  PropId.SILVER_MISSILE,
  PropId.GOLD_MISSILE,
  PropId.PLATINUM_MISSILE,
  PropId.NUCLEAR_MISSILE,
  PropId.DIAMOND,
  PropId.CRYSTAL,
  PropId.LOCK,
  PropId.FREEZE,
  PropId.QUICK_BULLET,
  PropId.SPAR,
]);

/** Seconds that a drop waits for the show of its fish to end. */
export function getPropTime(fishType: number | undefined): number {
  if (fishType === undefined) return USUAL_DELAY;
  const effects = layers.effects();
  if (effects?.checkGunLunFish(fishType) || effects?.checkBurstMoneyFish(fishType)) return 8;
  if (effects?.checkVeryGoodFish(fishType)) return 6;
  if (effects?.checkChangE(fishType)) return 11;
  return layers.wheels()?.checkShowZp(fishType) ? 3 : USUAL_DELAY;
}

export const startPoint = (x = 0, y = 0): Point =>
  x || y ? { x, y } : { x: rnd(0, DESIGN.width - 1), y: rnd(40, DESIGN.height - 1) };

export const scatteredAround = ({ x, y }: Point): Point => ({
  x: randomA2B(x - SCATTER, x + SCATTER),
  y: randomA2B(y - SCATTER, y + SCATTER),
});
