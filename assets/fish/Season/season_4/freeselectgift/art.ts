/*
 * Gathers the pictures of the gift page into one table: the parts shared by event pages come from
 * eventLook, and the empty place and two awnings are added under the same folder. The awnings take
 * their widths from STALLS, so they follow the carts.
 */
import { BACKDROP_SIZE, eventLook, under } from '@game/assets/art';
import { heroFigure } from '../../heroes/heroCard';
import * as draw from './drawings';
import { look, STALLS } from './parts/look';

export default {
  ...eventLook(look, {
    title: '自选礼包',
    letters: { fill: ['#fffbe0', '#ffd23c', '#f7901c'], edge: '#7a1a3a' },
    backdrop: draw.market(BACKDROP_SIZE),
    frame: { top: '#e8785a', bottom: '#a8323c', rim: '#ffd8a0', edge: '#4a0c1c', ink: '#ffffff' },
    paper: '#fff4e0',
    figure: heroFigure('guojia'),
    token: draw.cart(),
  }),
  ...under(`${look}/`, {
    place: draw.place(),
    awningLeft: draw.awning(STALLS.left.width, '#e8463c'),
    awningRight: draw.awning(STALLS.right.width, '#2f8ae0'),
  }),
};
