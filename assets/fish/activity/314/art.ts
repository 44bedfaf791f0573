/*
 * Builds the event's table of pictures from three parts: the shared event look, the icons of its
 * props, and the pictures under its own path. Names such as `kite0` and `treat0` come from places
 * in the drawing arrays, so a new order there changes which picture a name stands for.
 */
import { BACKDROP_SIZE, eventLook, icon, under } from '@game/assets/art';
import { propIcons } from '@game/assets/art/props/looks';
import { sized } from '@game/assets/fish/fish/drawings/pen';
import { props } from '@game/common/props/activity405';
import { meadow, petal, sailcloth } from '../kit/place';
import { oar } from '../dragonBoats/drawings';
import * as draw from './drawings';
import { look } from './parts/look';
import { FLAGS, RIPPLE, SCENE_SIZE } from './parts/sizes';

/**
 * The dumplings are listed below in the order of `draw.dumplings`, since the place alone joins a
 * prop to its drawing.
 */
const { OAR, DATE_DUMPLING, MEAT_DUMPLING, YOLK_DUMPLING } = props;

/**
 * `flags` and `ripples` are drawn wider than the scene by two of their steps, which leaves room
 * for them to slide and still cover it.
 */
export default {
  ...eventLook(look, {
    title: '端午纸鸢节',
    letters: { fill: ['#ffffff', '#eaffb0', '#9be04a'], edge: '#175a24' },
    backdrop: draw.terraces(BACKDROP_SIZE),
    ground: meadow('#86c850', ['#ffffff', '#ffd23c'], [draw.dumplings[1], 84, 62]),
    drift: petal('#e8ffc8'),
    stuff: sailcloth,
    frame: { top: '#7ed05a', bottom: '#2c8a44', rim: '#f2ffc0', edge: '#0f4a22', ink: '#ffffff' },
    paper: '#f6fbe4',
    figure: draw.crane(),
    token: draw.kites[0],
  }),
  ...propIcons({
    [OAR.id]: icon(draw.oarBundle()),
    ...Object.fromEntries(
      [DATE_DUMPLING, MEAT_DUMPLING, YOLK_DUMPLING].map(({ id }, kind) => [id, icon(sized(draw.dumplings[kind], 96))]),
    ),
  }),
  ...under(`${look}/`, {
    ...Object.fromEntries(draw.kites.map((kite, place) => [`kite${place}`, kite])),
    plainKite: draw.plainKite,
    reel: draw.reel(),
    step: draw.step(['#b4e6ff', '#78c6f6'], '#4a9cd8'),
    sky: draw.sky([744, 216]),
    boat: draw.boat(),
    oar: oar(),
    course: draw.bank(SCENE_SIZE),
    flags: draw.flags(SCENE_SIZE[0] + 2 * FLAGS),
    ripples: draw.ripples(SCENE_SIZE[0] + 2 * RIPPLE, '#ffffffaa'),
    ...Object.fromEntries(draw.dumplings.map((dumpling, kind) => [`treat${kind}`, dumpling])),
  }),
};
