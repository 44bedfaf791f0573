/*
 * Draws the centre's row art for activity 311 and the three button faces that the discount page
 * looks up by path.
 */
import { emoji, lettering, under } from '@game/assets/art';
import { centreRow } from '../centre/rowArt';

export default {
  ...centreRow(311, 'shopping-bags', '特惠大接力'),
  ...under('/fish/activity/311/res/', {
    locked: emoji('locked', 44, { shadow: 2 }),
    buy: lettering('购买', 24, { fill: '#ffffff', edge: '#0e5a22' }),
    bought: lettering('已购买', 30, { tone: 'go', shadow: 2 }),
  }),
};
