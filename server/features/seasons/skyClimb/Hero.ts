import type { Award } from '@game/common/data/props';
import { Season1007PropertyEnum as Property, Season1007SkillEnum as Skill, Training } from '@game/common/data/skyClimb';

/** What pills have made of a hero. These are a newcomer's values. */
export const newcomer = () => ({
  /** By `Training`, how often each attribute was raised. */
  raised: Object.fromEntries(Object.values(Training).map(training => [training, 0])) as Record<number, number>,
  /** The level of each skill. */
  skills: { [Skill.RYBF]: 1, [Skill.WLXT]: 1, [Skill.TYJW]: 1 } as Record<number, number>,
});
export type Hero = ReturnType<typeof newcomer>;

/** The attributes that each training raises, with their first values, and by how much it raises them each time. */
const TRAININGS: Record<number, { grows: Partial<Record<Property, number>>; by: number }> = {
  [Training.ATTACK]: { grows: { [Property.MIN_ATTACT]: 40, [Property.MAX_ATTACT]: 60 }, by: 6 },
  [Training.DEFENCE]: { grows: { [Property.DEFENCE]: 20 }, by: 4 },
  [Training.HP]: { grows: { [Property.HP]: 250 }, by: 25 },
  [Training.SPEED]: { grows: { [Property.SPEED]: 50 }, by: 5 },
};

export const gainOf = (training: number): number | undefined => TRAININGS[training]?.by;

export type Attributes = Record<Property, number>;

const attributesWith = (timesOf: (training: number) => number): Attributes =>
  Object.assign(
    {},
    ...Object.entries(TRAININGS).map(([training, { grows, by }]) =>
      Object.fromEntries(
        Object.entries(grows).map(([id, start]) => [id, Math.round(start + by * timesOf(Number(training)))]),
      ),
    ),
  );

export const attributesOf = ({ raised }: Hero): Attributes => attributesWith(training => raised[training]);

/** The attributes of an opponent who is as strong as a hero with every attribute raised so often. */
export const attributesAt = (level: number): Attributes => attributesWith(() => level);

/** The attributes as awards, in the order of their ids. */
export const asAwards = (attributes: Attributes): Award[] =>
  Object.entries(attributes).map(([id, count]) => ({ id: Number(id), count }));

export const TOP_SKILL_LEVEL = 10;

/** What each skill does at a level, as a share of the hero's attack, defence or speed. */
export const POWERS: Record<Skill, { at(level: number): number; cooldown: number; text: string }> = {
  [Skill.RYBF]: { at: level => 1.5 + 0.1 * level, cooldown: 3, text: '挥棒重击，造成#攻击力的伤害' },
  [Skill.WLXT]: { at: level => 0.3 + 0.05 * level, cooldown: 4, text: '金身护体，防御提升#，持续2回合' },
  [Skill.TYJW]: { at: level => 0.3 + 0.05 * level, cooldown: 4, text: '驾起筋斗云，速度提升#，连击更多，持续2回合' },
};

export const skillText = (skill: Skill, level: number): string => {
  const { at, cooldown, text } = POWERS[skill];
  return `${text.replace('#', `${Math.round(100 * at(level))}%`)}（每${cooldown}回合可用）`;
};

/** What the next training costs, in pills. */
export const trainingCost = ({ raised }: Hero): number =>
  10 + Math.floor(Object.values(raised).reduce((sum, times) => sum + times, 0) / 10);
export const skillCost = (level: number): number => 50 * level;
