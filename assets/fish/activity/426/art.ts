/*
 * Builds the picture table for the returning players' event from the common event set, a prop icon
 * and the event's own letter, paper and labels. The title and the welcome text share one lettering
 * style. The shell token is drawn both as the event's token and as the prop's icon, which is keyed
 * by the id from the common props so that the two cannot drift apart.
 */
import { BACKDROP_SIZE, eventLook, icon, layers, lettering, plate, under } from '@game/assets/art';
import { propIcons } from '@game/assets/art/props/looks';
import { props } from '@game/common/props/activity426';
import * as draw from './drawings';
import { look } from './parts/look';

const LETTERS = { fill: ['#ffffff', '#fff0b8', '#ffb04a'], edge: '#1c3a78' };

export default {
  ...eventLook(look, {
    title: '渔友归来',
    letters: LETTERS,
    backdrop: draw.harbour(BACKDROP_SIZE),
    frame: { top: '#5aa8ec', bottom: '#245a9e', rim: '#ffe9b8', edge: '#10306a', ink: '#ffffff' },
    paper: '#fff8e8',
    figure: draw.gull(),
    sideType: 426,
    token: draw.shellToken(),
  }),
  ...propIcons({ [props.SHELL.id]: icon(draw.shellToken()) }),
  ...under(`${look}/`, {
    letter: draw.letter(),
    paper: draw.paper(),
    welcome: lettering('欢迎回来', 64, LETTERS),
    rate: layers(
      plate([54, 28], 'red', { corner: 12 }),
      lettering('稀有', 18, { fill: '#ffffff', edge: 'none', at: [0, 1] }),
    ),
  }),
};
