/*
 * Draws the pictures of the achievement screens: two icons and one ribbon for each worn title,
 * numbered from 1.
 */
import { adjust, canvas, emoji, icon, lettering, numbered, path, plate, star, under } from '@game/assets/art';
import { tones } from '@game/assets/theme/tokens';
import { WORN_TITLES } from '@game/common/data/titles';

/** By the title's id, from 1. */
const LOOKS = [
  ['tropical-fish', 'go'],
  ['bullseye', 'blue'],
  ['fishing-pole', 'teal'],
  ['water-wave', 'purple'],
  ['money-bag', 'red'],
  ['dragon-face', 'gold'],
] as const;

/** A ribbon with its emblem, and a star for each rank. */
function title(id: number) {
  // Ids start at 1 and arrays at 0, hence the subtraction. A title without an entry in `LOOKS`
  // would throw here, so both lists must grow together and keep the same order.
  const [name, [glyph, tone]] = [WORN_TITLES[id - 1], LOOKS[id - 1]];
  const { bottom, edge } = tones[tone];
  // Later layers cover earlier ones. The stars are 17 apart and centred on x 24: title 3 puts them
  // at 7, 24 and 41.
  return canvas(
    [220, 84],
    path([60, 36], 'M0 1H58L46 18L58 35H0Z', [bottom, edge], { at: [78, -8], stroke: '#ffe680' }),
    adjust(plate([168, 48], tone, { corner: 14 }), { at: [4, -2] }),
    lettering(name, 28, { tone: 'gold', at: [24, 0] }),
    ...Array.from({ length: id }, (_, i) =>
      star(17, ['#fff6c4', '#ffb400'], { stroke: '#8a4504', strokeWidth: 1, at: [24 + (i - (id - 1) / 2) * 17, 28] }),
    ),
    emoji(glyph, 66, { at: [-72, 2], shadow: 2 }),
  );
}

export default under('fish/achievement/res/', {
  zlname: icon('crossed-swords'),
  honour: icon('military-medal'),
  ...under('title/', numbered(1, WORN_TITLES.length, title)),
});
