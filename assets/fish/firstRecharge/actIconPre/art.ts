import { colors, emoji, lettering, medallion, under } from '@game/assets/art';

export default under('fish/firstRecharge/actIconPre/res/other/', {
  icon_239: medallion(emoji('wrapped-gift', 40, { outline: colors.night }), 64, 'red'),
  wz_239: lettering('首充', 18, { fill: colors.white, edge: colors.night }),
});
