/*
 * Draws four pictures from emoji, two of them with coins scattered round a money bag.
 */
import { emoji, layers, under } from '@game/assets/art';

/**
 * Returns an array, so callers spread it into `layers`, after the bag so that the coins lie on
 * top.
 */
const coins = (...places: [x: number, y: number][]) => places.map(at => emoji('coin', 46, { at, shadow: 2 }));

export default under('/fish/gifts/relief/', {
  buoy: emoji('ring-buoy', 96, { shadow: 3 }),
  purse: emoji('purse', 88, { shadow: 3 }),
  gold: layers(emoji('money-bag', 120, { shadow: 3 }), ...coins([-52, -40], [50, -42])),
  vipGold: layers(
    emoji('money-bag', 110, { at: [0, -8], shadow: 3 }),
    emoji('crown', 64, { at: [0, 46], shadow: 2 }),
    ...coins([-72, -42], [72, -42], [-46, -46], [46, -46], [-60, -14], [60, -14]),
  ),
});
