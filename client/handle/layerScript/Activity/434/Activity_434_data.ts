/*
 * Describes edition 434 of the worship event as one object of config, commands, views, tip and
 * colours, which the edition's pages hand to their shared base classes. The lookups all take 434,
 * so that number must stay the same throughout.
 */
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { WORSHIP_COMMANDS } from '@game/common/data/worship';
import { clearedTip, configOf, type Edition, redTypesOf, subViewsOf } from '../worship/Edition';

export {
  AiShenLvTaskEnum as MTLvTaskEnum,
  AiShenSignAwardEnum as BingHuoSignAwardEnum,
} from '@game/common/data/worship';

/**
 * The value belongs to 434, whatever number the name bears.
 */
export const Activity403Config = configOf(434);
export const Activity403RedType = redTypesOf(434);
export const { rule: Activity434RuleUrl, smallGift: Activity434SmallGiftUrl } = subViewsOf(434);

export const edition: Edition = {
  config: Activity403Config,
  redTypes: Activity403RedType,
  commands: WORSHIP_COMMANDS[434],
  levelView: ViewConstantVals.ACTIVITY_434,
  giftView: ViewConstantVals.ACTIVITY_435,
  ruleView: Activity434RuleUrl,
  smallGiftView: Activity434SmallGiftUrl,
  allPassedTip: clearedTip('骑士闯关'),
  loveColours: ['#FF1A1A', '#BCEEFF', '#BCEEFF'],
  tabColours: ['#A5361C', '#0641A4'],
};
