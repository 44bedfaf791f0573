import {
  adjust,
  type Art,
  BACKDROP_SIZE,
  emoji,
  eventLook,
  icon,
  lettering,
  ownSheet,
  type Picture,
  rays,
  under,
} from '@game/assets/art';
import { propIcons } from '@game/assets/art/props/looks';
import type { Figure } from '@game/assets/fish/fish/drawings/figures/strokes';
import { layersOf, portrait } from '@game/assets/fish/fish/species/puppetArt';
import { props } from '@game/common/props/activity447';
import { dragonOf, GROWTH, LINEAGE } from './dragons';
import * as draw from './drawings';
import { DRAGONS, look, PLAY_NAMES } from './parts/look';

const LETTERS = { fill: ['#ffffff', '#fff0a0', '#ffb01a'], edge: '#8a1020' };
const { FOOD, ...playProps } = props;

/** Each dragon's layers load alone. */
const figures = (folder: string, all: Record<string, () => Figure>): Art =>
  Object.assign(
    {},
    ...Object.entries(all).map(([name, figure]) => ownSheet(name, layersOf(`${look}/${folder}/${name}`, figure()))),
  );

const playName = (text: string): Picture => lettering(text, 38, { ...LETTERS, shadow: 2 });

export default {
  ...eventLook(look, {
    title: '龙腾新春',
    letters: LETTERS,
    backdrop: draw.palace(BACKDROP_SIZE),
    frame: { top: '#f0503c', bottom: '#a8142c', rim: '#ffd84a', edge: '#5a0618', ink: '#ffffff' },
    paper: '#fff6e4',
    figure: portrait(dragonOf('huanglong')),
    token: draw.food(),
  }),
  ...propIcons({
    [FOOD.id]: icon(draw.food()),
    ...Object.fromEntries(Object.values(playProps).map(({ id }, index) => [id, icon(draw.plaything(index))])),
  }),
  ...figures('dragon', Object.fromEntries(DRAGONS.map(name => [name, () => dragonOf(name)]))),
  ...figures('growth', Object.fromEntries(GROWTH.map((figure, stage) => [`long${stage + 1}`, figure]))),
  ...under(
    `${look}/res/icon/`,
    Object.fromEntries(LINEAGE.map((figure, index) => [index + 1, adjust(portrait(figure()), { scale: 0.4 })])),
  ),
  ...under(`${look}/`, {
    '447Icon': adjust(draw.food(), { scale: 1.1, shadow: 3 }),
    shine: rays(560, '#ffe9a0', { opacity: 0.8 }),
    party: lettering('祥龙游园会', 56, { ...LETTERS, shadow: 3 }),
    street: draw.street(BACKDROP_SIZE),
    perch: draw.perch(),
    board: draw.board(),
    door: draw.door(),
    signIn: emoji('spiral-calendar', 70),
    chores: emoji('clipboard', 70),
    pass: emoji('dragon-face', 70),
  }),
  ...under(`${look}/name/`, Object.fromEntries(PLAY_NAMES.map((name, index) => [index + 1, playName(name)]))),
};
