/*
 * Puts together the one edition object of this worship activity: config, commands, views, texts
 * and colours.
 */
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { WORSHIP_COMMANDS } from '@game/common/data/worship';
import { configOf, type Edition, redTypesOf, subViewsOf } from '../worship/Edition';

export { AiShenLvTaskEnum, AiShenSignAwardEnum } from '@game/common/data/worship';

/**
 * Config and red types are made for 403, while the commands and the rule and small gift views are
 * taken for 402; the two numbers are not interchangeable.
 */
export const Activity403Config = configOf(403);
export const Activity403RedType = redTypesOf(403);
export const { rule: Activity402RuleUrl, smallGift: Activity402SmallGiftUrl } = subViewsOf(402);

export const edition: Edition = {
  config: Activity403Config,
  redTypes: Activity403RedType,
  commands: WORSHIP_COMMANDS[402],
  levelView: ViewConstantVals.ACTIVITY_403,
  giftView: ViewConstantVals.ACTIVITY_404,
  ruleView: Activity402RuleUrl,
  smallGiftView: Activity402SmallGiftUrl,
  allPassedTip: '恭喜您!您已完成全部的爱神关卡!',
  loveColours: ['#FF0000', '#FFFFFF', '#FFFFFF'],
  tabColours: ['#A5361C', '#FFBFDA'],
};
