import {
  adjust,
  alpha,
  type Art,
  bubble,
  canvas,
  clip,
  emoji,
  glow,
  lettering,
  ownSheet,
  path,
} from '@game/assets/art';
import { type Picture, rays, rect, sparkle, toneFrom, under } from '@game/assets/art';
import { goldenToad, octopusKing, pirateCrab } from '@game/assets/fish/fish/drawings/bosses';
import {
  clam,
  crab,
  goldenTurtle,
  greenTurtle,
  jellyfish,
  lobster,
  squid,
} from '@game/assets/fish/fish/drawings/creatures';
import { dolphin, goldenWhale, seal, silverShark } from '@game/assets/fish/fish/drawings/hunters';
import { dragon, mermaid } from '@game/assets/fish/fish/drawings/legends';
import { sized } from '@game/assets/fish/fish/drawings/pen';
import { prizeCarp, puffer } from '@game/assets/fish/fish/drawings/reefFish';
import { PAGE_SIZE } from './measures';
import { centreRow } from './rowArt';

type Look = [title: string, color: string, hero: () => Picture, thing: string, litter: string];

/** The pages that are a poster, by activity type. */
const POSTERS: Record<number, Look> = {
  22: ['首购加赠', '#e8493c', goldenWhale, 'money-bag', 'coin'],
  23: ['满额有礼', '#8a4fe0', goldenToad, 'wrapped-gift', 'ribbon'],
  25: ['限时加送', '#1f8fe0', dolphin, 'hourglass-not-done', 'coin'],
  203: ['购豆送礼', '#e0559f', clam, 'bullseye', 'snowflake'],
  211: ['勤劳致富', '#4aa83a', greenTurtle, 'seedling', 'sheaf-of-rice'],
  214: ['有奖问卷', '#2aa7b8', squid, 'memo', 'pencil'],
  215: ['私人房卡', '#c9782e', crab, 'house', 'key'],
  216: ['许愿树', '#5a55d6', mermaid, 'tanabata-tree', 'glowing-star'],
  222: ['钻石雨', '#14a085', jellyfish, 'gem-stone', 'gem-stone'],
  225: ['道具狂欢', '#ef8a1c', puffer, 'rocket', 'snowflake'],
  226: ['双倍卡日', '#c2308a', prizeCarp, 'credit-card', 'star'],
  230: ['炮弹夺宝', '#46679c', silverShark, 'bomb', 'joker'],
  233: ['收集大战', '#2f9fd0', octopusKing, 'puzzle-piece', 'spiral-shell'],
  238: ['摇钱树', '#1f9a55', goldenTurtle, 'deciduous-tree', 'coin'],
  240: ['大富翁', '#7a3fb0', pirateCrab, 'game-die', 'money-with-wings'],
  300: ['红包来了', '#d42a3a', lobster, 'red-envelope', 'red-envelope'],
  305: ['试炼夺宝', '#23509e', dragon, 'compass', 'crown'],
};

const SPOTLIGHT = [205, 10] as const;
const LITTER = [
  [104, 196, 40, 20],
  [318, 186, 54, -16],
  [330, -110, 44, 24],
  [-318, -150, 50, -20],
  [-266, -176, 34, 14],
];

/** A stretch of sea in the activity's colour, with its title and its things drifting about. */
function ground([title, color, , , litter]: Look): Picture {
  const { top, bottom, edge, rim } = toneFrom(color);
  const scenery = canvas(
    PAGE_SIZE,
    rect(PAGE_SIZE, [top, `${bottom} 0.7`, edge]),
    rays(1000, '#ffffff', { at: SPOTLIGHT, opacity: 0.3, count: 16 }),
    glow(440, '#ffffff', { at: SPOTLIGHT, opacity: 0.6 }),
    path(PAGE_SIZE, 'M0 392Q130 350 290 392T724 366V484H0Z', [alpha(edge, 0.3), alpha(edge, 0.6)]),
    path(PAGE_SIZE, 'M0 426Q200 446 400 418T724 424V484H0Z', [alpha(edge, 0.7), edge]),
    ...LITTER.map(([x, y, size, rotate]) => emoji(litter, size, { at: [x, y], rotate, shadow: 2 })),
    adjust(bubble(26), { at: [-330, 206] }),
    adjust(bubble(14), { at: [-308, 224] }),
    sparkle(36, '#fff', { at: [236, 200] }),
    sparkle(24, '#fff', { at: [84, -150] }),
    lettering(title, 76, { fill: ['#ffffff', '#fff3c0 0.45', '#ffc93c'], edge, shadow: 4, rotate: 3, at: [-135, 168] }),
  );
  const frame = { corner: 22 };
  return canvas(
    PAGE_SIZE,
    clip(scenery, rect(PAGE_SIZE, '#fff', frame)),
    rect(PAGE_SIZE, 'none', { ...frame, stroke: rim, strokeWidth: 3 }),
  );
}

const hero = ([, , figure, thing]: Look): Picture =>
  canvas(
    320,
    adjust(sized(figure(), 264, { flip: true, rotate: -12 }), { outline: '#ffffff', shadow: 5, at: [0, 36] }),
    emoji(thing, 116, { outline: '#ffffff', shadow: 4, at: [-20, -92], rotate: 8 }),
  );

const posterArt = ([type, look]: [string, Look]): Art => ({
  ...centreRow(type, look[3], look[0]),
  ...ownSheet(type, under(`/fish/activity/${type}/poster/`, { ground: ground(look), hero: hero(look) })),
});

export default Object.assign(
  { '/fish/activity/centre/resting': sized(seal(), 220, { shadow: 4 }) },
  ...Object.entries(POSTERS).map(posterArt),
) as Art;
