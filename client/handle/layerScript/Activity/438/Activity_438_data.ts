/*
 * Describes edition 438 of the worship event for its pages, with every lookup made by that number
 * so that config, commands and views belong together.
 */
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { WORSHIP_COMMANDS } from '@game/common/data/worship';
import { clearedTip, configOf, type Edition, redTypesOf, subViewsOf } from '../worship/Edition';

export { AiShenLvTaskEnum, AiShenSignAwardEnum as BingHuoSignAwardEnum } from '@game/common/data/worship';

export const Activity438Config = configOf(438);
export const Activity438RedType = redTypesOf(438);
export const { rule: Activity438RuleUrl, smallGift: Activity438SmallGiftUrl } = subViewsOf(438);

/**
 * The gift view is registered under 439. No tabColours are given, so readers of an edition cannot
 * count on them.
 */
export const edition: Edition = {
  config: Activity438Config,
  redTypes: Activity438RedType,
  commands: WORSHIP_COMMANDS[438],
  levelView: ViewConstantVals.ACTIVITY_438,
  giftView: ViewConstantVals.ACTIVITY_439,
  ruleView: Activity438RuleUrl,
  smallGiftView: Activity438SmallGiftUrl,
  allPassedTip: clearedTip('双剑'),
  loveColours: ['#FF0000', '#FFFFFF', '#A3F7FF'],
};
