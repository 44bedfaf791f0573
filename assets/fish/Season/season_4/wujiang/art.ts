/*
 * Draws the hero pictures and troop-kind medallions and exports them keyed by path under one
 * folder. Each row of HEROES yields three pictures and each row of KINDS yields one; both end as
 * name and picture pairs merged into a single object. A hero's place in HEROES also selects its
 * lettering and its bust, so the order of the rows is data too.
 */
import { adjust, canvas, clip, emblem, lettering, medallion, rect, type ToneName, under } from '@game/assets/art';
import { type Hero, heroCard } from '../../heroes/heroCard';
import { bust } from '../totalHero/portraits';
import { ROAD_HEROES } from '@game/common/data/kingRoad';

/** By the heroes' initials, in the order of their ids. */
const HEROES: [initials: string, hero: Hero][] = [
  ['cc', 'caocao'],
  ['gj', 'guojia'],
  ['smy', 'simayi'],
  ['dw', 'dianwei'],
  ['xc', 'xuchu'],
];

const KINDS: [name: string, glyph: string, tone: ToneName][] = [
  ['dun', 'checked-shield', 'blue'],
  ['qiang', 'crossed-swords', 'red'],
  ['gong', 'high-shot', 'go'],
];

const letters = { fill: ['#ffffff', '#fff0a0 0.4', '#ffb81f'], edge: '#5a1a10', shadow: 2 };
const SMALL = 92;

/**
 * The index ties three lists together: guojia at 1 takes the name in ROAD_HEROES[1] and bust 2,
 * since busts count from 1. Moving a row in HEROES would give a hero another's name and face.
 * flatMap removes one level of nesting, leaving the pairs that Object.fromEntries needs.
 */
const pictures = HEROES.flatMap(([initials, hero], index) => [
  [`name_${initials}`, lettering(ROAD_HEROES[index][0], 40, letters)],
  [`icon_${initials}_1`, heroCard(hero)],
  [
    `icon_${initials}_2`,
    clip(canvas(SMALL, adjust(bust(index + 1), { scale: 1.02, at: [0, -2] })), rect(SMALL, '#fff', { corner: 14 })),
  ],
]);

export default under('/fish/Season/season_4/wujiang/', {
  ...Object.fromEntries(pictures),
  ...Object.fromEntries(KINDS.map(([name, glyph, tone]) => [`type_${name}`, medallion(emblem(glyph, 34), 48, tone)])),
});
