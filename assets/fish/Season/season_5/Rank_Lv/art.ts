/*
 * Draws the five rank emblems of the season and the lettering of their names. GRADES drives both:
 * its order gives the number in the picture's key, and its length sets how many are made and which
 * grade wears the crown.
 */
import { alpha, lettering, mix, numbered, type Picture, toneFrom, under } from '@game/assets/art';
import {
  at,
  bothSides,
  crown,
  drawing,
  gem,
  glints,
  type Ink,
  line,
  solid,
  times,
} from '@game/assets/fish/fish/drawings/pen';

/** From bronze to king: the metal, and the stone in its middle. */
const GRADES = [
  { name: '青铜', metal: '#c8743a', stone: '#8ad05a' },
  { name: '白银', metal: '#b8c8dc', stone: '#5aa8ff' },
  { name: '黄金', metal: '#ffc22e', stone: '#ff5a4a' },
  { name: '钻石', metal: '#5ad0f5', stone: '#ffffff' },
  { name: '王者', metal: '#a45af5', stone: '#ffd21f' },
];

/** Every grade has one feather more on each side. */
const wing = (feathers: number, metal: string): Ink =>
  times(feathers, i =>
    at(
      [24, 8, 0.75 + i * 0.07, -8 - i * 20],
      solid('M0 0Q26-16 46-6Q30 10 0 8Z', [mix(metal, '#fff', 0.6), metal], mix(metal, '#1a0a30', 0.6)),
    ),
  );

/**
 * The grade counts from 1, so it is lowered by one to index GRADES. Grade 1 gets one feather a
 * side; grade 3 has three and the first glints; grade 5 adds the crown. A further entry in GRADES
 * moves the crown to the new last grade.
 */
function emblem(grade: number): Picture {
  const { metal, stone } = GRADES[grade - 1];
  const { top, bottom, edge } = toneFrom(metal);
  return drawing(
    [140, 120],
    at(
      [0, 7, 0.97],
      bothSides(wing(grade, metal)),
      solid(
        'M0-42Q20-34 36-36Q40 12 0 46Q-40 12-36-36Q-20-34 0-42Z',
        [mix(top, '#fff', 0.3), metal, bottom],
        edge,
        line('M0-32Q16-26 28-27Q30 8 0 34Q-30 8-28-27Q-16-26 0-32Z', alpha('#ffffff', 0.6), 3),
      ),
      gem(0, -2, 13, stone),
      grade === GRADES.length && at([0, -38], crown(0, 0, 0.8)),
      grade > 2 && glints([-22, -26, 8], [24, 14, 7]),
    ),
  );
}

const title = (grade: number): Picture => {
  const { name, metal } = GRADES[grade - 1];
  const { top, bottom, edge } = toneFrom(metal);
  return lettering(name, 36, { fill: ['#ffffff', top, bottom], edge, shadow: 2 });
};

/**
 * The inner prefix keeps the names apart from the emblems, which use the same numbers.
 */
export default under('/fish/Season/season_5/Rank_Lv/', {
  ...numbered(1, GRADES.length, emblem),
  ...under('lv', numbered(1, GRADES.length, title)),
});
