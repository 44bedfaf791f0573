import {
  adjust,
  alpha,
  type Art,
  bubble,
  canvas,
  clip,
  emoji,
  eventBand,
  glow,
  layers,
  lettering,
  ownSheet,
  path,
} from '@game/assets/art';
import { type Picture, type Point, rays, rect, sideIcon, sparkle, toneFrom, under } from '@game/assets/art';
import { FIGURES } from '@game/assets/fish/fish/drawings/figures';
import type { Figure } from '@game/assets/fish/fish/drawings/figures/strokes';
import { at, drawing, sized } from '@game/assets/fish/fish/drawings/pen';
import { portrait } from '@game/assets/fish/fish/species/puppetArt';
import { hostLayers } from '../kit/stageLook';
import { PAGE_SIZE } from './measures';
import { centreRow } from './rowArt';
import { sceneIn, type SceneName } from './scenery';

/** An event's name and colour, its thing, and its hero: a creature's drawing, or the kind of one of the room's figures. */
export type Face = readonly [title: string, color: string, hero: (() => Picture) | number, thing: string, ...string[]];
/** The face of a page, over which more things lie about. */
export type Look = [...Face, litter: string];
/** A poster also plays somewhere. */
export type Poster = readonly [scene: SceneName, ...Look];

type Litter = readonly (readonly [x: number, y: number, size: number, rotate: number])[];

const POSTER_LITTER: Litter = [
  [104, 196, 40, 20],
  [318, 186, 54, -16],
];
const BOARD_LITTER: Litter = [
  [36, 208, 38, 20],
  [338, 212, 32, -16],
];

/** One of the room's figures, standing still. */
export const figure = (kind: number, size: number): Picture => sized(portrait(FIGURES[kind][0]()), size);

const lettersIn = (color: string) => ({ fill: ['#ffffff', '#fff3c0 0.45', '#ffc93c'], edge: toneFrom(color).edge });

export const titleLetters = (title: string, color: string, size: number, rotate = 0): Picture =>
  lettering(title, size, { ...lettersIn(color), shadow: 4, rotate });

/** What is over and done with. */
export const stamp = (text: string, color: string, ground = 'none'): Picture =>
  adjust(
    layers(
      rect([108, 42], ground, { corner: 10, stroke: color, strokeWidth: 3 }),
      lettering(text, 26, { fill: color, edge: 'none' }),
    ),
    { rotate: 8 },
  );

/** A page's ground, with its corners cut and a light rim. */
function framed(scenery: Picture, rim: string): Picture {
  const frame = { corner: 22 };
  return canvas(
    PAGE_SIZE,
    clip(scenery, rect(PAGE_SIZE, '#fff', frame)),
    rect(PAGE_SIZE, 'none', { ...frame, stroke: rim, strokeWidth: 3 }),
  );
}

/** A stretch of sea in the activity's colour, with its things drifting about. */
function ground(
  [, color, , , litter]: Look,
  spotlight: Point,
  places: Litter,
  behind: Picture[],
  ...more: Picture[]
): Picture {
  const { top, bottom, edge, rim } = toneFrom(color);
  const scenery = canvas(
    PAGE_SIZE,
    rect(PAGE_SIZE, [top, `${bottom} 0.7`, edge]),
    rays(1000, '#ffffff', { at: spotlight, opacity: 0.3, count: 16 }),
    glow(440, '#ffffff', { at: spotlight, opacity: 0.6 }),
    ...behind,
    path(PAGE_SIZE, 'M0 392Q130 350 290 392T724 366V484H0Z', [alpha(edge, 0.3), alpha(edge, 0.6)]),
    path(PAGE_SIZE, 'M0 426Q200 446 400 418T724 424V484H0Z', [alpha(edge, 0.7), edge]),
    ...places.map(([x, y, size, rotate]) => emoji(litter, size, { at: [x, y], rotate, shadow: 2 })),
    ...more,
  );
  return framed(scenery, rim);
}

const heroOf = ([, , hero]: Face, length: number): Picture =>
  typeof hero === 'number' ? figure(hero, length * 1.15) : sized(hero(), length, { flip: true, rotate: -12 });

/** The small icon of an event that has no more of a face than this: its hero, who shows its thing. */
export function heroIcon(type: number | string, look: Face): Art {
  const [title, color, , thing] = look;
  return sideIcon(type, {
    title,
    letters: lettersIn(color),
    frame: toneFrom(color),
    figure: canvas(
      [220, 230],
      adjust(heroOf(look, 200), { at: [0, 14] }),
      emoji(thing, 124, { at: [46, -26], rotate: 8, outline: '#ffffff' }),
    ),
  });
}

/** A page's pictures, with its button in the list. Awards over it are shown on the band, with the "figure". */
const pageArt = (type: number | string, title: string, color: string, thing: string, pictures: Art): Art => ({
  ...centreRow(type, thing, title),
  ...ownSheet(`${type}`, under(`/fish/activity/${type}/poster/`, { band: eventBand(toneFrom(color)), ...pictures })),
});

/** A page with its title above a column at the left, and a large hero at the right. With its button in the list. */
export function posterArt(type: number | string, [scene, ...look]: Poster): Art {
  const [title, color, , thing] = look;
  return pageArt(type, title, color, thing, {
    ground: ground(
      look,
      [205, 10],
      POSTER_LITTER,
      [drawing(PAGE_SIZE, at([0, 158], sceneIn(scene, color)))],
      adjust(bubble(26), { at: [-330, 206] }),
      adjust(bubble(14), { at: [-308, 224] }),
      sparkle(36, '#fff', { at: [236, 200] }),
      sparkle(24, '#fff', { at: [84, -150] }),
      adjust(titleLetters(title, color, 76, 3), { at: [-135, 168] }),
    ),
    figure: canvas(
      340,
      adjust(heroOf(look, 264), { outline: '#ffffff', shadow: 5, at: [0, 22] }),
      emoji(thing, 116, { outline: '#ffffff', shadow: 4, at: [-20, -100], rotate: 8 }),
    ),
  });
}

interface LivingPoster {
  title: string;
  color: string;
  /** The glyph on its button in the list. */
  thing: string;
  host: () => Figure;
  scene: Picture;
}

/** A poster on a scene of its own, in which its figure lives. With its button in the list. */
export function livingPosterArt(type: number, { title, color, thing, host, scene }: LivingPoster): Art {
  const heading = adjust(titleLetters(title, color, 76, 3), { at: [-135, 168] });
  return pageArt(type, title, color, thing, {
    ground: framed(canvas(PAGE_SIZE, scene, heading), toneFrom(color).rim),
    figure: sized(portrait(host()), 240),
    ...hostLayers(host),
  });
}

/** A page that is mostly a list, below a band with its title and a small hero. With its button in the list. */
export function boardArt(type: number | string, look: Look): Art {
  const [title, color, , thing] = look;
  return pageArt(type, title, color, thing, {
    ground: ground(
      look,
      [240, 170],
      BOARD_LITTER,
      [],
      emoji(thing, 76, { outline: '#ffffff', shadow: 3, at: [140, 172], rotate: 10 }),
      sparkle(26, '#fff', { at: [92, 216] }),
    ),
    title: titleLetters(title, color, 56),
    figure: adjust(heroOf(look, 150), { outline: '#ffffff', shadow: 3 }),
  });
}
