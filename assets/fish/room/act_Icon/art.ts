import {
  adjust,
  canvas,
  circle,
  emoji,
  fromTable,
  glow,
  lettering,
  oneByOne,
  type Picture,
  under,
} from '@game/assets/art';
import { ACTIVITY_LOOKS } from './activityLooks';

/** A glyph in a bubble of light, over its caption. */
const badge = ([glyph, caption]: readonly [string, string]): Picture =>
  canvas(
    [88, 88],
    glow(86, '#ffffff', { at: [0, 6], opacity: 0.45 }),
    circle(68, { radial: ['#ffffff10', '#bfe9ff30 0.8', '#ffffff90'] }, { at: [0, 8] }),
    adjust(emoji(glyph, 56), { shadow: 2, at: [0, 10] }),
    lettering(caption, 20, { fill: ['#ffffff', '#ffe9a0'], at: [0, -30] }),
  );

export default under('/fish/room/act_Icon/', {
  ...oneByOne(under('act_', fromTable(ACTIVITY_LOOKS, badge))),
  ...oneByOne({ 'act_10-2': badge(['wrapped-gift', '首充礼包']) }),
  giftGroup: badge(['wrapped-gift', '特惠礼包']),
  moreGroup: badge(['circus-tent', '更多活动']),
  festival: badge(['fireworks', '限时活动']),
  newYearGround: circle(76, { radial: ['#ff6a4a', '#c41f2a'] }, { stroke: '#ffd65a', strokeWidth: 3 }),
});
