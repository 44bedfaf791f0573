/*
 * Draws the bank's pictures: purse and piggy amid coins, and the refresh sign.
 */
import { emblem, emoji, glow, layers, type Picture, sparkle, under } from '@game/assets/art';

const coin = (x: number, y: number, side = 34) => emoji('coin', side, { at: [x, y] });
/**
 * The coins follow the holder and so lie in front of it; the piggy's own coin precedes the pig and
 * peeks out from behind.
 */
const amidCoins = (holder: Picture) =>
  layers(
    glow(130, '#fff3c0'),
    holder,
    coin(-52, -30),
    coin(50, -32),
    coin(68, -22, 28),
    sparkle(24, '#fff', { at: [48, 34] }),
  );

export default under('/fish/bank/res/', {
  purse: amidCoins(emoji('money-bag', 100, { shadow: 2 })),
  piggy: amidCoins(layers(coin(2, 38), emoji('pig', 108, { at: [0, 4], shadow: 2 }))),
  refresh: emblem('clockwise-rotation', 40, { fill: '#fff', edge: '#0b3a78' }),
});
