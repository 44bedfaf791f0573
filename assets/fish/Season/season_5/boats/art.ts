/*
 * Gathers the pictures of the straw boat event into one table of keys. The common event pictures,
 * the prop's icon and the event's own drawings are spread side by side, so a key that occurs twice
 * would take the later picture. Views find the drawings again through the same look path.
 */
import { eventLook, icon, under } from '@game/assets/art';
import { propIcons } from '@game/assets/art/props/looks';
import { props } from '@game/common/props/redCliffs';
import { heroFigure } from '../../heroes/heroCard';
import { borrowedArrows, strawBoat, volley, warship } from '../parts/ships';
import * as draw from './drawings';
import { look } from './parts/look';

export default {
  ...eventLook(look, {
    title: '草船借箭',
    letters: { fill: ['#ffffff', '#bfe8ff', '#5a9ae0'], edge: '#0c2450' },
    backdrop: draw.foggyRiver(),
    frame: { top: '#4a7ab0', bottom: '#1c3a6a', rim: '#bfe8ff', edge: '#0a1c3c', ink: '#ffffff' },
    paper: '#f2f8ff',
    figure: heroFigure('zhugeliang'),
    token: draw.order(),
  }),
  ...propIcons({ [props.SHIP_ORDER.id]: icon(draw.order()) }),
  ...under(`${look}/`, {
    guardedRiver: draw.guardedRiver(),
    strawBoat: strawBoat(),
    warship: warship(),
    volley: volley(),
    borrowedArrows: borrowedArrows(),
    podium: draw.podium(),
    commander: heroFigure('caocao'),
  }),
};
