/*
 * Turns the drawings of the whacking game into named sprites. The small ones share one sheet, and
 * the large beach is kept apart from it.
 */
import { adjust, type Art, lettering, oneByOne, ownSheet, plate, star, toneFrom, under } from '@game/assets/art';
import { whenCaught } from '@game/assets/fish/fish/drawings/figures/strokes';
import { drawing } from '@game/assets/fish/fish/drawings/pen';
import { ANIMAL_IDS } from '@game/common/data/whackAMole';
import { ANIMALS, beach, hammer, pit, rim } from './drawings';

const animals: Art = Object.fromEntries(
  ANIMALS.flatMap((ink, kind) => {
    // The place in ANIMALS decides the id, so the first drawing gets ANIMAL_IDS.first, and
    // reordering the list would swap the animals.
    const [id, alive] = [ANIMAL_IDS.first + kind, drawing([190, 212], ink)];
    // The dead picture reuses the size of the living one, so that it covers it exactly when laid
    // on top.
    return [
      [`alive_${id}`, alive],
      [`dead_${id}`, drawing(alive.size, whenCaught(ink))],
      [`icon_${id}`, adjust(alive, { scale: 0.29 })],
    ];
  }),
);

export default under('fish/activity/224/ress/', {
  ...oneByOne({ beach }),
  ...ownSheet('whackAMole', {
    ...animals,
    hammer,
    pit,
    rim,
    title: lettering('敲敲乐', 68, {
      fill: ['#ffffff', '#ffe680 0.4', '#ff7a2a'],
      edge: '#7a2a08',
      outline: '#fff',
      shadow: 3,
    }),
    sign: plate([90, 90], { ...toneFrom('#b87434'), rim: '#f0c080' }, { corner: 20, rim: 3, gloss: 0.06 }),
    star: star(30, ['#fff8c0', '#ffc21a'], { stroke: '#a85a08', strokeWidth: 2 }),
  }),
});
