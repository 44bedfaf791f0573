/*
 * Builds the event's table of pictures, from path to drawing, which the views address through the
 * same look. It joins the kit's pack, the icons of the props, the layered dragons and many single
 * pictures. The parts are spread into one object, so where two share a path the later one wins.
 * Numbered paths count from 1 while the lists behind them count from 0. The dragon on the
 * painter's paper follows SPINE from the scripts, so its drawing and the points used there have
 * one source.
 */
import {
  adjust,
  type Art,
  BACKDROP_SIZE,
  canvas,
  emoji,
  fromTable,
  icon,
  lettering,
  ownSheet,
  path,
  type Picture,
  rays,
  rect,
  sliced,
  under,
} from '@game/assets/art';
import { propIcons } from '@game/assets/art/props/looks';
import type { Figure } from '@game/assets/fish/fish/drawings/figures/strokes';
import { layersOf, portrait } from '@game/assets/fish/fish/species/puppetArt';
import { SPINE } from '@game/client/handle/layerScript/Activity/447/checkPoints';
import { props } from '@game/common/props/activity447';
import { packLook } from '../kit/packLook';
import { dragonOf, GROWTH, LINEAGE, paintedDragon } from './dragons';
import * as draw from './drawings';
import { DRAGONS, look, PAPER_AT, PLAY_NAMES } from './parts/look';

/**
 * The common style of the event's lettering; single titles spread it and add a shadow or an
 * outline of their own.
 */
const LETTERS = { fill: ['#ffffff', '#fff0a0', '#ffb01a'], edge: '#8a1020' };
/**
 * FOOD is taken out because it has a drawing of its own. The rest take their drawing by position:
 * the first remaining prop gets plaything 0, the same one as the first tab, so reordering the
 * props swaps their icons.
 */
const { FOOD, ...playProps } = props;

/** Each dragon's layers load alone. */
const figures = (folder: string, all: Record<string, () => Figure>): Art =>
  Object.assign(
    {},
    ...Object.entries(all).map(([name, figure]) => ownSheet(name, layersOf(`${look}/${folder}/${name}`, figure()))),
  );

/** The ground of what can be chosen, by the pack. */
const CHOICES = {
  choice1: ['#eafff0', '#8adca0', '#2f9a58'],
  choice2: ['#eef4ff', '#8ab8f8', '#2a5ac0'],
  choice3: ['#fff6d8', '#ffcf5a', '#c87a0c'],
};

/** By the state of a day of the sign-in. */
const DAYS = {
  toCome: ['#f4f0f8', '#cfc4dc', '#8a7aa0'],
  due: ['#fff6c0', '#ffc83a', '#c8500c'],
  done: ['#fff0ea', '#ffb8a8', '#d05a4a'],
};

/**
 * The inset of 21 just clears the corner of 20, so the rounding keeps its form when the bubble is
 * stretched; of the 44 only the middle 2 give way.
 */
const bubble = (fill: string, stroke: string): Picture =>
  sliced(rect(44, fill, { corner: 20, stroke, strokeWidth: 2 }), 21);

/**
 * Numbered in the order of PLAY_NAMES, as the list of plays expects them.
 */
const playName = (text: string): Picture => lettering(text, 38, { ...LETTERS, shadow: 2 });

/**
 * Larger than a play's name and with a white outline, as it stands over a whole scene.
 */
const sceneTitle = (text: string): Picture => lettering(text, 64, { ...LETTERS, outline: '#ffffff', shadow: 3 });

/** In the paper's own space, whose origin is its middle and whose y points down. */
const PAINTED = paintedDragon(SPINE.map(([x, y]) => [x - PAPER_AT[0], PAPER_AT[1] - y]));

/**
 * The plaything, at half size, sits left of the middle and the name right of it. Both states of a
 * tab are drawn here and differ only in the colour of the letters, so nothing shifts when a tab is
 * chosen.
 */
const tabFace = (name: string, index: number, fill: string): Picture =>
  canvas(
    [142, 54],
    adjust(draw.plaything(index), { scale: 0.5, at: [-48, 0] }),
    lettering(name, 22, { fill, edge: '#5a0618', at: [20, 0] }),
  );

/**
 * The pack comes first, so an entry below may replace one of its pictures. The growing dragon
 * becomes long1 to long3, and the merging ones 1 to 6. The days take their names from the keys of
 * DAYS, which must equal the states in 447Sign.tsx. Both "paper" and "painting" use the one
 * PAINTED, so that they match line for line.
 */
export default {
  ...packLook(look, {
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
    chores: lettering('新春任务', 56, { ...LETTERS, shadow: 3 }),
    feeding: lettering('喂养神龙', 56, { ...LETTERS, shadow: 3 }),
    metre: rect([84, 46], ['#f0503c', '#a8142c'], { corner: 22, stroke: '#ffe680', strokeWidth: 3 }),
    blessings: lettering('祝福签到', 56, { ...LETTERS, shadow: 3 }),
    arrow: path([30, 24], 'M3 3H27L15 21Z', '#ffe680', { stroke: '#8a1020', strokeWidth: 2 }),
    line0: bubble('#8a1c3ccc', '#ff9a7a'),
    line1: bubble('#c8500cee', '#ffe680'),
    openSlot: rect(74, ['#fff6d8', '#ffd890'], { corner: 14, stroke: '#f0a01c', strokeWidth: 3 }),
    winner: sliced(
      rect([240, 96], ['#fff3a0', '#ffc23a', '#ff9a2a'], { corner: 22, stroke: '#b81c34', strokeWidth: 4 }),
      26,
    ),
    ...fromTable(CHOICES, ([top, bottom, edge]) =>
      rect(112, [top, bottom], { corner: 20, stroke: edge, strokeWidth: 3 }),
    ),
    door: draw.door(),
    signIn: emoji('spiral-calendar', 70),
    clipboard: emoji('clipboard', 70),
    pass: emoji('dragon-face', 70),
  }),
  ...under(`${look}/day/`, {
    ...fromTable(DAYS, draw.dayCard),
    ...Object.fromEntries(Object.entries(DAYS).map(([state, colours]) => [`${state}Badge`, draw.dayBadge(colours)])),
  }),
  // The tabs of the tasks, by the type of their play.
  ...under(`${look}/task/`, {
    ...Object.fromEntries(PLAY_NAMES.map((name, index) => [`normal${index + 1}`, tabFace(name, index, '#ffe6d0')])),
    ...Object.fromEntries(PLAY_NAMES.map((name, index) => [`chosen${index + 1}`, tabFace(name, index, '#ffe680')])),
  }),
  ...under(`${look}/party/`, {
    studio: draw.studio(),
    studioTitle: sceneTitle('画龙点睛'),
    paper: draw.paper(PAINTED),
    painting: draw.painting(PAINTED),
    peaks: draw.peaks(),
    peaksTitle: sceneTitle('合成神龙'),
    nest: draw.nest(),
  }),
  ...under(`${look}/name/`, Object.fromEntries(PLAY_NAMES.map((name, index) => [index + 1, playName(name)]))),
};
