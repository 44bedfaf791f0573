/*
 * Describes edition 436 of the worship event for its pages: config, red types, commands, views and
 * colours, all looked up by the same number.
 */
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { WORSHIP_COMMANDS } from '@game/common/data/worship';
import { clearedTip, configOf, type Edition, redTypesOf, subViewsOf } from '../worship/Edition';

export {
  AiShenLvTaskEnum as MTLvTaskEnum,
  AiShenSignAwardEnum as BingHuoSignAwardEnum,
} from '@game/common/data/worship';

export const Activity436Config = configOf(436);
export const Activity436RedType = redTypesOf(436);
export const { rule: Activity436RuleUrl } = subViewsOf(436);

/**
 * The gift view has the next number, 437. No smallGiftView is given, so code that reads an edition
 * must allow for its absence.
 */
export const edition: Edition = {
  config: Activity436Config,
  redTypes: Activity436RedType,
  commands: WORSHIP_COMMANDS[436],
  levelView: ViewConstantVals.ACTIVITY_436,
  giftView: ViewConstantVals.ACTIVITY_437,
  ruleView: Activity436RuleUrl,
  allPassedTip: clearedTip('爱神'),
  loveColours: ['#FF1A1A', '#FFFFFF', '#FFFFFF'],
  tabColours: ['#A5361C', '#FFFFFF'],
};
