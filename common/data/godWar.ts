/** What client and server both know of the war between two gods. */

export enum GodWarCampEnum {
  NONE,
  AODING,
  ZHOUSHI,
}

/** What both camps' rooms have in common. */
export const CAMP_ROOM = {
  typeId: 11,
  minScore: 100_000,
  multiples: [1000, 2000, 3000, 5000, 8000, 10_000],
  expRate: 3,
};

/** What a `GOD_FIGHT_OPT` asks for. */
export enum GodWarOpt {
  ATTACK = 1,
  DEFEND,
  RECORDS,
  OFFICE_AWARD,
  TASK_AWARD,
  RAISE_TOKEN,
}

/** What a camp does in a fight. */
export const Role = { ATTACKER: 1, DEFENDER: 2 } as const;

/** The state of the award for last week's office. */
export const OfficeAward = { NONE: -1, CLAIMABLE: 0, CLAIMED: 1 } as const;
