/*
 * Keys a red gift button and its white lettering under one folder.
 */
import { colors, emoji, lettering, sideButton, under } from '@game/assets/art';

export default under('fish/firstRecharge/actIconPre/res/other/', {
  icon_239: sideButton(emoji('wrapped-gift', 38), ' ', 'red'),
  wz_239: lettering('首充', 18, { fill: colors.white, edge: colors.night }),
});
