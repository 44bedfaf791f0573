import type { Award } from '@game/common/data/props';
import { Season1007PropertyEnum as Property, Season1007SkillEnum as Skill, Side } from '@game/common/data/skyClimb';
import type { Draft, SeasonJsjctRound, SeasonJsjctStep } from '@game/common/proto';
import type { Dice } from '../../../core/Dice';
import { type Attributes, POWERS } from './Hero';

export interface Duellist {
  attributes: Attributes;
  /** The level of each skill that the fighter has. */
  skills: Partial<Record<number, number>>;
}

type Step = Draft<SeasonJsjctStep>;

/** A hero who has not won by the end of the last round has lost. */
const MOST_ROUNDS = 20;
const LUCK = { chance: 0.15, factor: 1.6 };
const BUFF_ROUNDS = 2;
const RAISES = { [Skill.WLXT]: Property.DEFENCE, [Skill.TYJW]: Property.SPEED } as const;
const BUFFS = [Skill.WLXT, Skill.TYJW] as const;
/** The round in which each skill is first ready, so that they come one after the other. */
const FIRST_READY = { [Skill.RYBF]: 1, [Skill.WLXT]: 0, [Skill.TYJW]: 2 };

class Fighter {
  left: number;
  private readonly waits: Record<number, number> = { ...FIRST_READY };
  /** For each raised attribute's skill, the round in which it ends and what it adds. */
  private readonly buffs = new Map<Skill, { end: number; count: number }>();

  constructor(
    private readonly it: Duellist,
    private readonly pos: Side,
  ) {
    this.left = it.attributes[Property.HP];
  }

  get coolDowns(): Award[] {
    return Object.keys(this.it.skills).map(id => ({ id: Number(id), count: this.waits[Number(id)] }));
  }

  attribute(property: Property): number {
    const skill = BUFFS.find(buff => RAISES[buff] === property);
    return this.it.attributes[property] + ((skill && this.buffs.get(skill)?.count) ?? 0);
  }

  *act(round: number, enemy: Fighter, dice: Dice): Generator<Step> {
    yield* this.shedBuffs(round);
    yield* this.raiseBuffs(round);
    const power = this.use(Skill.RYBF);
    yield power ? this.hit(enemy, dice, power, { skillId: Skill.RYBF }) : this.hit(enemy, dice);
    if (enemy.left > 0 && dice.chance(this.followUpChance(enemy))) yield this.hit(enemy, dice, 0.7, { flow: true });
  }

  endRound(): void {
    for (const id of Object.keys(this.waits)) this.waits[Number(id)] = Math.max(0, this.waits[Number(id)] - 1);
  }

  private *shedBuffs(round: number): Generator<Step> {
    for (const [skill, { end }] of this.buffs) {
      if (end > round) continue;
      this.buffs.delete(skill);
      yield { attackPos: this.pos, targetPos: this.pos, skillId: -skill };
    }
  }

  private *raiseBuffs(round: number): Generator<Step> {
    for (const skill of BUFFS) {
      const power = this.use(skill);
      if (!power) continue;
      const id = RAISES[skill];
      const count = Math.round(this.it.attributes[id] * power);
      this.buffs.set(skill, { end: round + BUFF_ROUNDS, count });
      yield { attackPos: this.pos, targetPos: this.pos, skillId: skill, effect: [{ id, count }] };
    }
  }

  /** Uses a skill. Returns its power, or 0 if the fighter hasn't got it or it isn't ready. */
  private use(skill: Skill): number {
    const level = this.it.skills[skill];
    if (!level || this.waits[skill] > 0) return 0;
    this.waits[skill] = POWERS[skill].cooldown;
    return POWERS[skill].at(level);
  }

  /** The chance of a second strike, which is higher for the faster side. */
  private followUpChance(enemy: Fighter): number {
    const lead = this.attribute(Property.SPEED) / enemy.attribute(Property.SPEED) - 1;
    return Math.min(0.6, Math.max(0.05, 0.1 + lead));
  }

  private hit(enemy: Fighter, dice: Dice, factor = 1, how: Step = {}): Step {
    const attack = dice.between(this.attribute(Property.MIN_ATTACT), this.attribute(Property.MAX_ATTACT));
    const crit = !how.flow && dice.chance(LUCK.chance);
    const share = attack / (attack + enemy.attribute(Property.DEFENCE));
    const damage = Math.max(1, Math.round(attack * share * factor * (crit ? LUCK.factor : 1)));
    enemy.left = Math.max(0, enemy.left - damage);
    return { attackPos: this.pos, targetPos: enemy.pos, skillId: 0, damage, crit, ...how };
  }
}

/** Both sides act in every round, the faster one first, until one of them falls. */
export function duel(dice: Dice, hero: Duellist, opponent: Duellist) {
  const [own, other] = [new Fighter(hero, Side.LEFT), new Fighter(opponent, Side.RIGHT)];
  const skillInterval = own.coolDowns;
  const rounds: Draft<SeasonJsjctRound>[] = [];
  while (own.left > 0 && other.left > 0 && rounds.length < MOST_ROUNDS) {
    const round = rounds.length + 1;
    const skillCool = own.coolDowns;
    const ownFirst = own.attribute(Property.SPEED) >= other.attribute(Property.SPEED);
    const [first, second] = ownFirst ? [own, other] : [other, own];
    const roundInfo = [...first.act(round, second, dice)];
    if (second.left > 0) roundInfo.push(...second.act(round, first, dice));
    rounds.push({ round, roundInfo, skillCool });
    own.endRound();
    other.endRound();
  }
  return { rounds, skillInterval, win: other.left === 0 };
}
