/*
 * Builds the pictures of the king road and exports them as one map with two kinds of key. The prop
 * icons are keyed by the ids of the props themselves, and the rest by a name under the res path.
 * The views join res and a name to find a picture, the reels with the values of
 * Season4Config.Slot, so a key renamed here must change there too.
 */
import { adjust, icon, layers, lettering, plate, rays, tones, toneFrom, under } from '@game/assets/art';
import { propIcons } from '@game/assets/art/props/looks';
import { props } from '@game/common/props/seasonPlays';
import { crossedSwords, tigerTally } from '../../season_1005/image/drawings';
import { res } from '../parts/look';
import * as draw from './drawings';
import { recruitHall } from './recruitHall';

const gold = { fill: ['#fffbe0', '#ffd23c', '#f7901c'], edge: '#5a1a4a', outline: '#ffffff', shadow: 3 };
/**
 * Same build as gold but in cold greys, which sets a lost challenge apart from a won one at the
 * same size.
 */
const pale = { fill: ['#ffffff', '#c8d0e8', '#8a92b8'], edge: '#2a2450', outline: '#ffffff', shadow: 3 };

export default {
  ...propIcons({ [props.PROVISIONS.id]: icon(draw.provisions()), [props.SUMMONS.id]: icon(draw.summons()) }),
  ...under(`${res}/`, {
    chapter: plate([148, 64], toneFrom('#6a4aa8'), { corner: 16, foot: 3 }),
    chapterChosen: plate([148, 64], tones.gold, { corner: 16, foot: 3 }),
    yuxi: draw.jadeSeal(),
    hufu: tigerTally(),
    qi: draw.banner(),
    feng: draw.omen('风', ['#bff4ff', '#2a9ad0']),
    lin: draw.omen('林', ['#c8f08a', '#2a8a3c']),
    shan: draw.omen('山', ['#e8c8a0', '#8a5a34']),
    huo: draw.omen('火', ['#ffb04a', '#d8281c']),
    hall: recruitHall(),
    battle: layers(rays(420), adjust(crossedSwords(), { scale: 3.4 }), lettering('开战', 92, gold)),
    success: lettering('过关斩将', 72, gold),
    failed: lettering('整军再战', 72, pale),
  }),
};
