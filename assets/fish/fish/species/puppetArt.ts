import { adjust, type Art, canvas, emoji, ownSheet, type Picture, trimmed } from '@game/assets/art';
import { type Figure, whenCaught } from '../drawings/figures/strokes';
import { drawing, type Ink, posed } from '../drawings/pen';
import { pictureOf, PUPPET_GLOW_SIDE, PUPPET_SIDE } from './puppet';

const TOKEN_SIDE = 56;
/** Both are blurred anyway, so they are baked small. */
const SHADOW = { scale: 0.2, brightness: 0, blur: 1.4 };
const HIT_LIGHT = { scale: 0.3, saturate: 0, brightness: 1.7 };

const layer = (...inks: Ink[]) => drawing([PUPPET_SIDE, PUPPET_SIDE], ...inks);

/** The figure at rest, in one picture. */
export const portrait = ({ back, body, head, arm }: Figure): Picture => layer(back, body, head, arm);

/** The four layers by themselves, for a `LayeredFigure`. */
export const layersOf = (folder: string, figure: Figure): Art =>
  Object.fromEntries(Object.entries(figure).map(([part, ink]) => [`${folder}/${part}`, layer(ink)]));

/** The same for one that takes blows. */
export const hittableLayersOf = (folder: string, figure: Figure): Art => ({
  ...layersOf(folder, figure),
  [`${folder}/caught`]: trimmed(layer(whenCaught(figure.head))),
});

/** All that a `Puppet` of the kind shows, and `more`, on a sheet of their own. */
export function puppetArt(kind: number, draw: () => Figure, token: string, more: Art = {}): Art {
  const figure = draw();
  const glow = adjust(portrait(figure), { outline: '#ffffff', glow: '#ffffff' });
  return ownSheet(String(kind), {
    [pictureOf(kind, 'back')]: layer(figure.back),
    [pictureOf(kind, 'body')]: trimmed(layer(figure.body)),
    [pictureOf(kind, 'head')]: trimmed(layer(figure.head)),
    [pictureOf(kind, 'asleep')]: trimmed(layer(posed('blinking', draw).head)),
    [pictureOf(kind, 'caught')]: trimmed(layer(whenCaught(figure.head))),
    [pictureOf(kind, 'arm')]: trimmed(layer(figure.arm)),
    [pictureOf(kind, 'glow')]: canvas(PUPPET_GLOW_SIDE * HIT_LIGHT.scale, adjust(glow, HIT_LIGHT)),
    [pictureOf(kind, 'shadow')]: canvas(PUPPET_SIDE * SHADOW.scale, adjust(portrait(figure), SHADOW)),
    [pictureOf(kind, 'token')]: emoji(token, TOKEN_SIDE),
    ...more,
  });
}
