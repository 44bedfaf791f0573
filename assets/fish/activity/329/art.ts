/*
 * Gathers the event's pictures under the path in look. packLook receives the title, colours and
 * drawings for the common set, and under adds the four chest parts one by one, since the login
 * page moves the lid, the inside and the gifts separately.
 */
import { BACKDROP_SIZE, under } from '@game/assets/art';
import { packLook } from '../kit/packLook';
import { confetti, lacquer } from '../kit/place';
import * as draw from './drawings';
import { look } from './parts/look';

export default {
  ...packLook(look, {
    title: '三重豪礼',
    letters: { fill: ['#ffffff', '#fff0b8', '#ffc23c'], edge: '#7a0c48' },
    backdrop: draw.toyTown(BACKDROP_SIZE),
    ground: draw.toyBlocks(),
    drift: confetti('#ff5a8a', '#ffd23c', '#5ac8f0'),
    stuff: lacquer,
    frame: { top: '#e84a86', bottom: '#8a1c62', rim: '#ffd0a8', edge: '#520a40', ink: '#ffffff' },
    paper: '#fff4ec',
    figure: draw.dolls(),
    token: draw.tower(),
    sideType: 329,
  }),
  ...under(`${look}/`, { chest: draw.chest(), lid: draw.lid(), inside: draw.inside(), gifts: draw.gifts() }),
};
