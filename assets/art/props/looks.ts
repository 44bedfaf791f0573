/*
 * Holds the shapes that several prop icons share, and the missile drawing with its table of looks.
 * `card` and `shiny` return finished icons, but `missile` returns a bare picture, which the caller
 * turns and wraps itself.
 */
import { adjust, emoji, icon, layers, oneByOne, path, plate, rect, sparkle, tones, under } from '@game/assets/art';
import type { Art, Picture, ToneName } from '@game/assets/art';
import { PropId } from '@game/common/data/props';

/** Icons by prop id, 96 square. Each loads by itself, since the backpack shows them without their feature. */
export const propIcons = (icons: Art): Art => oneByOne(under('/fish/bag/icon/', icons));

export const shiny = (picture: Picture) => icon(layers(picture, sparkle(26, '#fff', { at: [26, 26] })));

export const card = (tone: ToneName, glyph: string, text: string) =>
  icon(
    adjust(layers(plate([84, 62], tone, { corner: 10 }), emoji(glyph, 42, { at: [0, 5], shadow: 1.5 })), {
      rotate: 10,
      at: [0, 4],
    }),
    text,
  );

/** The metal and the badge of each missile, by its prop. */
export const MISSILE_LOOKS: Readonly<Record<number, [tone: ToneName, glyph: string]>> = {
  [PropId.BRASS_MISSILE]: ['bronze', 'anchor'],
  [PropId.SILVER_MISSILE]: ['silver', 'star'],
  [PropId.GOLD_MISSILE]: ['gold', 'crown'],
  [PropId.PLATINUM_MISSILE]: ['blue', 'gem-stone'],
  [PropId.NUCLEAR_MISSILE]: ['navy', 'radioactive'],
  [PropId.ROSEFINCH_MISSILE]: ['red', 'fire'],
};

/** Upright, 60 by 96. */
export function missile(propId: number): Picture {
  // An id that is not in `MISSILE_LOOKS` throws here, as there is nothing to destructure.
  const [tone, glyph] = MISSILE_LOOKS[propId];
  const { rim, top, bottom, edge } = tones[tone];
  // Runs from side to side with its light at 0.3, left of the middle, and dark at both edges,
  // which makes the flat outline look round.
  const metal = { across: [bottom, `${rim} 0.3`, `${top} 0.5`, bottom] };
  // The fins, the body and the nose use one box, so their coordinates line up without any offsets.
  const size = [60, 96] as const;
  // The order matters: the body covers the roots of the fins, and the nose, the band and the badge
  // lie on the body.
  return layers(
    path(size, 'M19 62 5 78V93L30 83 55 93V78L41 62Z', [top, bottom], { stroke: edge }),
    path(size, 'M30 2C54 20 54 52 41 80H19C6 52 6 20 30 2Z', metal, { stroke: edge }),
    path(
      size,
      'M30 2Q42 11 46 26 30 32 14 26 18 11 30 2Z',
      { across: ['#c22', '#ff9a9a 0.35', '#b11'] },
      { stroke: edge },
    ),
    rect([28, 8], metal, { corner: 3, stroke: edge, at: [0, -31] }),
    emoji(glyph, 26, { at: [0, -2] }),
  );
}
