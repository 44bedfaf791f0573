import { canvas, emoji, glow, numbered, type Picture, sparkle, under } from '@game/assets/art';
import { BEAN_HEAPS } from '@game/common/data/chargeList';
import { range } from '@game/common/range';

const SIDE = 128;

/** A pyramid of coins that has a row more with each step. */
function beanHeap(step: number): Picture {
  const rows = step + 1;
  const coin = 150 / (rows * 0.5 + 2);
  const [across, up] = [Math.min(coin * 0.62, (SIDE - 8 - coin) / step), coin * 0.42];
  const coins = range(0, step).flatMap(row =>
    range(0, row).map(place =>
      emoji('coin', coin, { at: [(place - row / 2) * across, (step / 2 - row) * up - 6], outline: '#b9690c' }),
    ),
  );
  return canvas(
    SIDE,
    glow(SIDE, '#ffe680', { opacity: 0.3 + step * 0.1 }),
    ...coins,
    sparkle(20 + step * 3, '#fff', { at: [30, 30] }),
  );
}

export default under('/fish/mall/res/pay_score_', numbered(1, BEAN_HEAPS, beanHeap));
