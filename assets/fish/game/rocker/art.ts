/*
 * Draws the two parts of a rocker: a long half-transparent bar with an arrow at each end, and a
 * round golden knob with a crosshair.
 */
import { canvas, circle, colors, disc, emblem, path, rect, tones, under } from '@game/assets/art';

/**
 * The path data sets the direction; x only places the arrow, so the two ends need mirrored paths.
 */
const arrow = (x: number, data: string) => path([12, 16], data, colors.foam, { at: [x, 0] });

export default under('fish/game/rocker/', {
  bar: canvas(
    [166, 40],
    rect([162, 34], colors.night, { corner: 17, opacity: 0.5 }),
    rect([162, 34], 'none', { corner: 17, stroke: colors.rim, strokeWidth: 1.5 }),
    arrow(-64, 'M11 1L1 8L11 15Z'),
    arrow(64, 'M1 1L11 8L1 15Z'),
  ),
  knob: canvas(
    72,
    disc(56, 'gold', { shadow: 2 }),
    circle(38, [tones.orange.top, tones.orange.bottom], { at: [0, 1.5], stroke: tones.gold.edge, strokeWidth: 1 }),
    emblem('crosshair', 30, { fill: colors.white, edge: tones.orange.edge, at: [0, 1.5] }),
  ),
});
