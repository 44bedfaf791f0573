/*
 * Draws three gift chests with one function, varying the skin and a number from 1 to 3.
 */
import { under } from '@game/assets/art';
import { chest } from '@game/assets/art/props/chest';
import { skinOf } from '@game/assets/fish/fish/drawings/pen';

export default under('fish/activity/401/giftIcon/', {
  cjbx: chest(skinOf('#c9803f'), 1),
  zjbx: chest(skinOf('#3f9bf0'), 2),
  zzbx: chest(skinOf('#a45cf0'), 3),
});
