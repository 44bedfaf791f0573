/** Where species die, and what goes off around them. */

import { GameUtil } from '@game/client/util/GameUtil';
import { getRandomArbitrary } from '@game/client/util/math/draws';
import { DESIGN, type Node, type Point, WORLD_CENTRE } from '@game/engine';
import type { Fish } from '../../fish/Fish';

export const aboveCentre = (by: number): Point => ({ x: WORLD_CENTRE.x, y: WORLD_CENTRE.y + by });

export const centre = (fish: Fish): void => fish.oldResetPosCenter();

export const raisedBy = (by: number) => (fish: Fish) => fish.oldResetPosCenter(aboveCentre(by));

/** Without the mirror of a fish that came from the right. */
export const squarelyRaisedBy = (by: number) => (fish: Fish) => {
  fish.oldResetPosCenter(aboveCentre(by));
  fish.node.scale = 1;
};

export function centreAsScaled({ node }: Fish): void {
  node.position = WORLD_CENTRE;
  node.angle = 0;
}

export const copies = (count: number, clip: string): string[] => Array.from({ length: count }, () => clip);

/** From `least` to `most` bursts of coins, the first after `startT` seconds. */
export const coinShower = (least: number, most: number, startT: number) => (fish: Fish) =>
  GameUtil.showBomRandomCoin(fish, [least, most], { startT });

export const anywhereWithin = (x: number, y: number): Point => ({
  x: getRandomArbitrary(-x, x),
  y: getRandomArbitrary(-y, y),
});

/** One burst of coins somewhere about the origin of a node that stands in the middle of the room. */
export const coinBurst = (fish: Fish, parent: Node = fish.node): void =>
  void GameUtil.showCoinEff(fish, parent, anywhereWithin(500, 200));

export function coinBurstsAt(times: readonly number[], fish: Fish, parent?: Node): void {
  for (const seconds of times) fish.scheduleOnce(() => coinBurst(fish, parent), seconds);
}

/** Counts the player's own win up below the figure. */
export function showScore(fish: Fish, seconds: number, lift = 0): void {
  void fish.showBossDieSkillScore(seconds, { x: 0, y: lift - DESIGN.height / 4 });
}
