/*
 * Collects the pictures of activity 349: the common event set from the dawn, sun and token
 * drawings, and beside it two parcels and the plates for a tab that is on or off.
 */
import { BACKDROP_SIZE, eventLook, plate, tones, under } from '@game/assets/art';
import * as draw from './drawings';
import { look } from './parts/look';

/**
 * In tabOff the blue tones are spread first, so the paler top and bottom replace theirs while the
 * rest is kept.
 */
export default {
  ...eventLook(look, {
    title: '每日礼包',
    letters: { fill: ['#ffffff', '#fff4a0', '#ffb41c'], edge: '#8a3a04' },
    backdrop: draw.dawn(BACKDROP_SIZE),
    frame: { top: '#ffb43a', bottom: '#e0701c', rim: '#fff3a0', edge: '#7a3004', ink: '#ffffff' },
    paper: '#fffaea',
    figure: draw.sun(),
    token: draw.token(),
    sideType: 349,
  }),
  ...under(`${look}/`, {
    parcel1: draw.parcel('#3a9cf0'),
    parcel2: draw.parcel('#f0506a'),
    tabOn: plate([120, 64], tones.gold, { corner: 18 }),
    tabOff: plate([120, 64], { ...tones.blue, top: '#bfe9ff', bottom: '#6ab8ec' }, { corner: 18 }),
  }),
};
