/*
 * Lists the screens of activity 447 as samples: each entry names a view, some with the scenario it
 * belongs to and the data it opens with. View names come from the activity's own config and from
 * the shared view constants, so a sample opens the same view the config names. Data is given as
 * functions, so no award list is built when the module loads.
 */
import type { Samples } from '@game/assets/Sample';
import { Activity447Config } from '@game/client/handle/layerScript/Activity/447/Activity447Data';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { score } from '@game/common/data/props';
import { props } from '@game/common/props/activity447';

const { PLAYER, RULE, TIPS, AWARDTIPS, GIFT, GIFTCUSTOMTIPS, BATTLEPASSGIFT, RANK, SIGN, TASK, BATTLEPASS } =
  Activity447Config.SubView;

const { HLDJ, HCSL } = Activity447Config.SubView.PlayerMethod;

export const samples: Samples = {
  act447: { scenario: '447', view: ViewConstantVals.ACTIVITY_447 },
  act447AD: { view: ViewConstantVals.ACTIVITY_447AD },
  act447Party: { scenario: 'dragonPartyBegins', view: PLAYER },
  act447Rule: { view: RULE, data: () => '1. 活动期间每日可选一句祝福签到。' },
  act447Tips: { view: TIPS, data: () => ({ str: '点睛笔道具不足!' }) },
  act447AwardTips: {
    view: AWARDTIPS,
    data: () => ({ str: '惟妙惟肖', award: [score(20_000), { id: props.FOOD.id, count: 5 }] }),
  },
  act447Gift: { scenario: '447', view: GIFT },
  act447GiftCustomTips: {
    scenario: '447',
    view: GIFTCUSTOMTIPS,
    // Offers each entry of the props table as a choice whose award is 25 of the same prop, so a
    // prop added to the table joins the list by itself.
    data: () => ({ type: 1, chooseList: Object.values(props).map(({ id }) => ({ id, award: { id, count: 25 } })) }),
  },
  act447PassGift: {
    scenario: '447',
    view: BATTLEPASSGIFT,
    // The numbers 1 to 3 only set how many packs there are; each pack gets its own list with one
    // award.
    data: () => [1, 2, 3].map(() => [{ id: -1, count: 500_000 }]),
  },
  act447Pass: { scenario: '447', view: BATTLEPASS },
  act447Draw: { scenario: '447', view: HLDJ },
  act447Merge: { scenario: '447', view: HCSL },
  act447Task: { scenario: 'dragonPartyBegins', view: TASK },
  act447Sign: { scenario: '447', view: SIGN },
  act447Rank: { scenario: '447', view: RANK },
};
