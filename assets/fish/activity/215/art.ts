/*
 * Makes the poster and the side icon of activity 215 from one title, one colour and one figure.
 */
import { sideIcon, toneFrom } from '@game/assets/art';
import { portrait } from '@game/assets/fish/fish/species/puppetArt';
import { PAGE_SIZE } from '../centre/measures';
import { livingPosterArt } from '../centre/pageArt';
import * as draw from './drawings';

const title = '私人房卡';
const color = '#c9782e';

/**
 * The poster takes the bellhop function itself, while portrait needs the figure that it returns.
 */
export default {
  ...livingPosterArt(215, { title, color, thing: 'house', host: draw.bellhop, scene: draw.lobby(PAGE_SIZE) }),
  ...sideIcon(215, {
    title,
    letters: { fill: ['#ffffff', '#ffe9a0'], edge: toneFrom(color).edge },
    frame: toneFrom(color),
    figure: portrait(draw.bellhop()),
  }),
};
