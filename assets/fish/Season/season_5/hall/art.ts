/*
 * Gathers the pictures of the season's hall: banners, generals and page buttons. The hall view
 * builds its paths from the names of sides and pages, so these keys have to match its SIDES and
 * PAGES.
 */
import { emoji, under } from '@game/assets/art';
import { heroFigure } from '../../heroes/heroCard';
import { banner } from './drawings';

const button = (glyph: string) => emoji(glyph, 84, { outline: '#ffffff', shadow: 3 });

export default under('fish/Season/season_5/hall/', {
  shu: banner('#d8432e', '蜀吴'),
  wei: banner('#3a6ae0', '曹魏'),
  shuGeneral: heroFigure('zhouyu'),
  weiGeneral: heroFigure('caocao'),
  pass: button('ticket'),
  tasks: button('clipboard'),
  exchange: button('balance-scale'),
  gift: button('wrapped-gift'),
  rank: button('trophy'),
  adventure: button('scroll'),
});
