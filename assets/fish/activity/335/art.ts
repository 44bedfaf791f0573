/*
 * Gathers the activity's pictures into one object: the common event look, filled with its own
 * colours and drawings, plus its row in the event centre. The row is spread last, so it would win
 * if both parts held the same key.
 */
import { BACKDROP_SIZE, eventLook } from '@game/assets/art';
import { centreRow } from '../centre/rowArt';
import * as draw from './drawings';
import { look } from './parts/look';

export default {
  ...eventLook(look, {
    title: '哪吒闹海',
    letters: { fill: ['#fffbe0', '#ffd65a', '#ff7a2a'], edge: '#7a0f2a' },
    backdrop: draw.lotusSea(BACKDROP_SIZE),
    frame: { top: '#f2566a', bottom: '#a3184a', rim: '#ffd98a', edge: '#55092a', ink: '#ffffff' },
    paper: '#fff3e6',
    figure: draw.hero(),
    sideType: 335,
    token: draw.fireWheel(),
  }),
  ...centreRow(335, 'fire', '哪吒闹海'),
};
