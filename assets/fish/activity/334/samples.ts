/*
 * Lists the activity's views with made-up data, so each can be opened on its own. Data comes from
 * functions, and its shape follows what the view expects: an object, an array or a plain string.
 */
import type { Samples } from '@game/assets/Sample';
import { BingXueViewConstantVals } from '@game/client/handle/layerScript/Activity/334/BingXueConstanVals';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { PropId, score } from '@game/common/data/props';

const { RuleLayer, PKLayer, PKLevelLayer, PKEndLayer, ElkAwardLayer } = BingXueViewConstantVals;
const resp = { abUser: 2, hisName: '浪里白条', hisAvatar: '3', pkMinutes: 60, winSnowBall: 60 };
/**
 * Each level gives 500 times its number in score plus two diamonds, so level 2 yields 1000 and
 * level 5 yields 2500.
 */
const levels = [2, 3, 4, 5].map(level => ({ level, awards: [score(500 * level), { id: PropId.DIAMOND, count: 2 }] }));

export const samples: Samples = {
  act334: { scenario: '334', view: ViewConstantVals.ACTIVITY_334 },
  act334Rule: { view: RuleLayer, data: () => ({ msg: '1. 每5个雪球可培养雪人1次。' }) },
  act334Challenge: { scenario: '334', view: PKLayer, data: () => ({ challenger: false, resp }) },
  act334Levels: { loggedIn: true, view: PKLevelLayer, data: () => levels },
  act334Outcome: { view: PKEndLayer, data: () => '您培养了21次\n浪里白条培养了12次\n挑战获胜，获得60个雪球！' },
  act334Odds: { view: ElkAwardLayer, data: () => '每次寻宝消耗1把冰晶钥匙。' },
};
