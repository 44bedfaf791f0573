/*
 * Draws the band, its trim and three lettered ribbons for the award screens, and returns them
 * keyed by sprite path.
 */
import { adjust, emoji, eventBand, layers, lettering, path, rect, sparkle, tones, under } from '@game/assets/art';

const BAND = [700, 140] as const;
/** Gold that fades away towards both ends. */
const GOLDEN = { across: ['#ffe68000', '#ffe680 0.25', '#ffe680 0.75', '#ffe68000'] };
/**
 * Dark at both ends and fully clear from 0.3 to 0.7, so the middle of the band keeps its colour.
 */
const DUSK = { across: ['#04102eb0', '#04102e00 0.3', '#04102e00 0.7', '#04102eb0'] };

const { red } = tones;
const RIBBON = [560, 120] as const;
/**
 * The three pieces of a ribbon share one canvas and one outline, so their coordinates fit together
 * without offsets.
 */
const cloth = (data: string, fill: string[]) => path(RIBBON, data, fill, { stroke: red.edge, strokeWidth: 3 });

/**
 * The two tails come first, so the front cloth covers their inner ends; lettering and stars go on
 * top.
 */
const ribbon = (text: string) =>
  layers(
    cloth('M4 52 110 36V104L10 116 36 82Z', [red.bottom, '#b01f24']),
    cloth('M556 52 450 36V104L550 116 524 82Z', [red.bottom, '#b01f24']),
    cloth('M72 20Q280-12 488 20L480 98Q280 68 80 98Z', ['#ff7a6e', red.bottom]),
    path(RIBBON, 'M82 28Q280-3 478 28M88 88Q280 60 472 88', 'none', { stroke: '#ffe680', strokeWidth: 2.5 }),
    adjust(lettering(text, 62, { fill: ['#ffffff', '#ffe066'], edge: '#6e0d10' }), { at: [0, 18] }),
    emoji('glowing-star', 50, { at: [-168, 10], rotate: 12 }),
    emoji('glowing-star', 50, { at: [168, 10], rotate: -12 }),
    sparkle(34, '#fff', { at: [118, 46] }),
  );

/**
 * The two gold lines lie at 70 above and below the centre, on the edges of the 140 high band.
 */
export default under('/fish/award/res/', {
  // An open event puts the band of its own look in the place of this one.
  band: eventBand(tones.frame),
  trim: layers(rect(BAND, DUSK), ...[-1, 1].map(side => rect([BAND[0], 2], GOLDEN, { at: [0, (side * BAND[1]) / 2] }))),
  gained: ribbon('恭喜获得'),
  paid: ribbon('充值成功'),
  usable: ribbon('使用道具'),
});
