/*
 * Makes the poster and the side icon of activity 214 from one title, one colour and one figure.
 */
import { sideIcon, toneFrom } from '@game/assets/art';
import { portrait } from '@game/assets/fish/fish/species/puppetArt';
import { PAGE_SIZE } from '../centre/measures';
import { livingPosterArt } from '../centre/pageArt';
import * as draw from './drawings';

const title = '有奖问卷';
const color = '#2f9460';

/**
 * The poster takes the reporter function itself, while portrait needs the figure that it returns.
 */
export default {
  ...livingPosterArt(214, { title, color, thing: 'memo', host: draw.reporter, scene: draw.clearing(PAGE_SIZE) }),
  ...sideIcon(214, {
    title,
    letters: { fill: ['#ffffff', '#fff3a0'], edge: toneFrom(color).edge },
    frame: toneFrom(color),
    figure: portrait(draw.reporter()),
  }),
};
