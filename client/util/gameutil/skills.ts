import { SKILL_IDS, SKILL_PROPS } from '@game/common/ids';
import { gameState } from './gameState';

const AIMED_MISSILES = [
  SKILL_IDS.SKILL_BRASSMISSILE,
  SKILL_IDS.SKILL_SILVERMISSILE,
  SKILL_IDS.SKILL_GOLDMISSILE,
  SKILL_IDS.SKILL_PLATINUMMISSILE,
];
const AREA_MISSILES = [SKILL_IDS.SKILL_NUCLEARMISSILE, SKILL_IDS.SKILL_ROSEFINCHMISSILE];
const MISSILES = [...AIMED_MISSILES, ...AREA_MISSILES];

export function getSkillPropId(skillId: number): number | undefined {
  return SKILL_PROPS.get(skillId);
}

/** 0 for a skill that is no missile. */
export function getMissilePropId(skillId: number): number {
  return MISSILES.includes(skillId) ? (getSkillPropId(skillId) ?? 0) : 0;
}

/** 0 for a prop that is no missile. */
export function getMissileSkillId(propId: number): number {
  return MISSILES.find(skillId => getSkillPropId(skillId) === propId) ?? 0;
}

/** A missile that strikes all its targets at once. The negated id of a catch serves too. */
export function getIsUnclearMissile(skillId: number): boolean {
  return AREA_MISSILES.includes(Math.abs(skillId));
}

/** A missile for which the player picks one fish. */
export function checkIsNormalMissile(skillId: number): boolean {
  return AIMED_MISSILES.includes(Math.abs(skillId));
}

/** How a cannon skin's skill hits. */
export function getCannonSkillList(skillId: number) {
  const skill = gameState.cannonSkillList?.items.find(({ id }) => parseInt(id, 10) === skillId);
  if (!skill) return { isOneTimes: 0, timeSpace: 1, skillDesc: '', duration: 0 };
  const { cannonSkillMultipleHit, cannonSkillHitTimeInterval, describe, duration } = skill;
  return { isOneTimes: cannonSkillMultipleHit, timeSpace: cannonSkillHitTimeInterval, skillDesc: describe, duration };
}
