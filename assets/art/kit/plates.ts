import { colors, type Tone, type ToneName } from '../../theme/tokens';
import { adjust, clip, type Adjustments } from './adjust';
import { emoji } from './glyphs';
import { lettering } from './lettering';
import { alpha, type Paint, toneOf } from './paint';
import { canvas, layers, sliced, toSize, type Picture, type Size } from './Picture';
import { circle, rect } from './shapes';

export interface PlateOptions extends Adjustments {
  corner?: number;
  /** The height of the solid foot, which lies inside the size. */
  foot?: number;
  /** The width of the light line around it. */
  rim?: number;
  /** How strongly the upper half shines, from 0 to 1. */
  gloss?: number;
}

/** A rounded, glossy surface on a foot: the stuff of buttons, cards and frames. It stretches in nine slices. */
export function plate(size: number | Size, tone: ToneName | Tone = 'gold', options: PlateOptions = {}): Picture {
  const [width, height] = toSize(size);
  const { foot = 3, rim = 2, gloss = 0.22 } = options;
  const corner = Math.min(options.corner ?? 16, width / 2, (height - foot) / 2);
  const surface = toneOf(tone);
  const face: Size = [width, height - foot];
  const front = layers(
    rect(face, [surface.top, surface.bottom], { corner }),
    bevel(face, corner, rim),
    gloss > 0 && shine(face, corner, rim, gloss),
    rim > 0 && rect(face, 'none', { corner, stroke: surface.rim, strokeWidth: rim }),
  );
  const base = foot > 0 && rect(face, surface.edge, { corner, at: [0, -foot / 2] });
  const picture = adjust(canvas([width, height], base, adjust(front, { at: [0, foot / 2] })), options);
  const border = corner + (picture.size[0] - width) / 2;
  const [across, down] = picture.size.map(length => Math.floor(length / 2) - 1);
  const [side, top] = [Math.min(border, across), Math.min(border, down)];
  return sliced(picture, [side, top, side, Math.min(border + foot, down)]);
}

/** A plate of the scene's size with that scene in its face. The picture is 12 larger, for the shadow. */
export function framed(scene: Picture, tone: ToneName | Tone, corner = 24): Picture {
  const [width, height] = scene.size;
  const face = { corner, at: [0, 2.5] } as const;
  return canvas(
    [width + 12, height + 12],
    plate(scene.size, tone, { corner, rim: 3, foot: 5, gloss: 0, shadow: 3 }),
    clip(scene, rect([width - 6, height - 11], '#fff', { ...face, corner: corner - 3 })),
    rect([width, height - 5], 'none', { ...face, stroke: toneOf(tone).rim, strokeWidth: 3.5 }),
  );
}

/** A light line inside the top edge and a darker one inside the bottom edge. */
function bevel([width, height]: Size, corner: number, rim: number): Picture {
  const inner: Size = [width - 2 * rim, height - 2 * rim];
  const radius = Math.max(0, corner - rim);
  const band = (color: string, shift: number) =>
    rect([inner[0] + 24, inner[1] + 24], 'none', {
      corner: radius + 12,
      stroke: color,
      strokeWidth: 12,
      at: [0, shift],
    });
  const depth = Math.min(7, height / 11);
  return clip(layers(band('#ffffff80', -2), band('#00000026', depth)), rect(inner, '#fff', { corner: radius }));
}

function shine([width, height]: Size, corner: number, rim: number, gloss: number): Picture {
  const gap = rim + 2;
  const size: Size = [width - 2 * gap, height - 2 * gap];
  const light = [alpha('#fff', gloss), `${alpha('#fff', gloss * 0.5)} 0.46`, '#fff0 0.5'];
  return rect(size, light, { corner: corner - gap });
}

/** A round plate. */
export function disc(size: number, tone: ToneName | Tone = 'gold', options: PlateOptions = {}): Picture {
  const { size: grown, svg } = plate([size, size + (options.foot ?? 3)], tone, { ...options, corner: size });
  return { size: grown, svg };
}

/** Even on a tag it can be read on a phone. */
const captionSize = (text: string, [width, height]: Size) =>
  Math.min(Math.max(18, height * 0.48), (width - 16) / text.length);

/** A plate with its caption, for buttons and tags whose text is part of the picture. */
export function captioned(text: string, size: Size, tone: ToneName | Tone = 'go', options: PlateOptions = {}): Picture {
  const { ink, edge } = toneOf(tone);
  const letterSize = captionSize(text, size);
  const caption = lettering(text, letterSize, { fill: ink, edge: ink === '#ffffff' ? edge : 'none', at: [0, 3] });
  return adjust(canvas(size, plate(size, tone, { corner: options.corner, foot: options.foot }), caption), options);
}

/** What stands in a button's place while there is nothing to press: the words alone, on paper or over a picture. */
export const unplated = (text: string, size: Size, ground: 'paper' | 'picture' = 'paper'): Picture =>
  canvas(
    size,
    lettering(text, captionSize(text, size), {
      ...(ground === 'paper' ? { fill: colors.faded, edge: 'none' } : { edge: colors.night }),
      at: [0, 3],
    }),
  );

/** A glyph in a round, rimmed setting: skills, heads, medals. */
export function medallion(glyph: string | Picture, size = 96, tone: ToneName | Tone = 'blue', ring: ToneName = 'gold') {
  const [inside, metal] = [toneOf(tone), toneOf(ring)];
  return canvas(
    size,
    circle(size, [metal.rim, metal.top, metal.bottom], { stroke: metal.edge, strokeWidth: size / 60 }),
    circle(size * 0.86, { radial: [inside.top, `${inside.bottom} 0.85`, inside.edge] }),
    typeof glyph === 'string' ? emoji(glyph, size * 0.66, { shadow: size / 40 }) : glyph,
  );
}

/** A square icon: a glyph with its shadow, and a short text along its foot if one is given. */
export function icon(glyph: string | Picture, text = '', size = 96): Picture {
  const drawing = typeof glyph === 'string' ? emoji(glyph, size * 0.92) : glyph;
  const letterSize = Math.min(size * 0.27, (size * 0.94) / Math.max(1, text.length));
  return canvas(
    size,
    adjust(drawing, { shadow: size / 40, at: [0, size * 0.02] }),
    text !== '' && lettering(text, letterSize, { at: [0, letterSize * 0.72 - size / 2] }),
  );
}

const RING = toneOf('gold');
const RING_SIDE = 65;
const FACE_SIDE = 57;

/** The golden ring that the buttons of the room and the icons of all events share, around a face of that fill. */
export function ringed(side: number, face: Paint): Picture {
  const metal = { stroke: colors.night, strokeWidth: side * 0.023 };
  return layers(
    adjust(circle(side, [RING.rim, RING.top, RING.bottom], metal), { shadow: side * 0.03 }),
    circle((side * FACE_SIDE) / RING_SIDE, face, { stroke: RING.edge, strokeWidth: side * 0.023 }),
  );
}

/**
 * A button at the edge of a room. All have this one ring; `tone` colours its face, and the name stands inside it, on a
 * shaded foot. A blank name leaves the foot to a label.
 */
export function sideButton(glyph: Picture, name: string, tone: ToneName): Picture {
  const { top, bottom, edge } = toneOf(tone);
  const foot = rect([FACE_SIDE, 24], [alpha(edge, 0), `${alpha(edge, 0.85)} 0.45`, edge], { at: [0, -18] });
  const gloss = circle(FACE_SIDE, ['#ffffff66', '#ffffff00 0.4'], { at: [0, -1.5] });
  return canvas(
    76,
    ringed(RING_SIDE, [top, bottom]),
    clip(layers(gloss, adjust(glyph, { at: [0, name ? 7 : 0] }), name !== '' && foot), circle(FACE_SIDE - 1.5, '#fff')),
    name !== '' && lettering(name, 18, { fill: colors.white, edge: colors.night, at: [0, -19] }),
  );
}
