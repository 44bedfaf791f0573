/*
 * Supplies the missile pictures in two sizes, the two title letterings and the round button. Both
 * sets of portraits come from one table, so a missile added there appears in both.
 */
import { adjust, canvas, circle, disc, fromTable, lettering, oneByOne, tones, under } from '@game/assets/art';
import { missile, MISSILE_LOOKS } from '@game/assets/art/props/looks';
import { SKILL_PROPS } from '@game/common/ids';

/**
 * Only skills whose prop has a missile look are kept, because `missile` is later called with each
 * id in this table.
 */
const MISSILES = Object.fromEntries([...SKILL_PROPS].filter(([, propId]) => propId in MISSILE_LOOKS));
const FIERY = { fill: ['#ffffff', '#fff3a6 0.3', '#ffc928 0.6', '#f7861c'], edge: '#8a1c08', shadow: 4 };

/**
 * The table's keys complete the file names after `prefix`, while its values choose the missile to
 * draw.
 */
const portraits = (prefix: string, scale: number) =>
  oneByOne(
    under(
      prefix,
      fromTable(MISSILES, id => adjust(missile(id), { rotate: -35, scale, outline: '#ffffff' })),
    ),
  );

export default {
  ...portraits('UI1/bullet_reward/img/daodan/daodan_', 2.3),
  ...portraits('fish/game/specialPlay/continueMissile/res/dantou/daodan_', 1.05),
  ...under('fish/game/skill/res/', {
    strike: lettering('一击命中', 72, FIERY),
    chain: lettering('连环轰炸', 72, FIERY),
    button: canvas(
      150,
      disc(140, 'gold', { shadow: 3 }),
      circle(118, { radial: [tones.red.top, tones.red.bottom, tones.red.edge] }, { at: [0, 1.5] }),
    ),
  }),
};
