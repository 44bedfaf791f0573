/*
 * Gathers the pictures of the fire ship event under its look path. The ships are made from LANES,
 * whose index is both the size and the number in the key: ship0 is the smallest, ship2 the
 * largest. fireShip has three sail colours, so a fourth lane needs another one there.
 */
import { eventLook, under } from '@game/assets/art';
import { heroFigure } from '../../heroes/heroCard';
import { fireShip } from '../parts/ships';
import * as draw from './drawings';
import { LANES, look } from './parts/look';

export default {
  ...eventLook(look, {
    title: '火烧连营',
    letters: { fill: ['#fff8c0', '#ffb02a', '#e8381c'], edge: '#4a0c14' },
    backdrop: draw.burningRiver(),
    frame: { top: '#d8562c', bottom: '#6a1a28', rim: '#ffd06a', edge: '#2c0814', ink: '#ffffff' },
    paper: '#fff4e4',
    figure: heroFigure('huanggai'),
    token: draw.torch(),
  }),
  ...under(`${look}/`, {
    water: draw.water(),
    camp: draw.camp(),
    flames: draw.flames(),
    ...Object.fromEntries(LANES.map((_, size) => [`ship${size}`, fireShip(size)])),
  }),
};
