/*
 * Lookup tables for the climb: the model, clip names and strike timing of each fighter id, and the
 * pictures and raised attributes of each skill. The arena asks `getRolePath` for a fighter's
 * model, and again with an image number to place and time a strike. Both lookups answer an unknown
 * id with a blank record instead of undefined, so a caller has to test a field such as `path`.
 */
import { FighterId, Season1007PropertyEnum, Season1007SkillEnum } from '@game/common/data/skyClimb';

export { Season1007PropertyEnum, Season1007SkillEnum };

/** What a hit looks like. */
export enum Season1007FightEnum {
  /**
   * Has no clip in `Season1007Role`, so a hit with it lowers the hit points without an animation.
   */
  NOTHING,
  NORMAL,
  CRIT,
  CONT,
  KILL,
}

export enum Season1007RoleState {
  IDLE,
  ATTACK,
  HIT,
}

/** A fighter of the climb. */
export interface RoleInfo {
  id: number;
  path: string;
  idle: string;
  attack: string;
  hit: string;
  /** How far short of its target it stops to strike. */
  offsetX: number;
  /** Seconds from the strike's beginning to the hit. */
  attackActTime: number;
}

const role = (file: string, offsetX: number, attackActTime: number): Omit<RoleInfo, 'id'> => ({
  path: `fish/Season/season_1007/role/${file}`,
  idle: 'idle',
  attack: 'attack',
  hit: 'hit',
  offsetX,
  attackActTime,
});

/**
 * The arena runs an attacker to 230 minus `offsetX`, mirrored for the right side. From the right,
 * boss_1 crosses over to x = -225, while boss_2 with its 450 stops at 220, still on its own half.
 */
const ROLES: Partial<Record<number, Omit<RoleInfo, 'id'>>> = {
  [FighterId.HERO]: role('monkey', 5, 0.5),
  [FighterId.RIVAL]: role('boss_0', 5, 0.5),
  1: role('boss_1', 5, 0.5),
  2: role('boss_2', 450, 1),
  3: role('boss_3', 5, 1),
  4: role('boss_4', 5, 0.85),
  5: role('boss_5', 5, 0.85),
  6: role('boss_6', 5, 0.85),
  7: role('boss_7', 5, 0.85),
  8: role('boss_8', 30, 1),
  9: role('boss_9', 30, 1),
};
const NOBODY = { path: '', idle: '', attack: '', hit: '', offsetX: 0, attackActTime: 0 };

/** With an empty path for an id that nobody has. */
export const getRolePath = (id: number): RoleInfo => ({ ...(ROLES[id] ?? NOBODY), id });

interface SkillInfo {
  /** Pictures. */
  icon: string;
  namePath: string;
  skillName: string;
  /** The attributes that it raises. */
  propertyIds: readonly Season1007PropertyEnum[];
}

const PICTURES = 'fish/Season/season_1007/image';

/**
 * One picture number picks both files: 2 gives `icon2` and `skillname_2`.
 */
const skill = (picture: number, skillName: string, ...propertyIds: Season1007PropertyEnum[]): SkillInfo => ({
  icon: `${PICTURES}/icon${picture}`,
  namePath: `${PICTURES}/skillname_${picture}`,
  skillName,
  propertyIds,
});

export const Season1007SkillConfig: ReadonlyMap<Season1007SkillEnum, SkillInfo> = new Map([
  [Season1007SkillEnum.RYBF, skill(1, '如意棒法')],
  [Season1007SkillEnum.WLXT, skill(2, '无漏仙体', Season1007PropertyEnum.DEFENCE)],
  [Season1007SkillEnum.TYJW, skill(3, '腾云驾雾', Season1007PropertyEnum.SPEED)],
]);

export const getSkillInfoByID = (id: Season1007SkillEnum): SkillInfo =>
  Season1007SkillConfig.get(id) ?? { icon: '', namePath: '', skillName: '', propertyIds: [] };
