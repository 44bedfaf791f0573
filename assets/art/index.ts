/** The recipe kit: small functions that give pictures. `docs/art.md` is its guide. */
export { BACKDROP_SIZE, colors, tones, type Tone, type ToneName } from '../theme/tokens';
export { adjust, clip, type Adjustments } from './kit/adjust';
export { emblem, emoji, type InkOptions } from './kit/glyphs';
export { lettering } from './kit/lettering';
export { alpha, mix, paint, toneFrom, type Paint } from './kit/paint';
export { canvas, fromTable, layers, numbered, oneByOne, ownSheet, sliced, svg, trimmed, under } from './kit/Picture';
export type { Art, Insets, Layer, Picture, Point, Size } from './kit/Picture';
export { captioned, disc, framed, icon, medallion, plate, type PlateOptions, sideButton, unplated } from './kit/plates';
export { beam, bubble, circle, glow, lightNet, path, rays, rect, sparkle, star, type ShapeOptions } from './kit/shapes';
export { seascape, sunken, type Mood, type Ruin, type Stone } from './kit/seascape';
export { eventBand, eventIcon, eventLook, type EventLook, type IconLook, sideIcon } from './kit/eventLook';
