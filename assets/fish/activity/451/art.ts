/*
 * Supplies the pictures of the gift pack page: the common event set, an enlarged medal as icon,
 * and the experience badge its cards show.
 */
import { adjust, BACKDROP_SIZE, eventLook, lettering, medallion, under } from '@game/assets/art';
import * as draw from './drawings';
import { look } from './parts/look';

/**
 * `exp` is stored outside this activity's own folder, under the path the cards use, and its size
 * of 92 equals the side of their award cell.
 */
export default {
  ...eventLook(look, {
    title: '新手经验礼包',
    short: '经验礼包',
    letters: { fill: ['#ffffff', '#ffe9a0', '#ffb42e'], edge: '#3c1c80' },
    backdrop: draw.classroom(BACKDROP_SIZE),
    frame: { top: '#a88cff', bottom: '#6a44d8', rim: '#fff0b0', edge: '#2c1470', ink: '#ffffff' },
    paper: '#fbf6ff',
    figure: draw.scholar(),
    token: draw.medal(),
  }),
  [`/${look}/451Icon`]: adjust(draw.medal(), { scale: 1.2, shadow: 3 }),
  ...under('/fish/common1/', { exp: medallion(lettering('经验', 34), 92, 'purple') }),
};
