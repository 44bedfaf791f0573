/*
 * Describes how to open the welfare, daily, festival, VIP and sign-in gift views with sample data.
 * Some entries name a view and its data, while others send a request themselves.
 */
import type { Sample, Samples } from '@game/assets/Sample';
import { Welfare } from '@game/client/handle/layerScript/channel/weChat/welfare';
import { WebSocketUtil } from '@game/client/net/WebSocketUtil';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { buildProto, CmdCode } from '@game/common/proto';

/**
 * Daily and festival gifts share one view; the number passed as its data tells them apart.
 */
const linkGift = (giftType: number): Sample => ({
  loggedIn: true,
  view: Views.QQZONEEVERYDAYVIEW,
  data: () => giftType,
});

export const samples: Samples = {
  weChatWelfare: { view: Views.WEFLAREGIFT, data: () => ({ type: Welfare.collect }) },
  qzoneDaily: linkGift(0),
  qzoneFestival: linkGift(2),
  qzoneDailyTaken: {
    ...linkGift(0),
    // Added to the fields spread from linkGift(0), which stay in place.
    show: () => WebSocketUtil.sendLoginMsg(CmdCode.QZONE_DAILY_GIFT),
  },
  qzoneVip: {
    loggedIn: true,
    show() {
      // The request carries vipLevel 2 and goes out before the view is opened.
      WebSocketUtil.sendLoginMsg(CmdCode.QZONE_USER_INFO, buildProto.QQzoneUserInfoReq.encode({ vipLevel: 2 }));
      void PopLayerManger.popView(Views.QQZONEVIPGIFTVIEW);
    },
  },
  qzoneSignIn: {
    loggedIn: true,
    view: Views.QQZONESIGNTIPSVIEW,
    data: () => ({ str: '分享给好友，今日奖励<color=#d9342b>翻倍</c>！' }),
  },
};
