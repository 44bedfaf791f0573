/*
 * Gathers the pictures of the dragon boat event into one map from path to picture. The common look
 * of a pack event comes first, then prop icons, the shared dumpling icon and the pieces that the
 * pages name under the look's folder.
 */
import { BACKDROP_SIZE, emoji, icon, oneByOne, type Picture, under } from '@game/assets/art';
import { propIcons } from '@game/assets/art/props/looks';
import { props } from '@game/common/props/activity422';
import { bamboo, leaf } from '../kit/place';
import { dumplingPicture, oar, raceBoat, steamer, TEAM_SKINS, wave } from '../dragonBoats/drawings';
import { packLook } from '../kit/packLook';
import * as draw from './drawings';
import { look } from './parts/look';

/** What the food cart serves. */
const dishes: Picture[] = [
  dumplingPicture(),
  ...['moon-cake', 'dango', 'rice-ball', 'cherries', 'rice-cracker', 'pot-of-food', 'bento-box'].map(name =>
    emoji(name, 104),
  ),
];

/**
 * The numbered names follow list order: the dumpling is dish0 and the seven emoji are dish1 to
 * dish7, while each boat takes the index of its team's skin. Reordering either list therefore
 * changes which picture a number shows.
 */
export default {
  ...packLook(look, {
    title: '端午龙舟',
    letters: { fill: ['#fffbe0', '#ffd23c', '#ff8a1a'], edge: '#8a1c14' },
    backdrop: draw.river(BACKDROP_SIZE),
    ground: draw.landing(),
    drift: leaf('#8ac84a'),
    stuff: bamboo,
    frame: { top: '#e8553c', bottom: '#a3201c', rim: '#ffd98a', edge: '#5c0f0c', ink: '#ffffff' },
    paper: '#fbf8e2',
    figure: draw.drummer(),
    token: dumplingPicture(),
  }),
  ...propIcons({ [props.DRUMSTICK.id]: icon(draw.drumstick()), [props.SACHET.id]: icon(draw.sachet()) }),
  ...oneByOne({ 'fish/common3/mall/zongzi': icon(dumplingPicture()) }),
  ...under(`${look}/`, {
    steamer: steamer(),
    crewedBoat: draw.crewedBoat(),
    wave: wave(),
    course: draw.course([760, 484]),
    oar: oar(),
    ...Object.fromEntries(dishes.map((dish, place) => [`dish${place}`, dish])),
    ...Object.fromEntries(TEAM_SKINS.map((skin, team) => [`boat${team}`, raceBoat(skin)])),
  }),
};
