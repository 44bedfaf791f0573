/*
 * Gathers the event's look, its row for the centre, and the gem and panel for the button in the
 * room. The panel can stretch because its slice margin of 26 keeps the corners of 24 whole.
 */
import { BACKDROP_SIZE, eventLook, rect, sliced, under } from '@game/assets/art';
import { centreRow } from '../centre/rowArt';
import * as draw from './drawings';
import { look } from './parts/look';

export default {
  ...eventLook(look, {
    title: '开炮赢奖',
    letters: { fill: ['#fffbe0', '#ffe06a', '#ff9a1c'], edge: '#7a1030' },
    backdrop: draw.deck(BACKDROP_SIZE),
    frame: { top: '#ff8a4a', bottom: '#c8323a', rim: '#ffe08a', edge: '#5e0f24', ink: '#ffffff' },
    paper: '#fff4de',
    figure: draw.cannon(),
    token: draw.cannonball(),
  }),
  ...centreRow(331, 'bomb', '开炮赢奖'),
  ...under(`${look}/`, {
    gem: draw.jewel(),
    panel: sliced(rect(64, ['#3a2484e0', '#1c1250e0'], { corner: 24, stroke: '#ffc24a', strokeWidth: 3 }), 26),
  }),
};
