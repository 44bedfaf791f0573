/*
 * Gathers the treasure hunt's pictures under its own path, from which the entrance and the game
 * view take them.
 */
import { adjust, circle, emoji, glow, icon, layers, lettering, ownSheet, under } from '@game/assets/art';
import * as draw from './drawings';
import { look } from './parts/look';

/**
 * One style for the three captions, so that they match.
 */
const letters = { fill: ['#fffbe0', '#ffd23c', '#f7901c'], edge: '#0a4a66', outline: '#ffffff', shadow: 3 };

/**
 * The chest is drawn twice: at 0.46 scale with a caption for the entrance, and at full size for
 * the view.
 */
export default under(`${look}/`, {
  ...ownSheet('entrance', { entrance: icon(adjust(draw.chest(), { scale: 0.46 }), '巨物探宝', 100) }),
  'icon/icon1': draw.gold(),
  'icon/icon2': draw.mermanToken(),
  'icon/icon3': draw.silver(),
  'icon/icon4': draw.skull(),
  cover: draw.doubloon(),
  heart: emoji('red-heart', 44, { outline: '#ffffff' }),
  curse: layers(glow(90, '#b04bff'), circle(30, { radial: ['#ffffff', '#c86bff', '#4a1090'] })),
  title: lettering('巨物探宝', 66, letters),
  over: lettering('探宝结束', 88, letters),
  won: lettering('满载而归', 72, letters),
  chart: draw.chart(),
  merman: draw.merman(),
  chest: draw.chest(),
});
