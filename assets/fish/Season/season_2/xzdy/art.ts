/*
 * Maps picture paths to the drawings of the drinking event: the common set from eventLook, the
 * icon of the wine prop, and the event's own pictures below the look path.
 */
import { eventLook, lettering, under } from '@game/assets/art';
import { propIcons } from '@game/assets/art/props/looks';
import { tigerSlayer } from '@game/assets/fish/fish/drawings/figures/marsh';
import { portrait } from '@game/assets/fish/fish/species/puppetArt';
import { props } from '@game/common/props/seasonPlays';
import * as draw from './drawings';
import { look, WINES } from './parts/look';

/**
 * The gourd is both the token and the prop's icon. Each jar bears the first character of its
 * wine's name and is numbered by its place in WINES, so reordering that list renumbers the
 * pictures.
 */
export default {
  ...eventLook(look, {
    title: '行者对饮',
    letters: { fill: ['#fff8d8', '#ffc84a', '#f0701c'], edge: '#4a1a08' },
    backdrop: draw.inn(),
    frame: { top: '#a8602a', bottom: '#5a2c10', rim: '#ffcf8a', edge: '#301404', ink: '#ffffff' },
    paper: '#fff2d8',
    figure: portrait(tigerSlayer()),
    token: draw.gourd(),
  }),
  ...propIcons({ [props.WINE.id]: draw.gourd() }),
  ...under(`${look}/`, {
    ...Object.fromEntries(WINES.map(({ name, colour }, index) => [`wine${index}`, draw.jar(name[0], colour)])),
    bowl: draw.bowl(),
    splash: draw.splash(),
    cheers: lettering('干杯！', 92, { fill: ['#fff8d8', '#ffc84a', '#f0701c'], edge: '#4a1a08', outline: '#fff' }),
  }),
};
