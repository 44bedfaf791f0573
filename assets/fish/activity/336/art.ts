/*
 * Gathers the activity's pictures into one object keyed by name. It joins the common event look
 * with the prop icons, the numbered monster pictures and a few frames and boxes for its own views.
 * The drawings come from the neighbouring modules; this code decides their names, colours and
 * stretchable borders.
 */
import { BACKDROP_SIZE, eventLook, icon, oneByOne, rect, sliced, under } from '@game/assets/art';
import { propIcons } from '@game/assets/art/props/looks';
import { props } from '@game/common/props/activity336';
import { lacquer, spark } from '../kit/place';
import * as draw from './drawings';
import { monsters } from './monsters';
import { look } from './parts/look';

const face = eventLook(look, {
  title: '幽冥圣地',
  letters: { fill: ['#f4fffc', '#8affea', '#3cc8d8'], edge: '#1c0c50' },
  backdrop: draw.netherworld(BACKDROP_SIZE),
  ground: draw.shadeWall(),
  drift: spark('#6affe0'),
  stuff: lacquer,
  frame: { top: '#3c5cb8', bottom: '#1c2468', rim: '#6affe0', edge: '#0c0c3c', ink: '#ffffff' },
  paper: '#eceaff',
  figure: draw.ferryman(),
  sideType: 336,
  token: draw.spectralFlame(),
});

/**
 * Monster pictures are named by position starting from 1, so the first entry of monsters becomes
 * 1; reordering that list changes which picture each number shows. The frames' slice borders of 22
 * to 26 are wider than their corners of 16 to 18, which keeps the rounding out of the stretched
 * middle. The ring and light frames differ only in fill: one is fully transparent, the other
 * faintly tinted.
 */
export default {
  ...face,
  ...propIcons({
    [props.KEY.id]: icon(draw.boneKey()),
    [props.FLAME.id]: icon(draw.spectralFlame()),
    [props.FEATHER.id]: icon(draw.nightFeather()),
  }),
  ...oneByOne(
    under(`${look}/res/tujian/`, Object.fromEntries(monsters.map((monster, index) => [`${index + 1}`, monster]))),
  ),
  ...under(`${look}/`, {
    half: sliced(rect([150, 62], ['#ffffff', '#bcd8ff'], { corner: 18, stroke: '#6affe0', strokeWidth: 3 }), 22),
    casket: draw.casket(),
    card: sliced(rect([130, 170], ['#4a3c9a', '#241a5c'], { corner: 16, stroke: '#8a9cf0', strokeWidth: 3 }), 24),
    ring: sliced(rect([110, 110], '#6affe000', { corner: 18, stroke: '#3cffd8', strokeWidth: 6 }), 26),
    light: sliced(rect([110, 110], '#6affe033', { corner: 18, stroke: '#3cffd8', strokeWidth: 6 }), 26),
  }),
};
