/*
 * Lists the pictures of the bounty event: the common set from `eventLook`, then its own under the
 * look's path.
 */
import { BACKDROP_SIZE, eventLook, lettering, mix, under, unplated } from '@game/assets/art';
import { portrait } from '@game/assets/fish/fish/species/puppetArt';
import { petal, timber } from '../kit/place';
import * as draw from './drawings';
import { look, SIGNS } from './parts/look';

/**
 * The chosen and the plain sign share one size, so swapping them moves nothing.
 */
const SIGN_SIZE = [160, 60] as const;
const BUTTON_SIZE = [126, 54] as const;
/**
 * One title is made per colour, from `SIGNS[i + 1]`: the first sign has none, and `SIGNS` needs at
 * least one entry more than this list, or `replace` would be called on undefined.
 */
const ORDER_COLOURS = ['#c87a3a', '#8a9ab8', '#f0a01c', '#3aa8b8', '#4a7af0', '#c83aa8'];

/**
 * Both sign letterings are drawn for each text, the chosen one a point larger. An order's title
 * swaps the first 令 for 悬赏令 and runs from white to its colour mixed with white.
 */
export default {
  ...eventLook(look, {
    title: '赏金猎人',
    letters: { fill: ['#fff8d8', '#ffd25a', '#ff9a2a'], edge: '#5a2410' },
    backdrop: draw.quay(BACKDROP_SIZE),
    ground: draw.jetty(),
    drift: petal('#ffffff'),
    stuff: timber,
    frame: { top: '#b8683a', bottom: '#6a3018', rim: '#ffd08a', edge: '#3e1a0c', ink: '#ffffff' },
    paper: '#fff0d0',
    figure: portrait(draw.hunter()),
    token: draw.wanted(),
    sideType: 315,
  }),
  ...under(`${look}/`, {
    sign: draw.sign('#c8844a', SIGN_SIZE),
    signChosen: draw.sign('#ffc83a', SIGN_SIZE),
    rope: draw.rope(),
    balloon: draw.balloon(),
    chest: draw.chest(false),
    chestFull: draw.chest(true),
    locked: unplated('未解锁', BUTTON_SIZE),
    claimed: unplated('已领取', BUTTON_SIZE),
    ...Object.fromEntries(
      SIGNS.flatMap((text, i) => [
        [`sign${i}`, lettering(text, 25, { fill: '#fff4d8', edge: '#4a2410' })],
        [`chosen${i}`, lettering(text, 26, { fill: '#7a2c08', edge: '#fff2c0' })],
      ]),
    ),
    ...Object.fromEntries(
      ORDER_COLOURS.map((colour, i) => [
        `order${i}`,
        lettering(SIGNS[i + 1].replace('令', '悬赏令'), 40, {
          fill: ['#ffffff', mix(colour, '#ffffff', 0.35)],
          edge: '#3a1408',
          shadow: 2,
        }),
      ]),
    ),
  }),
};
