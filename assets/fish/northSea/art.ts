/*
 * Draws the pictures of the northern sea event and exports them as one table. The general look,
 * the fixed pictures of the views and a set for each monster are made separately and spread
 * together. The monsters' set comes from the shared MONSTERS data combined with the drawings in
 * LOOKS, and is filed under the same folder as the fixed pictures.
 */
import {
  adjust,
  type Art,
  canvas,
  captioned,
  circle,
  clip,
  emblem,
  emoji,
  eventLook,
  glow,
  icon,
  layers,
  lettering,
  medallion,
  mix,
  oneByOne,
  path,
  plate,
  rays,
  rect,
  sliced,
  type Tone,
  under,
  unplated,
} from '@game/assets/art';
import { kraken, monsterKing, yeti } from '@game/assets/fish/fish/drawings/figures/monsters';
import { shrunk } from '@game/assets/fish/fish/drawings/figures/strokes';
import { whenCaught } from '@game/assets/fish/fish/drawings/figures/strokes';
import { portrait } from '@game/assets/fish/fish/species/puppetArt';
import { MONSTERS } from '@game/common/data/northSea';
import { range } from '@game/common/range';

const ICE: Tone = { top: '#3f86b8', bottom: '#0e2850', rim: '#d6f6ff', edge: '#06152e', ink: '#ffffff' };
const FROST = { fill: ['#ffffff', '#c8f2ff', '#58b8f0'], edge: '#0a2250' };
const CARD = [250, 380] as const;
/**
 * Matched to MONSTERS by position, so the order must agree and a further monster needs a further
 * entry; without one monsterArt fails.
 */
const LOOKS = [
  { draw: () => shrunk(kraken(), 0.92), colour: '#9a5cf0' },
  { draw: monsterKing, colour: '#2fb878' },
  { draw: yeti, colour: '#48b0f0' },
];

/** Snow along an upper edge, with icicles below it. */
function icicles(width: number) {
  // Runs from right to left, each tooth taking 6 + 4 + 4 + 6 = 20, so the width should be a
  // multiple of 20. The lengths repeat 21, 16, 11, 6, which looks irregular yet comes out the same
  // on each run.
  const teeth = range(1, width / 20).map(i => `l-6 0l-4 ${6 + ((i * 7) % 4) * 5}l-4 ${-6 - ((i * 7) % 4) * 5}l-6 0`);
  // The longest tooth ends at 11 + 21 = 32, within the height of 34.
  return path([width, 34], `M0 11Q0 1 12 1H${width - 12}q12 0 12 10${teeth.join('')}Z`, ['#ffffff', '#9fe0ff']);
}

/**
 * Keys end in the monster's kind, so two monsters of one kind would overwrite each other's
 * pictures when the sets are merged.
 */
function monsterArt({ kind, name }: (typeof MONSTERS)[number], index: number): Art {
  const { draw, colour } = LOOKS[index];
  // Drawn once and used for the head, card, full figure and beaten figure.
  const figure = draw();
  // Painted from back to front. The last rectangle fades from clear to dark over half of the
  // card's height, 190 of 380.
  const scene = canvas(
    CARD,
    rect(CARD, [mix(colour, '#ffffff', 0.25), mix(colour, ICE.edge, 0.55), ICE.edge]),
    adjust(rays(420), { at: [0, 50], opacity: 0.35 }),
    adjust(portrait(figure), { scale: 0.78, at: [0, 46], shadow: 5 }),
    rect([CARD[0], 190], [`${ICE.edge}00`, `${ICE.edge}ee 0.3`], { at: [0, -95] }),
  );
  // The card's rim is a second rectangle with a clear fill, laid over the clipped scene so that
  // the clipping doesn't cut it. The beaten figure is a copy with another head, which leaves the
  // shared figure as it was.
  return {
    [`title${kind}`]: lettering(name, 38, { ...FROST, shadow: 3 }),
    [`head${kind}`]: layers(glow(120, colour), adjust(portrait(figure), { scale: 0.4 })),
    ...oneByOne({
      [`card${kind}`]: layers(
        clip(scene, rect(CARD, '#fff', { corner: 22 })),
        rect(CARD, '#ffffff00', { corner: 22, stroke: ICE.rim, strokeWidth: 3 }),
      ),
      [`figure${kind}`]: portrait(figure),
      [`beaten${kind}`]: portrait({ ...figure, head: whenCaught(figure.head) }),
    }),
  };
}

/**
 * The caption tells what a touch will do, while the picture's name tells the present state:
 * "autoOff" reads as starting automatic fire and "autoOn" as stopping it.
 */
const autoFire = (text: string, tone: 'blue' | 'go') => icon(medallion('bullseye', 64, tone), text, 76);
/**
 * The arrow is drawn pointing up, so 0 gives "handleUp" and 180 "handleDown".
 */
const handle = (rotate: number) =>
  layers(
    plate([132, 46], ICE, { corner: 14 }),
    lettering('上期战报', 21, { ...FROST, at: [-11, 2] }),
    path([18, 12], 'M1 11L9 1L17 11Z', '#ffe680', { at: [48, 2], rotate }),
  );

/**
 * Later spreads win, so a monster's key must not equal the name of a fixed picture in the same
 * folder.
 */
export default {
  ...eventLook('fish/northSea', {
    title: '北海讨伐',
    letters: FROST,
    backdrop: null,
    frame: ICE,
    paper: '#eef9ff',
    figure: portrait(LOOKS[0].draw()),
    token: emoji('trident-emblem', 96),
  }),
  ...under('fish/northSea/res/', {
    wall: sliced(rect(80, ['#173e70f2', '#081a3af2'], { corner: 16, stroke: '#8fd8ff', strokeWidth: 2 }), 20),
    iciclesShort: icicles(220),
    iciclesLong: icicles(620),
    cell: plate([66, 66], ICE, { corner: 14, foot: 0 }),
    superCell: layers(plate([66, 66], 'gold', { corner: 14, foot: 0 }), adjust(rays(62), { opacity: 0.8 })),
    blood: sliced(rect([40, 20], ['#ffb0a0', '#f0364c 0.45', '#a8102c'], { corner: 9 }), 9),
    crit: lettering('暴击', 36, { tone: 'gold', shadow: 3 }),
    autoOff: autoFire('自动开炮', 'blue'),
    autoOn: autoFire('停止开炮', 'go'),
    handleDown: handle(180),
    handleUp: handle(0),
    exit: emblem('exit-door', 36, { tone: 'gold' }),
    bullets: emblem('bullets', 72, { tone: 'gold' }),
    enter: captioned('前往讨伐', [170, 56], 'go'),
    closed: unplated('未开启', [170, 56], 'picture'),
    might: layers(
      circle(130, { radial: ['#ffe680', '#ff6a1c'] }, { stroke: '#fff6c4', strokeWidth: 4 }),
      emoji('crossed-swords', 96),
    ),
  }),
  ...under('fish/northSea/res/', Object.assign({}, ...MONSTERS.map(monsterArt))),
};
