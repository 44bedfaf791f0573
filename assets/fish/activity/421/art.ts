/*
 * Gathers the event's pictures into one map from path to picture, using the same paths that the
 * prefabs give as spriteFrame. Each guard is used twice: as a portrait in a door, filed by dungeon
 * number, and as separate layers for the fighter, filed by the letter in REALMS. The maps are
 * merged by spreading, so a later entry replaces an earlier one with the same path.
 */
import {
  adjust,
  BACKDROP_SIZE,
  canvas,
  circle,
  clip,
  emoji,
  eventLook,
  glow,
  icon,
  layers,
  lettering,
  ownSheet,
  path,
  type Picture,
  plate,
  type ToneName,
  under,
} from '@game/assets/art';
import { propIcons } from '@game/assets/art/props/looks';
import { earthMother } from '@game/assets/fish/fish/drawings/figures/fairies';
import { halo } from '@game/assets/fish/fish/drawings/figures/wardrobe';
import type { Figure } from '@game/assets/fish/fish/drawings/figures/strokes';
import { hittableLayersOf, layersOf, portrait } from '@game/assets/fish/fish/species/puppetArt';
import { BELT_SLOTS } from '@game/common/data/dungeon';
import { props } from '@game/common/props/activity421';
import * as draw from './drawings';
import { look, REALMS } from './parts/look';

/**
 * The place in the list is the bead's kind: the first row becomes bead/0 and the seventh bead/6.
 * The length equals BEAD_KINDS, so change the two together.
 */
const BEADS: readonly [ToneName, string][] = [
  ['red', 'fire'],
  ['blue', 'droplet'],
  ['go', 'herb'],
  ['gold', 'high-voltage'],
  ['purple', 'crystal-ball'],
  ['silver', 'snowflake'],
  ['orange', 'maple-leaf'],
];

const BEAD_SIDE = 56;
/**
 * The plate is 54 on a canvas of 56, which leaves 1 free on each side.
 */
const bead = (tone: ToneName, sign: Picture) =>
  canvas(BEAD_SIDE, plate([BEAD_SIDE - 2, BEAD_SIDE - 2], tone, { corner: 17, foot: 3 }), adjust(sign, { at: [0, 2] }));

/**
 * Stays 4 inside the 132 by 150 box on every side, which leaves room for the strokes.
 */
const ARCH = 'M4 146V66C4 24 32 4 66 4S128 24 128 66V146Z';
const DOOR = [132, 150] as const;
/**
 * The guard is clipped by the same arch that is stroked afterwards, so the rim covers the cut
 * edge. The gold line, 4 wide, lies on the brown one, 9 wide, and leaves 2.5 of brown on either
 * side.
 */
const door = (guard: Figure) =>
  canvas(
    DOOR,
    clip(
      layers(
        path(DOOR, ARCH, { radial: ['#ffd88a', '#a8642c 0.6', '#4a281c'] }),
        canvas(DOOR, adjust(portrait(guard), { scale: 0.78, at: [0, -6] })),
      ),
      path(DOOR, ARCH, '#fff'),
    ),
    path(DOOR, ARCH, 'none', { stroke: '#5a2c14', strokeWidth: 9 }),
    path(DOOR, ARCH, 'none', { stroke: '#e8b060', strokeWidth: 4 }),
  );

/**
 * GUARDS and REALMS must keep the same order and length, since the index joins them: guard 0 goes
 * to the folder guard/a, where the spine series looks for it.
 */
const guards = draw.GUARDS.map((guard, index) =>
  ownSheet(`guard${index}`, hittableLayersOf(`guard/${REALMS[index][1]}`, guard)),
);

export default {
  ...eventLook(look, {
    title: '六道地宫',
    letters: { fill: ['#fffbe0', '#ffe08a', '#e89a2c'], edge: '#4a2008' },
    backdrop: draw.halls(BACKDROP_SIZE),
    frame: { top: '#a8703c', bottom: '#4a2a1c', rim: '#8af0c0', edge: '#2a120c', ink: '#ffffff' },
    paper: '#fdf2dc',
    figure: portrait(earthMother()),
    sideType: 421,
    token: draw.seal(),
  }),
  ...propIcons({ [props.SEAL.id]: icon(draw.seal()) }),
  ...under(`${look}/`, {
    ...Object.assign({}, ...draw.GUARDS.map((guard, index) => ({ [`door/${index}`]: door(guard) }))),
    chosenDoor: path(DOOR, ARCH, 'none', { stroke: '#8affc8', strokeWidth: 7, outline: '#ffffff' }),
    ...ownSheet('arena', {
      arena: draw.arena(BACKDROP_SIZE),
      conveyor: draw.conveyor(BELT_SLOTS),
      chute: draw.chute(),
      ring: layers(circle(104, ['#e8b060', '#7a4420']), circle(90, ['#5a3a2c', '#2a1a16'])),
      spark: layers(glow(150, '#fff0a0'), emoji('collision', 96)),
      'bead/unknown': bead('bronze', lettering('?', 34, { fill: '#fff3c0', edge: '#5a2c14' })),
      ...under('bead/', Object.fromEntries(BEADS.map(([tone, sign], kind) => [kind, bead(tone, emoji(sign, 36))]))),
    }),
    // The earth mother comes without the mountains at her back.
    ...ownSheet('hero', layersOf('hero', { ...earthMother(), back: halo('#ffd85a', 84) })),
    ...Object.assign({}, ...guards),
  }),
};
