/*
 * Gathers the event's pictures into one table of name and picture. The common pieces come from
 * packLook, the icons of the two props from propIcons, and the rest are put under the look path,
 * where the event's panels ask for them by name. The drawings themselves are made elsewhere.
 */
import { adjust, BACKDROP_SIZE, captioned, fromTable, icon, oneByOne, under } from '@game/assets/art';
import { propIcons } from '@game/assets/art/props/looks';
import { props } from '@game/common/props/activity441';
import { lacquer, spark } from '../kit/place';
import { dumplingPicture, oar, raceBoat } from '../dragonBoats/drawings';
import { packLook } from '../kit/packLook';
import * as draw from './drawings';
import { look } from './parts/look';

/**
 * A later spread replaces an earlier entry of the same key. The team number ties the entries
 * together: team 1 has the caption team1, its gold twin team1-chosen, and boat1, painted with
 * JEWEL_SKINS[1] and JEWELS[1].
 */
export default {
  ...packLook(look, {
    title: '龙舟争霸',
    letters: { fill: ['#ffffff', '#ffe9a0', '#ffb84a'], edge: '#3c1c84' },
    backdrop: draw.eve(BACKDROP_SIZE),
    ground: draw.warBoat(),
    drift: spark('#ffe27a'),
    stuff: lacquer,
    frame: { top: '#8a74f0', bottom: '#3f2ca4', rim: '#ffd98a', edge: '#1e1460', ink: '#ffffff' },
    paper: '#f4f0ff',
    figure: draw.captain(),
    token: draw.horn(),
  }),
  ...propIcons({ [props.HORN.id]: icon(adjust(draw.horn(), { scale: 0.9 })), [props.BADGE.id]: icon(draw.badge()) }),
  ...oneByOne({ [`${look}/441_icon`]: icon(dumplingPicture()) }),
  ...under(`${look}/`, {
    treasure: draw.treasure(),
    angler: draw.angler(),
    rod: draw.rod(),
    carp: draw.carp(),
    lilyPad: draw.lilyPad(),
    pond: draw.pond([760, 484]),
    oar: oar(),
    ...fromTable({ team0: '绿翡翠号', team1: '红玛瑙号', team2: '蓝宝石号' }, name =>
      captioned(name, [150, 46], 'navy'),
    ),
    ...fromTable({ 'team0-chosen': '绿翡翠号', 'team1-chosen': '红玛瑙号', 'team2-chosen': '蓝宝石号' }, name =>
      captioned(name, [150, 46], 'gold'),
    ),
    ...Object.fromEntries(draw.JEWEL_SKINS.map((skin, team) => [`boat${team}`, raceBoat(skin, draw.JEWELS[team])])),
  }),
};
