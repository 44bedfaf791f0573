/*
 * Draws the chests, day numbers and lettering used by the sign-in pages. Numbered pictures take
 * their index from COLOURS and DAYS, so the two arrays must stay in step: box1 is the blue chest
 * and logo1 names day 15.
 */
import { adjust, lettering, numbered, under } from '@game/assets/art';
import { chest } from '@game/assets/art/props/chest';
import { skinOf } from '@game/assets/fish/fish/drawings/pen';

const COLOURS = ['#4fbf6a', '#3f9bf0', '#f0503f'];
const DAYS = [7, 15, 25];

export default under('fish/sign/res/', {
  ...under(
    'box',
    numbered(0, 2, box => adjust(chest(skinOf(COLOURS[box]), box + 1), { scale: 1.15 })),
  ),
  ...under(
    'logo',
    numbered(0, 2, box => lettering(`${DAYS[box]}天宝箱`, 34, { tone: 'gold' })),
  ),
  ...under(
    'days',
    numbered(0, 2, box => lettering(`${DAYS[box]}`, 20, { fill: '#aab6ca' })),
  ),
  ...under(
    'daysLit',
    numbered(0, 2, box => lettering(`${DAYS[box]}`, 22)),
  ),
  emptyBox: adjust(chest(skinOf('#a8a8b0'), 0), { scale: 1.15 }),
  signed: lettering('签到成功', 64, { tone: 'gold', shadow: 3 }),
});
