/*
 * Draws the pictures of the lamp scene and of its slot machine. Both prefabs ask for a portrait as
 * "boss" with the kind's number, so the keys of the table must cover the kinds on the reel.
 */
import { adjust, bubble, circle, emblem, fromTable, layers, path, type Picture, tones, under } from '@game/assets/art';
import { goldenToad, octopusKing, pirateCrab } from '@game/assets/fish/fish/drawings/bosses';
import { pirateShip } from '@game/assets/fish/fish/drawings/figures/curios';
import { drawing } from '@game/assets/fish/fish/drawings/pen';

const PORTRAIT = 210;
/**
 * The longer side becomes 210 and the proportions stay: the ship's 292 is scaled by 210 / 292,
 * about 0.72.
 */
const fitted = (picture: Picture) => adjust(picture, { scale: PORTRAIT / Math.max(...picture.size) });
/**
 * The tip lies on the left, at x 3, so from its place right of the window the pointer points
 * inwards.
 */
const pointer = (fill: string[]) =>
  path([60, 48], 'M3 24 57 3 46 24 57 45Z', fill, { stroke: tones.gold.ink, strokeWidth: 3 });

const { back, body, head, arm } = pirateShip();
const ship = drawing([292, 292], back, body, head, arm);

export default under('Neweff/shendeng/res/', {
  ...under('boss', fromTable({ 69: pirateCrab(), 70: octopusKing(), 71: ship, 73: goldenToad() }, fitted)),
  lamp: emblem('magic-lamp', 190, { tone: 'gold', shadow: true }),
  bubble: layers(circle(290, { radial: ['#5a34b8cc', '#7a5ce0aa 0.75', '#ddd0ffcc'] }), bubble(290)),
  pointer: pointer([tones.gold.top, tones.gold.bottom]),
  pointerRunning: pointer([tones.red.top, tones.red.bottom]),
});
