/*
 * Stages the time between the result of a special fish and the deaths that it causes. Nothing is
 * killed or paid here: the fish are only made ready to die.
 */
import { MathUtil } from '@game/client/util/MathUtil';
import { ALL_KILL_FISH, BLUE_AND_GREEN_FISH, ONE_ALL_FISH, RED_FISH } from '@game/common/fish/kinds';
import type { Point } from '@game/engine';
import { DeathEffects } from '../effect/special/DeathEffects';
import type { Fish } from '../fish/Fish';
import { layers } from '../layers';
import { deathTuning } from './deathTuning';

export const NO_KIND = -1;

const FALSE_LINE_LENGTH = 1386;

/** Everything stands still while the bomb's fuse burns. */
export function bomFishDieDelay(bomb: Fish | null, taken: readonly Fish[]): void {
  beginDeath(bomb);
  for (const fish of taken) {
    // `payPlainly` later prefers this delay to the ordinary one.
    fish.coinFallDelayTime = deathTuning.p_fish28CoinFallDelayTime;
    fish.pretreatmentDie();
  }
}

/** Stops the fish and draws a line to each that is taken along. True if there was one. */
export function lineFishDieDelay(origin: Point, special: Fish | null, taken: readonly Fish[]): boolean {
  // Without victims the line is yellow whatever the kind.
  const colour = taken.length > 0 ? lineOfKind(special?.fishType ?? NO_KIND) : DeathEffects.YELLOW;
  const draw = (length: number, degrees: number) => layers.effects()?.createLightning(colour, origin, length, degrees);
  beginDeath(special);
  for (const fish of taken) {
    fish.isPlaySound = false;
    if (BLUE_AND_GREEN_FISH.has(fish.fishType)) fish.playDieAnim();
    fish.pretreatmentDie();
    const at = fish.getPostion();
    draw(MathUtil.getCLength(origin, at), MathUtil.getCannoHdAngl(origin, at, true));
  }
  // These come on top of the real ones: three victims give seven lines, and none gives four,
  // though the answer is then false.
  for (let i = 0; i < deathTuning.p_falseLineCount; i++) draw(FALSE_LINE_LENGTH, MathUtil.randomA2B(0, 360));
  return taken.length > 0;
}

function beginDeath(special: Fish | null): void {
  special?.pretreatmentDie();
  special?.playDieAnim();
}

function lineOfKind(kind: number) {
  // Checked first, so yellow wins for a kind that is in `ALL_KILL_FISH` too.
  if (ONE_ALL_FISH.has(kind) || RED_FISH.has(kind)) return DeathEffects.YELLOW;
  return ALL_KILL_FISH.has(kind) ? DeathEffects.RED : DeathEffects.SHANDIAN;
}
