import { type Award, score } from '@game/common/data/props';
import { props } from '@game/common/props/seasonPlays';
import { range } from '@game/common/range';
import { brassMissiles, diamonds, silverMissiles } from '../../../families/goods';
import { type Fighter, fighter } from './army';

const LEVELS_PER_CHAPTER = 8;
/** By chapter, the heroes who lead its levels, the weaker ones first. */
const LEADERS = [range(6, 12), range(13, 18), range(19, 24), [26, 28, 29, 30, 27, 25], range(31, 37), range(38, 43)];
const SOLDIERS = range(44, 49);
/** An enemy of the first level, compared with a hero of his kind, and how enemies grow from level to level. */
const FIRST_SCALE = 0.3;
const GROWTH = 1.053;

export const LEVELS = LEADERS.length * LEVELS_PER_CHAPTER;

/** Levels count from 0 through all chapters. */
export function placeOf(level: number) {
  return { chapter: Math.floor(level / LEVELS_PER_CHAPTER) + 1, step: (level % LEVELS_PER_CHAPTER) + 1 };
}

/** The enemies of a level: two leaders of its chapter in the centre and on a wing, and soldiers beside them. */
export function enemiesOf(level: number): Fighter[] {
  const { chapter, step } = placeOf(level);
  const leaders = LEADERS[chapter - 1];
  const leader = (index: number) => leaders[index % leaders.length];
  const soldier = (index: number) => SOLDIERS[(level + index) % SOLDIERS.length];
  const scale = FIRST_SCALE * GROWTH ** level;
  return [leader(step - 1), leader(step), soldier(0), soldier(1), soldier(2)].map((id, index) =>
    fighter(id, level + 1, index + 1, scale),
  );
}

export function prizesOf(level: number): { passAward: Award[]; firstAward: Award[] } {
  const { chapter, step } = placeOf(level);
  const isLast = step === LEVELS_PER_CHAPTER;
  return {
    passAward: [
      score(1000 * (chapter + 1)),
      { id: props.SUMMONS.id, count: isLast ? 3 : 1 },
      ...(isLast ? [brassMissiles(1)] : []),
    ],
    firstAward: isLast ? [diamonds(20), silverMissiles(1)] : [diamonds(5)],
  };
}
