/*
 * Draws the pictures of the card play: the shrine behind it, the portrait and title, and a sheet
 * with the cards, the angry face and the smoke. The views look these up by folder and key, without
 * the sheet's name, so a renamed key must be changed there too. Positions here count y downwards,
 * while the views count it upwards.
 */
import { adjust, canvas, lettering, oneByOne, ownSheet, plate, type Tone, tones, under } from '@game/assets/art';
import { landGod } from '@game/assets/fish/fish/drawings/figures/champions';
import {
  around,
  chip,
  fluffy,
  gilded,
  GILT,
  JADE,
  piece,
  RED,
  SNOW,
  written,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import { at, bothSides, drawing, gem, line, oval, shape, times } from '@game/assets/fish/fish/drawings/pen';
import { PUPPET_SIDE } from '@game/assets/fish/fish/species/puppet';
import { portrait } from '@game/assets/fish/fish/species/puppetArt';

const LACQUER: Tone = { top: '#e8483c', bottom: '#9a1420', edge: '#4a0610', rim: '#ffd86a', ink: '#ffffff' };
const ROOF = 'M-400-300H400Q440-246 520-262Q506-214 450-212H-450Q-506-214-520-262Q-440-246-400-300Z';

const lantern = (x: number) =>
  at(
    [x, -160],
    line('M0-54V62', GILT, 3),
    piece(oval(0, 0, 30, 27), RED, line(oval(0, 0, 14, 27), '#ffd86a88', 2)),
    gilded('M-14-32H14V-24H-14ZM-14 24H14V32H-14Z'),
    chip('M-5 44H5L8 70H-8Z', RED),
  );

/**
 * Painted from back to front: wall, halo, green panel, pillars with lanterns, ledge, roof. The
 * views rely on its places: the panel runs from -122 to 440 and from -168 to 194, so its middle is
 * (159, 13), which is where the view lays the cards. The halo lies behind the god, and the ledge
 * from 206 to 300 carries the gauges.
 */
const shrine = drawing(
  [1060, 620],
  shape('M-470-230H470V280H-470Z', ['#5a0c14', '#a8281c 0.5', '#d8602c'], '#4a0610', 4),
  at(
    [-300, 0],
    shape(oval(0, 0, 165), { radial: ['#ffe680cc', '#ffd23c00'] }),
    around(16, shape('M0 0L-12-160H12Z', '#ffe68022')),
  ),
  shape('M-122-168H440V194H-122Z', ['#0c6a54', '#08463c'], GILT, 6),
  line('M-110-156H428V182H-110Z', '#ffe68055', 2),
  bothSides(piece('M448-220H484V280H448Z', RED), gilded('M442 176H490V196H442Z'), lantern(492)),
  piece('M-494 206H494L508 300H-508Z', '#7a3c14', line('M-500 212H500', GILT, 9)),
  piece(
    ROOF,
    JADE,
    times(31, i => line(`M${(i - 15) * 26}-300L${(i - 15) * 33}-212`, '#0a5a4466', 4)),
    line('M-520-256Q-500-214-450-216H450Q500-214 520-256', GILT, 10),
  ),
  gilded('M-410-306H410V-292H-410Z'),
);

/**
 * The canvas is 6 larger than the plate both ways, which leaves a margin of 3 on each side.
 */
const card = (tone: Tone, ...marks: string[]) =>
  canvas(
    [124, 166],
    plate([118, 160], tone, { corner: 14, rim: 5, foot: 4, gloss: 0.1 }),
    drawing([118, 160], ...marks),
  );

const gold = (text: string, size: number) => lettering(text, size, { tone: 'gold', shadow: 3 });

/**
 * The ingot on the card's face stays above the middle because the multiple is written below it.
 * The scowl is drawn on the puppet's full square, so it fits over the head without an offset.
 */
export default under('fish/game/specialPlay/landGod/res/', {
  ...oneByOne({ shrine, portrait: adjust(portrait(landGod()), { scale: 0.7 }), title: gold('土地公送财', 58) }),
  ...ownSheet('landGodTable', {
    cardBack: card(
      LACQUER,
      line('M-44-64H44V60H-44Z', '#ffd86a88', 2),
      at([0, -2, 1, 45], gilded('M-31-31H31V31H-31Z')),
      written('福', 0, -3, 42, '#b01420'),
      gem(0, -62, 6, JADE) + gem(0, 58, 6, JADE),
    ),
    cardFace: card(
      { ...tones.paper, rim: GILT, edge: '#8a4504' },
      at([0, -26], around(12, shape('M0 0L-6-46H6Z', '#ffd23c55'))),
      at([0, -22], gilded(oval(0, -10, 17)), gilded('M-40-18Q-20 2 0 0Q20 2 40-18Q36 24 0 24Q-36 24-40-18Z')),
    ),
    cardBlank: card(tones.grey, at([0, -22], piece(fluffy(8, 32, 24), '#8a92a8'), written('空', 0, 0, 34, SNOW))),
    scowl: drawing(
      [PUPPET_SIDE, PUPPET_SIDE],
      landGod({ eyes: 'fierce', mouth: 'stern', skin: '#ffb49a', brows: '#8a8aa8' }).head,
    ),
    smoke: drawing([150, 130], piece(fluffy(9, 56, 46), '#fff3e0')),
  }),
});
