/*
 * Draws the drill in its normal and hot colours, its cradle, the aiming ring and the sign behind
 * the texts.
 */
import { ownSheet, plate, tones, under } from '@game/assets/art';
import { drillBit } from '@game/assets/fish/fish/drawings/figures/curios';
import { around, ball, chip, GILT, piece, STEEL } from '@game/assets/fish/fish/drawings/figures/strokes';
import { drawing, line, oval, shape } from '@game/assets/fish/fish/drawings/pen';

/**
 * Both drills come from one outline on the same 100 by 160 canvas, so the hot one covers the other
 * exactly when laid over it. The ring's four pointers face inwards, from radius 73 to 50.
 */
export default under(
  'fish/game/specialPlay/drillingBitFish/res/',
  ownSheet('drill', {
    drill: drawing([100, 160], drillBit()),
    hotDrill: drawing([100, 160], drillBit('#ff5a3c', '#ffe53a')),
    cradle: drawing(
      [150, 150],
      around(12, chip('M-11-56L-7-72H7L11-56Z', GILT)),
      piece(oval(0, 0, 60), '#3a6ab8', line(oval(0, 0, 38), '#8fe6ff', 5)),
      around(6, ball(0, -49, 4.5, STEEL)),
    ),
    ring: drawing(
      [150, 150],
      shape(oval(0, 0, 58), { radial: ['#5ad0ff00 0.5', '#5ad0ffaa'] }, '#e0faff', 5),
      around(4, chip('M-10-73H10L0-50Z', GILT)),
    ),
    sign: plate([100, 70], { ...tones.navy, rim: GILT }, { corner: 24, rim: 3 }),
  }),
);
