/*
 * Lists sample openings of this activity's views, each with the view and, where needed, a
 * scenario, a login flag or a function that yields its data.
 */
import type { Samples } from '@game/assets/Sample';
import { Activity445Config } from '@game/client/handle/layerScript/Activity/445/Activity445Data';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { PropId } from '@game/common/data/props';

const { Rule, TOKEN_GIFT, LADDER_TIPS, SIGN_TIPS } = Activity445Config.SubView;
const { GOLD_MISSILE, SILVER_MISSILE, SCORE, DIAMOND, LOCK, FREEZE, LAMP } = PropId;
/**
 * Seven awards of two each. The token gift sample takes the first 2, 3 and 4 of them, the ladder
 * tips take them all.
 */
const awards = [GOLD_MISSILE, SILVER_MISSILE, SCORE, DIAMOND, LOCK, FREEZE, LAMP].map(id => ({ id, count: 2 }));

export const samples: Samples = {
  act445: { scenario: '445', view: ViewConstantVals.ACTIVITY_445 },
  act445AD: { view: ViewConstantVals.ACTIVITY_445AD },
  act445Rule: { view: Rule, data: () => '1. 每日签到、完成任务可获得好运锤。' },
  act445TokenGift: { scenario: '445', view: TOKEN_GIFT, data: () => [2, 3, 4].map(count => awards.slice(0, count)) },
  act445LadderTips: { loggedIn: true, view: LADDER_TIPS, data: () => ({ awards, tipStr: '恭喜您成功登上天梯8层!' }) },
  act445SignTips: { view: SIGN_TIPS },
};
