/*
 * Draws the small pictures around a cannon seat and registers them under one path prefix, so that
 * layouts can name them, as in fish/cannon/panel. Colours come mostly from the shared tones, and
 * the two helpers keep the step buttons and the glass plates alike.
 */
import {
  alpha,
  canvas,
  circle,
  disc,
  emblem,
  emoji,
  lettering,
  path,
  rect,
  sliced,
  tones,
  under,
} from '@game/assets/art';
import type { Picture, ToneName } from '@game/assets/art';

function stepButton(isPlus: boolean, tone: ToneName): Picture {
  // Both signs have the horizontal stroke; the plus adds the vertical one.
  const strokes = `M3 12H21${isPlus ? 'M12 3V21' : ''}`;
  // Drawn twice below: a dark stroke 9 wide, then a white one 5.5 wide over it, which leaves an
  // outline of 1.75 on either side. Swapping the two calls would hide the white.
  const sign = (stroke: string, strokeWidth: number) =>
    path(24, strokes, 'none', { stroke, strokeWidth, scale: 0.8, at: [0, 1] });
  return canvas(
    50,
    circle(46, [tones.gold.rim, tones.gold.top, tones.gold.bottom], {
      stroke: tones.gold.edge,
      strokeWidth: 1.5,
      shadow: 1.5,
    }),
    disc(36, tone, { foot: 2, rim: 1 }),
    sign(tones[tone].edge, 9),
    sign('#fff', 5.5),
  );
}

/**
 * The opacity applies to the fill alone; the rim keeps its full tones even on the fainter plate.
 */
const glass = (size: [number, number], opacity: number) =>
  rect(size, [alpha(tones.frame.bottom, opacity), alpha(tones.navy.edge, opacity)], {
    corner: 18,
    stroke: [tones.frame.rim, tones.navy.rim],
    strokeWidth: 2,
  });

/**
 * A step button's _0 picture is its resting state and _1 its pressed state. The panel's slice
 * border of 20 encloses its corner radius of 18, so stretching leaves the corners round. The ring
 * is a radial gradient that is clear up to 0.6, brightest at 0.92 and clear again at the rim.
 */
export default under('fish/cannon/', {
  add_0: stepButton(true, 'go'),
  add_1: stepButton(true, 'teal'),
  reduce_0: stepButton(false, 'go'),
  reduce_1: stepButton(false, 'teal'),
  panel: sliced(glass([60, 60], 0.85), 20),
  freeSeat: glass([184, 38], 0.55),
  purse: sliced(rect([40, 28], ['#020f28', '#082b5e'], { corner: 14 }), [14, 13, 14, 13]),
  expTrack: sliced(rect([12, 4], '#020f28', { corner: 2 }), [2, 1, 2, 1]),
  expFill: sliced(rect([12, 4], [tones.go.rim, tones.go.top], { corner: 2 }), [2, 1, 2, 1]),
  levelTag: canvas(
    [50, 22],
    rect([48, 20], [tones.purple.top, tones.purple.bottom], { corner: 10, stroke: tones.gold.top, strokeWidth: 1.5 }),
    lettering('Lv', 13, { fill: tones.gold.top, edge: tones.purple.edge, at: [-11, 0] }),
  ),
  skinsHint: canvas(
    [70, 27],
    rect([66, 23], [tones.purple.top, tones.purple.bottom], { corner: 11, stroke: tones.gold.top, strokeWidth: 1.5 }),
    path(12, 'M2 8L6 3L10 8', 'none', { stroke: tones.gold.top, strokeWidth: 2.5, at: [22, 0] }),
    lettering('换炮', 18, { fill: '#fff', edge: tones.purple.edge, at: [-8, 0] }),
  ),
  ring: circle(150, { radial: ['#fff0', '#ffe68000 0.6', '#ffe680cc 0.86', '#fff 0.92', '#ffe68000'] }),
  lantern: emoji('red-paper-lantern', 36, { glow: '#ffb040' }),
  ingot: path([34, 22], 'M1 6L9 9Q17 -4 25 9L33 6Q30 21 17 21Q4 21 1 6Z', [tones.gold.rim, tones.gold.bottom], {
    stroke: tones.gold.edge,
    strokeWidth: 1.5,
  }),
  dragon: emoji('dragon', 200, { glow: '#9fffe8' }),
  skins: emblem('cannon', 48),
  chat: emoji('speech-balloon', 48),
});
