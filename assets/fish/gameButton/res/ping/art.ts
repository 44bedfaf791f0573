/*
 * Draws the ping display's pictures as vectors: two signal signs made of strokes, and one battery
 * at three charges whose bar changes in length and tone.
 */
import { canvas, colors, layers, path, rect, tones, type ToneName, under } from '@game/assets/art';

/** White strokes on a dark edge, to read on any sea. */
const sign = (data: string) =>
  layers(
    path(28, data, 'none', { stroke: colors.night, strokeWidth: 6 }),
    path(28, data, 'none', { stroke: colors.white, strokeWidth: 3 }),
  );

/**
 * The charge is a fraction from 0 to 1.
 */
function battery(charge: number, tone: ToneName) {
  // The bar is centred at half its width minus 13, which pins its left end at -13. A charge of 0.6
  // gives a width of 13.2 and a centre of -6.4.
  const width = 22 * charge;
  // The white nub comes first so that the dark body covers its inner end.
  return canvas(
    [36, 20],
    rect([6, 9], colors.white, { corner: 2, stroke: colors.night, strokeWidth: 1, at: [15, 0] }),
    rect([32, 20], colors.night, { corner: 6, at: [-2, 0] }),
    rect([29, 17], 'none', { corner: 4.5, stroke: colors.white, at: [-2, 0] }),
    rect([width, 10], [tones[tone].top, tones[tone].bottom], { corner: 2, at: [width / 2 - 13, 0] }),
  );
}

export default under('fish/gameButton/res/ping/res/', {
  game_signal_wifi: sign('M3.5 10.5Q14 1 24.5 10.5M8 16Q14 10.5 20 16M13.5 22H14.5'),
  game_signal_xh: sign('M5 23V20M11 23V16M17 23V11M23 23V5'),
  mandian: battery(1, 'go'),
  yiban: battery(0.6, 'gold'),
  meidian: battery(0.25, 'red'),
});
