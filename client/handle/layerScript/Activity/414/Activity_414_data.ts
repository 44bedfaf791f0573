/*
 * Gathers what sets event 414 apart into one edition object, which its page classes share. The
 * commands, the sub-views and the red types are all looked up by 414.
 */
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { WORSHIP_COMMANDS } from '@game/common/data/worship';
import { clearedTip, configOf, type Edition, redTypesOf, subViewsOf } from '../worship/Edition';

export { AiShenLvTaskEnum, AiShenSignAwardEnum as BingHuoSignAwardEnum } from '@game/common/data/worship';

/**
 * This and the red types below are built from 414, whatever number their names bear.
 */
export const Activity403Config = configOf(414);
export const Activity403RedType = redTypesOf(414);
export const { rule: Activity414RuleUrl, smallGift: Activity414SmallGiftUrl } = subViewsOf(414);

export const edition: Edition = {
  config: Activity403Config,
  redTypes: Activity403RedType,
  commands: WORSHIP_COMMANDS[414],
  levelView: ViewConstantVals.ACTIVITY_414,
  giftView: ViewConstantVals.ACTIVITY_415,
  ruleView: Activity414RuleUrl,
  smallGiftView: Activity414SmallGiftUrl,
  allPassedTip: clearedTip('女皇'),
  loveColours: ['#FF0000', '#FFFFFF', '#FFFFFF'],
  tabColours: ['#A5361C', '#0641A4'],
};
