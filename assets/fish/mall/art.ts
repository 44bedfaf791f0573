import { canvas, emoji, glow, lettering, numbered, ownSheet, type Picture, sparkle, under } from '@game/assets/art';
import { BEAN_HEAPS } from '@game/common/data/chargeList';
import { range } from '@game/common/range';

const SIDE = 128;

/** A pyramid of coins that has a row more with each step. */
function beanHeap(step: number): Picture {
  const rows = step + 1;
  const coin = 150 / (rows * 0.5 + 2);
  const [across, up] = [Math.min(coin * 0.62, (SIDE - 8 - coin) / step), coin * 0.42];
  const coins = range(0, step).flatMap(row =>
    range(0, row).map(place => emoji('coin', coin, { at: [(place - row / 2) * across, (step / 2 - row) * up - 6] })),
  );
  return canvas(
    SIDE,
    glow(SIDE, '#ffe680', { opacity: 0.3 + step * 0.1 }),
    ...coins,
    sparkle(20 + step * 3, '#fff', { at: [30, 30] }),
  );
}

/** A fan of coupons that spreads with each step. From the fourth on, a second one stands behind it. */
function couponHeap(step: number): Picture {
  const fan = (count: number, side: number, y: number) =>
    range(1, count).map(place => {
      const offset = place - (count + 1) / 2;
      const at = [offset * Math.min(20, 56 / count), y - Math.abs(offset) * 3] as const;
      return emoji('admission-tickets', side, { at, rotate: count > 1 ? 70 - offset * 20 : 14, outline: '#fff3c0' });
    });
  return canvas(
    SIDE,
    glow(SIDE, '#ffe680', { opacity: 0.3 + step * 0.1 }),
    ...(step > 3 ? [...fan(step, 66, 16), ...fan(step - 2, 66, -20)] : fan(step, 84, 0)),
    sparkle(20 + step * 3, '#fff', { at: [38, 36] }),
  );
}

export default under('/fish/mall/res/', {
  ...under('pay_xingyundou_', numbered(1, BEAN_HEAPS, beanHeap)),
  ...under('pay_quan_', numbered(1, BEAN_HEAPS, couponHeap)),
  // The hall fetches these ahead, with the view, and the heaps come when their page is chosen.
  ...ownSheet('view', {
    gift: emoji('wrapped-gift', 56),
    crown: emoji('crown', 52, { shadow: 2 }),
    yuan: lettering('¥', 30, { fill: '#7a3b00', edge: '#fff3c0' }),
  }),
  finger: emoji('backhand-index-pointing-left', 72, { shadow: 3 }),
  luckyBag: emoji('red-envelope', 40),
});
