/*
 * Draws the poster pages of the activity centre and gathers them in one map from asset path to
 * picture. Each row of the table goes through posterArt, which makes the page's button for the
 * list, its ground with the title, and its hero. A hero given as a function is called there, then
 * flipped and tilted, while a number picks one of the room's figures, which stays upright.
 */
import { type Art, canvas, type Picture } from '@game/assets/art';
import { goldenToad } from '@game/assets/fish/fish/drawings/bosses';
import { clam, goldenTurtle } from '@game/assets/fish/fish/drawings/creatures';
import { dolphin, goldenWhale, seal } from '@game/assets/fish/fish/drawings/hunters';
import { sized } from '@game/assets/fish/fish/drawings/pen';
import { prizeCarp } from '@game/assets/fish/fish/drawings/reefFish';
import { portrait } from '@game/assets/fish/fish/species/puppetArt';
import { pilot } from '@game/assets/fish/smallGames/bulletGo/art';
import { farmer } from '../211/drawings';
import { starFairy } from '../216/drawings';
import { diver } from '../233/drawings';
import { tycoon } from '../240/drawings';
import { furnace } from '../305/drawings';
import { type Poster, posterArt } from './pageArt';

/** A hero who stands upright needs a wider ground, since heroes are sized by their width. */
const roomy = (draw: () => Picture) => () => canvas(380, draw());

/** The pages that are a poster, by activity type. */
const POSTERS: Record<number, Poster> = {
  22: ['hoard', '首购加赠', '#e8493c', goldenWhale, 'money-bag', 'coin'],
  23: ['palace', '满额有礼', '#8a4fe0', goldenToad, 'wrapped-gift', 'ribbon'],
  25: ['harbour', '限时加送', '#1f8fe0', dolphin, 'hourglass-not-done', 'coin'],
  203: ['reef', '购豆送礼', '#e0559f', clam, 'bullseye', 'snowflake'],
  211: ['meadow', '勤劳致富', '#4aa83a', roomy(farmer), 'seedling', 'sheaf-of-rice'],
  216: ['heaven', '许愿树', '#5a55d6', roomy(starFairy), 'tanabata-tree', 'glowing-star'],
  226: ['fair', '多倍券日', '#c2308a', prizeCarp, 'credit-card', 'star'],
  230: ['harbour', '炮弹夺宝', '#46679c', roomy(() => pilot), 'bomb', 'joker'],
  233: ['reef', '收集大战', '#2f9c98', roomy(() => portrait(diver())), 'puzzle-piece', 'spiral-shell'],
  238: ['hoard', '摇钱树', '#1f9a55', goldenTurtle, 'deciduous-tree', 'coin'],
  240: ['harbour', '掷骰闯岛', '#7a3fb0', roomy(tycoon), 'game-die', 'money-with-wings'],
  300: ['heaven', '红包来了', '#d42a3a', 111, 'red-envelope', 'red-envelope'],
  305: ['hoard', '试炼夺宝', '#23509e', furnace, 'compass', 'crown'],
};

/**
 * The table's key becomes part of each path, so row 22 fills /fish/activity/22/poster/ and rows
 * don't overwrite each other. Spreading a list into Object.assign loses the types, which is why
 * the result is cast to Art.
 */
export default Object.assign(
  { '/fish/activity/centre/resting': sized(seal(), 220, { shadow: 4 }) },
  ...Object.entries(POSTERS).map(([type, look]) => posterArt(type, look)),
) as Art;
