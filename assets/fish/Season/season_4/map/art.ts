import { alpha, canvas, clip, emblem, glow, numbered, oneByOne, type Picture, rect, under } from '@game/assets/art';
import { drawing, line, shape } from '@game/assets/fish/fish/drawings/pen';
import { ridge } from '../../season_1005/image/drawings';
import { CHAPTERS } from '../parts/look';

/** As large as a page of the king road. */
const PAGE = [956, 536] as const;

interface Scene {
  sky: string[];
  sun: string;
  /** From far to near. */
  hills: [string, string, string];
  landmark: string;
}

/** A spring village, a city at noon, a royal garden, a camp at dawn, a palace by night and a throne at sunset. */
const SCENES: readonly Scene[] = [
  { sky: ['#7ad0f5', '#e4fbff'], sun: '#fffbe0', hills: ['#a8dcb0', '#6abf7a', '#3f9a5c'], landmark: 'huts-village' },
  { sky: ['#6ab8f0', '#fff0cc'], sun: '#fff3b0', hills: ['#d8c8a0', '#c8a068', '#a87a44'], landmark: 'guarded-tower' },
  { sky: ['#c8a0f0', '#ffe4f0'], sun: '#fff6ff', hills: ['#e0a8d0', '#a878b8', '#6a5a9a'], landmark: 'pagoda' },
  { sky: ['#5a6ac8', '#ffb48a'], sun: '#ffe08a', hills: ['#c88a8a', '#8a5a6a', '#5a3a50'], landmark: 'barracks-tent' },
  { sky: ['#141a4a', '#4a5ab0'], sun: '#e8f0ff', hills: ['#4a5a9a', '#34407a', '#222a58'], landmark: 'indian-palace' },
  { sky: ['#b83a4a', '#ffc24a'], sun: '#fff3a0', hills: ['#d87a3a', '#a84a30', '#6a2a28'], landmark: 'stone-throne' },
];

/** The road winds from the player's feet to the chapter's goal. */
const ROAD = 'M-150 270C-60 170 190 190 120 96C80 40-40 60-8 4L16 4C6 50 150 36 190 96C260 200 130 200 170 270Z';

function map(chapter: number): Picture {
  const { sky, sun, hills, landmark } = SCENES[chapter - 1];
  const [far, middle, near] = hills;
  const scene = canvas(
    PAGE,
    rect(PAGE, sky),
    glow(420, sun, { at: [250, 150] }),
    drawing(PAGE, ridge(PAGE, 0, 46, 210, [far, middle])),
    emblem(landmark, 210, { fill: [alpha(near, 0.55), alpha(near, 0.9)], edge: 'none', at: [0, 78] }),
    drawing(
      PAGE,
      ridge(PAGE, 40, 20, 330, [middle, near]),
      shape(ROAD, [alpha(sun, 0.35), alpha(sun, 0.8)]),
      line(ROAD, alpha(near, 0.5), 4),
    ),
  );
  return clip(scene, rect(PAGE, '#fff', { corner: 20 }));
}

export default oneByOne(under('/fish/Season/season_4/map/', numbered(1, CHAPTERS.length, map)));
