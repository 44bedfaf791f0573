/*
 * Ties each page of the VIP centre to the command that asks for its data and the message type of
 * the reply; the enum's numbers also index the red-dot keys, so the orders must agree.
 */
import { buildProto, CmdCode } from '@game/common/proto';

export enum VipDailyGiftSubContentIndex {
  VIPINFO,
  GIFT,
  PLAN,
}

export const VipDailyGiftSubMsgMap = {
  [VipDailyGiftSubContentIndex.VIPINFO]: {
    cmdCode: CmdCode.VIP_DAILY_GIFT_DESC,
    resp: buildProto.VipDailyGiftDescResp,
  },
  [VipDailyGiftSubContentIndex.GIFT]: {
    cmdCode: CmdCode.VIP_DAILY_GIFT_PRIVILEGE,
    resp: buildProto.VipDailyGiftPrivilegeResp,
  },
  [VipDailyGiftSubContentIndex.PLAN]: { cmdCode: CmdCode.VIP_DAILY_GIFT_RICH, resp: buildProto.VipDailyGiftRichResp },
};

/** By page. */
export const VipDailyGiftRedType = ['VIPDAILYGIFT:rp1', 'VIPDAILYGIFT:rp2', 'VIPDAILYGIFT:rp3'];
