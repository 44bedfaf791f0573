import { SKILL_IDS } from '../ids';

/** What client and server both know of the plays that a catch begins. */

export const CrabCannon = { FREE: 1, POWER: 2 } as const;

/** The skills that do nothing for the crab's cannon. They end as its play begins, and are refused until its end. */
export const NOT_WITH_ARMED_CRAB: readonly number[] = [
  SKILL_IDS.SKILL_QUICKBULLET,
  SKILL_IDS.SKILL_DOUBLEPOWERFUL,
  SKILL_IDS.SKILL_FOURPOWERFUL,
];

export const CarpSide = { LEFT: 0, RIGHT: 1 } as const;

export const sideOfFace = (face: number): number => (face <= 3 ? CarpSide.LEFT : CarpSide.RIGHT);
