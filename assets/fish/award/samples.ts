/*
 * Builds the data with which the award views can be opened on their own. Small helpers pair a view
 * with a function that yields its data, and the table at the end names the cases. The views expect
 * different shapes, from a plain list of props to an encoded message.
 */
import type { Sample, Samples } from '@game/assets/Sample';
import type { OpenedPackage } from '@game/client/handle/layerScript/award/OpenItemScript';
import type { Purchase } from '@game/client/handle/layerScript/award/PaySuccessLayerScript';
import type { AwardViewData } from '@game/client/util/gameutil/awards';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { PropId, PROPS } from '@game/common/data/props';
import { buildProto } from '@game/common/proto';

const popUp = (items: AwardViewData['items'], use: AwardViewData['use'] = '0'): Sample => ({
  loggedIn: true,
  view: ViewConstantVals.OPENAWARDLAYER,
  data: (): AwardViewData => ({ items, use, bLock: false, bOpenUse: true }),
});

const receipt = (purchase: Purchase): Sample => ({
  loggedIn: true,
  view: ViewConstantVals.PAYSUCCESS,
  // Hands out the same object at each call, so a view that changed it would change the next
  // opening too.
  data: () => purchase,
});

/**
 * Skips the first six props: a count of 7 takes the indexes 6 to 12, three pieces of each. A PROPS
 * list that is too short gives fewer, without an error.
 */
const someProps = (count: number) => PROPS.slice(6, 6 + count).map(({ id }) => ({ id, cnt: 3 }));
const opened = (nUse: number, items: OpenedPackage['items']): Sample => ({
  loggedIn: true,
  view: ViewConstantVals.OPENITEM,
  data: () => ({ nUse, items }),
});
/**
 * The rise skips a level, from 2 to 4, so the view has to cope with more than one step.
 */
const VIP_RISE = { oldVip: 2, newVip: 4, lastTotalPayMoney: 40, currentTotalPayMoney: 420 };

export const samples: Samples = {
  openedPackage: opened(0, someProps(7)),
  openedForUse: opened(1, [{ id: PropId.LUCKY_CHEST, cnt: 1 }]),
  awardsFlyHome: { loggedIn: true, view: ViewConstantVals.AWARDANI, data: () => someProps(7) },
  bigAward: {
    view: ViewConstantVals.AWARDTYPE1,
    data: () => ({ style: 'purple', title: 'fish/award/res/gained', score: 8_880_000 }),
  },
  vipLevelUp: {
    loggedIn: true,
    view: ViewConstantVals.VIPLEVELUPLAYERVIEW,
    // This view takes the encoded message, not the plain object.
    data: () => ({ respData: buildProto.VipChangeResp.encode(VIP_RISE) }),
  },
  awardOne: popUp([{ id: PropId.SCORE, cnt: 30_000 }]),
  awardPages: popUp(PROPS.slice(6, 17).map(({ id }, index) => ({ id, cnt: index + 1 }))),
  awardUse: popUp([{ id: PropId.LUCKY_CHEST, cnt: 1 }], '1'),
  paidScore: receipt({ isProp: false, data: { score: 60_000, newHmoney: 24, newNextMember: 2 } }),
  paidProp: receipt({ isProp: true, data: { itemId: PropId.LUCKY_CHEST, count: 2, hmoney: 24, nmember: 2 } }),
  paidExtras: receipt({ isProp: true, extra: true, data: PROPS.slice(6, 10).map(({ id }) => ({ id, count: 20 })) }),
};
