/** What client and server both know of the climb through the floors of heaven. */

export const CLIMB_SEASON = 1007;

/** The hero's attributes, by their ids in the messages. */
export enum Season1007PropertyEnum {
  MIN_ATTACT = 1,
  DEFENCE,
  HP,
  SPEED,
  MAX_ATTACT,
}

/** The hero's skills: a strike, a shield and haste. */
export enum Season1007SkillEnum {
  RYBF = 1,
  WLXT,
  TYJW,
}

/** Above it there are only other players. */
export const LAST_FLOOR = 99;

/** The figures that fight: the player's own, another player's, and the guardians of the floors. */
export const FighterId = { HERO: -1, RIVAL: 0, FIRST_GUARDIAN: 1, LAST_GUARDIAN: 9 } as const;

/** What pills are spent on. */
export const ClimbOption = { SKILL: 1, ATTRIBUTE: 2 } as const;

/** What a training raises. That of the attack raises its least and its greatest. */
export const Training = { ATTACK: 1, DEFENCE: 2, HP: 3, SPEED: 4 } as const;

/** The sides of a fight: the player's, and his opponent's. */
export enum Side {
  LEFT = 1,
  RIGHT,
}
