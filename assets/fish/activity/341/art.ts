/*
 * Maps asset paths to pictures for the firecracker event. A shared pack look gives the common
 * pieces, and to these are added the prop icons, two kinds of cell, seven day captions and the
 * firework bursts. The drawings module makes the pictures, and the look folder is the prefix of
 * the event's own keys.
 */
import { adjust, BACKDROP_SIZE, fromTable, icon, numbered, rect, sliced, under } from '@game/assets/art';
import { propIcons } from '@game/assets/art/props/looks';
import { props } from '@game/common/props/activity341';
import { packLook } from '../kit/packLook';
import { confetti, lacquer } from '../kit/place';
import * as draw from './drawings';
import { look } from './parts/look';

/**
 * Kept apart from the export so that the event's own entries are spread after it and win where a
 * key is the same.
 */
const face = packLook(look, {
  title: '爆竹庆新春',
  letters: { fill: ['#fffde0', '#ffe05a 0.5', '#ff9a1c'], edge: '#a8102c' },
  backdrop: draw.templeFair(BACKDROP_SIZE),
  ground: draw.fairFence(),
  drift: confetti('#ff3c3c', '#ffd23c', '#ff7a5a'),
  stuff: lacquer,
  frame: { top: '#ff6a5c', bottom: '#c41f3a', rim: '#ffe08a', edge: '#5c0a1e', ink: '#ffffff' },
  paper: '#fff4e0',
  figure: draw.lionPuffer(),
  short: '爆竹迎春',
  sideType: 341,
  token: draw.firecrackers(),
});

/**
 * The slice border of 20 is wider than the corner radius of 16, so a stretched cell keeps its
 * round corners.
 */
const cell = (top: string, bottom: string, stroke: string) =>
  sliced(rect(96, [top, bottom], { corner: 16, stroke, strokeWidth: 3 }), 20);

/**
 * In the burst table the inner look is a row of BURSTS, a colour and perhaps a droop flag, and
 * hides the imported folder name.
 */
export default {
  ...face,
  ...propIcons({
    [props.FIRECRACKER.id]: icon(adjust(draw.firecrackers(), { scale: 0.82 })),
    [props.SMALL_FIREWORK.id]: icon(adjust(draw.smallFirework(), { scale: 0.9 })),
    [props.BIG_FIREWORK.id]: icon(draw.bigFirework()),
    [props.SUPER_FIREWORK.id]: icon(adjust(draw.superFirework(), { scale: 0.72 })),
  }),
  ...under(`${look}/`, {
    ownSeal: draw.ownSeal(),
    normalCell: cell('#fffdf2', '#ffe9c0', '#e8c183'),
    superCell: cell('#fff2a8', '#ffb43a', '#d8602c'),
  }),
  ...under(`${look}/day/`, numbered(1, 7, draw.dayPlate)),
  ...under(
    `${look}/burst/`,
    fromTable(draw.BURSTS, look => draw.burst(...look)),
  ),
};
