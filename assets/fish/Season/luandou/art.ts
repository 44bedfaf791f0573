/*
 * Makes the pictures of the camp melee: the icon of the manual, the cards of its heroes and, under
 * the res folder, the camp titles, the battlefield and the words of a fight. The views build their
 * paths from the same keys, such as "versus", "victory" or "title_wei_off", so a key renamed here
 * must be renamed there as well.
 */
import { adjust, circle, icon, layers, lettering, mix, ownSheet, under } from '@game/assets/art';
import { propIcons } from '@game/assets/art/props/looks';
import { written } from '@game/assets/fish/fish/drawings/figures/strokes';
import { drawing, line, shape, solid } from '@game/assets/fish/fish/drawings/pen';
import { props } from '@game/common/props/campMelee';
import type { Hero } from '../heroes/heroCard';
import { heroCards } from '../heroes/heroCard';
import { CAMP_COLORS, type CampName } from '../season_1005/parts/look';
import { MELEE_HEROES } from '@game/common/data/meleeHeroes';
import { crossedSwords } from '../season_1005/image/drawings';
import { field } from './drawings';
import { FIELD } from './parts/look';

/**
 * Each row yields two pictures: 'wei' gives title_wei in white and title_wei_off in a darkened
 * camp colour without an edge.
 */
const TITLES: [camp: CampName, text: string][] = [
  ['wei', '曹魏榜'],
  ['shu', '蜀汉榜'],
  ['wu', '孙吴榜'],
];
/**
 * Used for both the "VS" and the victory.
 */
const gold = { fill: ['#fffbe0', '#ffd23c', '#f7901c'], edge: '#7a1410', outline: '#ffffff', shadow: 3 };
/**
 * Has the same outline and shadow as the gold style, so the two outcomes differ in colour alone.
 */
const pale = { fill: ['#ffffff', '#c8d4e8', '#8a9ab8'], edge: '#2a3450', outline: '#ffffff', shadow: 3 };

/** A book on the art of war. */
const manual = drawing(
  [92, 92],
  solid('M-30-34H26Q34-34 34-26V34H-22Q-30 34-30 26Z', ['#5aa8e8', '#1c5aa8'], '#0c2a5a'),
  shape('M-22 26H34V34H-22Q-30 34-30 30Q-30 26-22 26Z', '#fff6d8', '#0c2a5a'),
  solid('M-4-24H22V10H-4Z', ['#fffbe8', '#ffe2a0'], '#8a4504', written('兵', 9, -13, 17, '#b8281c')),
  line('M-22-30V24M-28-16H-20M-28 0H-20M-28 14H-20', '#ffe680', 3),
);

/**
 * The third item of a MELEE_HEROES row names the picture. The cast to Hero skips the compiler's
 * check, so that item must be a key of HEROES; any other value throws while the card is drawn.
 */
export default {
  ...propIcons({ [props.MANUAL.id]: icon(manual) }),
  ...ownSheet(
    'heroes',
    under('/fish/Season/luandou/card/', heroCards(MELEE_HEROES.map(([, , picture]) => picture as Hero))),
  ),
  ...under('/fish/Season/luandou/res/', {
    ...Object.fromEntries(
      TITLES.flatMap(([camp, text]) => [
        [`title_${camp}`, lettering(text, 26, { fill: '#ffffff', edge: '#5a1410' })],
        [`title_${camp}_off`, lettering(text, 26, { fill: mix(CAMP_COLORS[camp], '#200a10', 0.25), edge: 'none' })],
      ]),
    ),
    field: field(FIELD),
    swords: adjust(crossedSwords(), { scale: 2.5 }),
    versus: layers(
      adjust(circle(120, { radial: ['#ffe680', '#e8523c'] }, { stroke: '#ffd65a', strokeWidth: 6 }), { opacity: 0.9 }),
      lettering('VS', 84, gold),
    ),
    victory: lettering('大获全胜', 96, gold),
    defeat: lettering('惜败一筹', 96, pale),
  }),
};
