/*
 * Builds the event's picture table by merging the common event set with the altar and a small
 * icon. The figure and the icon both use ARTIFACTS[5], so a change of artifact has to be made in
 * both places.
 */
import { BACKDROP_SIZE, eventLook, icon, oneByOne, under } from '@game/assets/art';
import { sized } from '@game/assets/fish/fish/drawings/pen';
import { ARTIFACTS, stone } from '@game/assets/fish/shenQi/drawings';
import * as draw from './drawings';
import { look } from './parts/look';

export default {
  ...eventLook(look, {
    title: '神器礼包',
    letters: { fill: ['#ffffff', '#c8f4ff', '#5ac8f0'], edge: '#1c1858' },
    backdrop: draw.shrine(BACKDROP_SIZE),
    frame: { top: '#6a62c8', bottom: '#2a2670', rim: '#8ff4ff', edge: '#141640', ink: '#ffffff' },
    paper: '#f0f2ff',
    figure: ARTIFACTS[5],
    sideType: 423,
    token: stone('#8ff4ff', 1),
  }),
  ...under(`${look}/`, {
    altar: draw.altar(),
    ...oneByOne({ sanxiaoicon: icon(sized(ARTIFACTS[5], 84)) }),
  }),
};
