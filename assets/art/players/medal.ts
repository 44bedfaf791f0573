/*
 * Draws the ranking medal for places 1 to 3, with the tone picked from `TONES` by rank.
 */
import { adjust, canvas, disc, lettering, path, type Picture, star, type ToneName, tones } from '@game/assets/art';

const TONES: ToneName[] = ['gold', 'silver', 'bronze'];

/** For the first three of a board, 64 square. */
export function medal(rank: number): Picture {
  // Rank 1 takes index 0, 'gold'. A rank outside 1 to 3 finds no tone, and reading
  // `tones[tone].edge` or `.top` below then throws.
  const tone = TONES[rank - 1];
  const ribbon = path([48, 30], 'M10 1H38L47 24 35 22 29 29 24 14 19 29 13 22 1 24Z', ['#ff7a7a', '#d22b30'], {
    stroke: tones.red.edge,
    strokeWidth: 1.5,
  });
  return canvas(
    64,
    adjust(ribbon, { at: [0, -16] }),
    star(54, [tones[tone].top, tones[tone].bottom], {
      points: 12,
      inner: 0.84,
      stroke: tones[tone].edge,
      strokeWidth: 1.5,
      at: [0, 5],
    }),
    disc(38, tone, { foot: 0, at: [0, 5] }),
    lettering(String(rank), 28, { edge: tones[tone].edge, at: [0, 6] }),
  );
}
