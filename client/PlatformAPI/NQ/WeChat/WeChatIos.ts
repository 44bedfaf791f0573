/*
 * Chooses which free-gift view a player sees. A registered component first asks for the free draw;
 * if none is ready, the player's status is requested, and its flags lead to a page or to one more
 * query about the collect gift. Later requests are sent from the handler of the reply before, and
 * _weChatIosAuthType carries the reason for a status request over to its reply.
 */
import { waitForAnswer } from '@game/client/net/waitForAnswer';
import type { Component } from '@game/engine';
import { buildProto, CmdCode, type FreeDrawPageResp } from '@game/common/proto';
import { Welfare, type WelfarePage } from '@game/client/handle/layerScript/channel/weChat/welfare';
import { HandleMsgPack } from '@game/client/mesgutil/HandleMsgPack';
import { WebSocketUtil } from '@game/client/net/WebSocketUtil';
import { gameState } from '@game/client/util/gameutil/gameState';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { WeChatPlatform } from './WeChatPlatform';

const AuthCheck = { none: 0, anyGift: 1, lowGold: 2 };
/** The page that each flag of the player's status leads to while it is "0". */
const WELFARE_BY_FLAG = [Welfare.authorize, Welfare.collect, Welfare.follow];
const AWARD_TAKEN = 2;

/** WeChat on iOS, where payment may be closed: a player who runs low on gold is offered free gifts instead. */
export class WeChatIos extends WeChatPlatform {
  override readonly platformName: string = 'NQWeChatIos';
  /**
   * Goes back to none as soon as a status reply has used it.
   */
  private _weChatIosAuthType = AuthCheck.none;

  override getGameFPS(): number {
    return 40;
  }

  getLeftActActive(): boolean {
    return !this.isWeChatIos();
  }

  /**
   * Follows a payment flag, not the device: with payment open it is false, and getLeftActActive is
   * true.
   */
  isWeChatIos(): boolean {
    return gameState.globalDataInfo.weChatGameIosPayIsClose;
  }

  isWeChatClosePay(): boolean {
    return gameState.globalDataInfo.weChatGameIosPayServiceIsClose;
  }

  /** This host shows no advert. */
  checkWeChatIosAd(): void {}

  registerWeChatFreeDrawInfo(target: Component): void {
    listenOnce(target, CmdCode.WECHAT_FREE_DRAW_INFO, body =>
      this.onFreeDraw(buildProto.FreeDrawPageResp.decode(body)),
    );
    HandleMsgPack.getHandleMsgPack().popRegCmdForTargetAndCmd(target, CmdCode.WECHAT_USER_STATUS);
    // Unlike the free-draw handler, this one stays registered, so later calls of
    // checkUserIsAuthorize get their replies handled too.
    HandleMsgPack.getHandleMsgPack().regCmd(target, CmdCode.WECHAT_USER_STATUS, (_, body) =>
      this.onUserStatus(target, buildProto.UserStatusResp.decode(body).statusInfo.split(',')),
    );
    WebSocketUtil.sendLoginMsg(CmdCode.WECHAT_FREE_DRAW_INFO);
  }

  /**
   * Needs the status handler of registerWeChatFreeDrawInfo. The type is stored before sending,
   * because that handler reads it from the field.
   */
  checkUserIsAuthorize(type: number): void {
    this._weChatIosAuthType = type;
    waitForAnswer(CmdCode.WECHAT_USER_STATUS);
    WebSocketUtil.sendLoginMsg(CmdCode.WECHAT_USER_STATUS);
  }

  private onFreeDraw({ leftTimes, leftSeconds }: FreeDrawPageResp): void {
    // Ready means a turn left and less than a second to wait: 1 turn and 0 s opens the draw, 1
    // turn and 30 s goes on to the status check.
    if (leftTimes > 0 && leftSeconds < 1) openWelfare(Welfare.freeDraw);
    else this.checkUserIsAuthorize(AuthCheck.lowGold);
  }

  private onUserStatus(target: Component, flags: string[]): void {
    const check = this._weChatIosAuthType;
    // Cleared before any branch, so a status message that no check is waiting for opens nothing.
    this._weChatIosAuthType = AuthCheck.none;
    if (check === AuthCheck.none) return;
    if (check === AuthCheck.lowGold && flags[0] !== '0') return offerCollectGift(target);
    // The first "0" picks the page: "1,0,0" gives index 1, the collect page. Without a "0" the
    // index is -1, the lookup gives undefined and nothing opens.
    const page = WELFARE_BY_FLAG[flags.indexOf('0')];
    if (page) openWelfare(page);
  }
}

function offerCollectGift(target: Component): void {
  listenOnce(target, CmdCode.WECHAT_QUERY_WELFARE_INFO, body => {
    if (buildProto.ActInfoResp.decode(body).awardStatus !== AWARD_TAKEN) openWelfare(Welfare.collect);
    else void PopLayerManger.popView(ViewConstantVals.WECHATHELPERTIPSVIEW);
  });
  WebSocketUtil.sendLoginMsg(
    CmdCode.WECHAT_QUERY_WELFARE_INFO,
    buildProto.ActInfoReq.encode({ actId: Welfare.collect }),
  );
}

function listenOnce(target: Component, cmd: number, onBody: (body: Uint8Array | null) => void): void {
  HandleMsgPack.getHandleMsgPack().popRegCmdForTargetAndCmd(target, cmd);
  HandleMsgPack.getHandleMsgPack().regCmd(target, cmd, (_, body) => {
    // Removed before onBody runs, so that a callback may register the same command again without
    // losing it.
    HandleMsgPack.getHandleMsgPack().popRegCmdForTargetAndCmd(target, cmd);
    onBody(body);
  });
}

function openWelfare(type: WelfarePage): void {
  void PopLayerManger.popView(ViewConstantVals.WEFLAREGIFT, { type });
}
