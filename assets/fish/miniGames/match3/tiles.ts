import { canvas, emoji, glow, layers, type Picture, plate, rect, toneFrom } from '@game/assets/art';

export const TILE_SIZE = [74, 70] as const;

/** Each kind has a thing and a colour of its own, so that a line shows at a glance. */
export const tilesOf = (kinds: readonly (readonly [thing: string, colour: string])[]): Record<string, Picture> => ({
  ...Object.fromEntries(
    kinds.map(([thing, colour], kind) => [
      `tile${kind}`,
      canvas(
        TILE_SIZE,
        plate([72, 67], toneFrom(colour), { corner: 15 }),
        emoji(thing, 56, { at: [0, 2], shadow: 1.5 }),
      ),
    ]),
  ),
  chosen: layers(glow(120, '#ffe680'), rect([72, 68], '#ffffff44', { corner: 16, stroke: '#fffbd0', strokeWidth: 4 })),
});
