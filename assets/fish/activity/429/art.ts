/*
 * Builds the picture table of event 429 from its own drawings and two shared figures. The shared
 * event look, the prop icons and the event's own pictures are merged into one object, the last
 * group under the look folder.
 */
import { adjust, BACKDROP_SIZE, icon, ownSheet, under } from '@game/assets/art';
import { propIcons } from '@game/assets/art/props/looks';
import { cowherd, weaverGirl } from '@game/assets/fish/fish/drawings/figures/fairies';
import { portrait } from '@game/assets/fish/fish/species/puppetArt';
import { props } from '@game/common/props/activity429';
import { packLook } from '../kit/packLook';
import { scroll, spark } from '../kit/place';
import * as draw from './drawings';
import { look } from './parts/look';

/**
 * The token drawing is also the icon of the KNOT prop, so both change together. The cowherd and
 * the weaver are grouped by ownSheet under the name walkers, apart from the other pictures.
 */
export default {
  ...packLook(look, {
    title: '鹊桥相会',
    letters: { fill: ['#ffffff', '#ffd0f0', '#ff8ad0'], edge: '#3a1468' },
    backdrop: draw.starryRiver(BACKDROP_SIZE),
    ground: draw.bridgehead(),
    drift: spark('#ffd8f4'),
    stuff: scroll,
    frame: { top: '#9a6ae8', bottom: '#4a2a9c', rim: '#ffd8f4', edge: '#240c54', ink: '#ffffff' },
    paper: '#f8effd',
    figure: draw.matchmaker(),
    token: draw.token(),
  }),
  ...propIcons({ [props.KNOT.id]: icon(draw.token()), [props.CHARM.id]: icon(draw.lock()) }),
  ...under(`${look}/`, {
    '429Icon': adjust(draw.love(), { scale: 1.4, glow: '#ffd8f4' }),
    xunbaozhiicon: draw.map(),
    crossing: draw.crossing([760, 484]),
    bird: draw.bird(),
    love: draw.love(),
    nest: draw.nest(),
    ...ownSheet('walkers', { cowherd: portrait(cowherd()), weaver: portrait(weaverGirl()) }),
  }),
};
