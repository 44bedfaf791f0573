import { closeViews, tell } from '@game/client/util/shorthands';
import { ShareResult } from '@game/common/data/relief';
import { buildProto, CmdCode } from '@game/common/proto';
import { WebSocketUtil } from '@game/client/net/WebSocketUtil';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { push, type Push } from './push';

/** The rewards for sharing and inviting. */
export const sharePushes: Push[] = [
  push(CmdCode.SHARING_GIFTS_AWARD, buildProto.SharingGiftAwardResp, ({ success, itemId, itemCount }) => {
    GameUtil.globalDataInfo.bShowShareGiftLayer = false;
    if (success) {
      BackpackManager.addBackPackCountAndRefresh(itemId, itemCount);
      GameUtil.onShowAwardLayer([{ id: itemId, cnt: itemCount }]);
    }
    closeViews(ViewConstantVals.SHAREGIFT);
  }),
  push(CmdCode.SHARE_FROM_RELIEF, buildProto.CodeAndMessageResp, ({ code, message }) => {
    if (code !== ShareResult.gold) return;
    BackpackManager.addBackPackCountAndRefresh(ConstantVals.PROPDATA_LUCKYSCORE, Number.parseInt(message, 10) || 0);
    closeViews(ViewConstantVals.JIUJIJIN);
  }),
  push(CmdCode.INVITEORSHARE, buildProto.InviteOrShareResp, ({ msg, score }) => {
    if (msg) void ResourceLoadUtil.openTips({ str: msg });
    BackpackManager.refreshHallAllScore(score);
  }),
  // A code that brings no props, such as a friend's, was taken. Several views send codes.
  push(CmdCode.USERINVITEDSCORECMD, buildProto.UserInvitedResp, ({ score }) => {
    BackpackManager.refreshHallAllScore(score);
    tell('兑换成功');
  }),
];

/** Claims the share's gift, once the game is back in the foreground. */
export function shareReturn(): void {
  WebSocketUtil.sendLoginMsg(CmdCode.SHARING_GIFTS_AWARD, buildProto.SharingGiftAwardReq.encode({ plantform: 2 }));
}

/** Claims the relief gold that a share has earned. */
export function helperGlodReturn(): void {
  WebSocketUtil.sendGameMsg(CmdCode.SHARE_FROM_RELIEF);
}
