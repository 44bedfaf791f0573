/*
 * Gathers the activity's pictures under the keys its layout asks for, joining the common event set
 * with extra ones placed below the `look` path.
 */
import { adjust, BACKDROP_SIZE, eventLook, glow, layers, sparkle, under } from '@game/assets/art';
import * as draw from './drawings';
import { look } from './parts/look';

/**
 * The chests are keyed by their place in the list, `chest0` to `chest2`, matching the tab numbers
 * in the main page.
 */
export default {
  ...eventLook(look, {
    title: '猎人赏金令',
    letters: { fill: ['#fffbe0', '#ffd04a', '#ff8a1c'], edge: '#4a1030' },
    backdrop: draw.harbour(BACKDROP_SIZE),
    frame: { top: '#5f74a8', bottom: '#2c3a68', rim: '#ffd890', edge: '#141a3c', ink: '#ffffff' },
    paper: '#fdf0d2',
    figure: draw.sheriff(),
    token: draw.star(),
  }),
  ...under(`${look}/`, {
    '449Icon': adjust(draw.star(), { scale: 1.2, shadow: 3 }),
    pond: draw.frontier([330, 330]),
    light: layers(glow(90, '#ffe070'), sparkle(60, '#fff6c0')),
    ...Object.fromEntries(draw.chests.map((chest, tab) => [`chest${tab}`, chest])),
  }),
};
