import { SLOWEST_ANSWER_SECONDS } from '@game/common/slowestAnswer';
import { onceSettled } from '@game/client/net/unlessAnswered';
import { waitForAnswer } from '@game/client/net/waitForAnswer';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { ConstantVals, POPVIEW_MESSAGE_LIST_ENUM } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ask, inTurn, openInTurn } from '@game/client/util/shorthands';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { canLiveOnBank } from '@game/common/data/relief';
import { buildProto, CmdCode, type TakeGoldResp, type TakeGoldUserInfoResp } from '@game/common/proto';
import { events } from '@game/engine';
import { layers } from '../../layers';
import { CannonData } from '../CannonData';
import type { ReliefState } from './CannonBankRuptcyView';

const NOTHING_GRANTED = -1;

/** The player may have come by gold since help was asked for. */
function canShoot(): boolean {
  const multiple = layers.cannons()?.m_pBottomCannon?.nCannonmultiple ?? 0;
  return multiple > 0 && GameUtil.userInfo.lUserScore >= multiple;
}

/** Opens the most helpful offer that the player hasn't bought yet. */
function openOffer(taken: TakeGoldUserInfoResp): Promise<unknown> | undefined {
  if (!taken.brokenFondV2Done) return PopLayerManger.popView(ViewConstantVals.assistanceMainView);
  if (!taken.lianGouDone) return PopLayerManger.popView(ViewConstantVals.ACTIVITY_347);
  if (!taken.firstChargeDone) return GameUtil.popFirstChargeGiftView();
  if (taken.meiRiLiBaoDone || !GameUtil.bGameShowDayGift()) return undefined;
  return PopLayerManger.popView(ViewConstantVals.DAYGIFT, { unLockPopViewList: true });
}

/** Leads a player who has run out of gold to his bank, to one offer and to relief. */
export class CannonGoldLess extends WebsocketComponent {
  private _nextTakeSeconds = 0;
  /** From when help is queued until the player has closed it. He may tap on meanwhile, and needs no second one. */
  private _isHelpDue = false;
  private isAsking = false;

  override onLoad(): void {
    this.listen(CmdCode.RELIEF_QUERY, buildProto.TakeGoldUserInfoResp, this.takeReliefState);
    this.listen(CmdCode.TAKE_GOLD, buildProto.TakeGoldResp, this.takeGold);
    events.on(ConstantVals.QUERYGOLDLESS, this.onOutOfGold, this);
  }

  /** A player who goes on tapping would ask again before the answer, and get an offer for each tap. */
  private onOutOfGold(): void {
    if (!this.isAsking) this.queryRelief();
  }

  private queryRelief(): void {
    CannonData.instance.isExitView = false;
    this.sendGameMsg(CmdCode.RELIEF_QUERY);
    this.isAsking = true;
    onceSettled(CmdCode.RELIEF_QUERY, SLOWEST_ANSWER_SECONDS, () => (this.isAsking = false));
  }

  private takeReliefState(resp: TakeGoldUserInfoResp): void {
    if (CannonData.instance.isExitView || canShoot()) return;
    const { reliefDoneCount, reliefTotalCount, bankScore } = resp;
    this._nextTakeSeconds = resp.nextTakeSeconds;
    GameUtil.globalDataInfo.isPopLuckyGoldFrog = resp.zhuanYun;

    const usesBank = canLiveOnBank(GameUtil.userInfo.serverScore, bankScore);
    const help = () =>
      usesBank ? PopLayerManger.popView(ViewConstantVals.GAMEBANK, { bankScore }) : this.makeOffer(resp);
    if (!this._isHelpDue) inTurn(POPVIEW_MESSAGE_LIST_ENUM.AWAITED, () => this.giveHelp(help));
    this._isHelpDue = true;
    events.emit(ConstantVals.SETCANNONBANKRUPTCYTIME, {
      reliefDoneCount,
      reliefTotalCount,
      t: this._nextTakeSeconds,
      v: !usesBank && reliefDoneCount < reliefTotalCount,
    } satisfies ReliefState);
  }

  /** The cannon may have fired by itself while the player was shopping, and a fish may have paid since. */
  private async giveHelp(help: () => unknown): Promise<void> {
    try {
      if (this.isValid && !canShoot()) await help();
    } finally {
      this._isHelpDue = false;
    }
  }

  private async makeOffer(resp: TakeGoldUserInfoResp): Promise<void> {
    const platform = PlatformAPI.instance;
    if (platform.isWeChatIos()) return platform.registerWeChatFreeDrawInfo(this);
    const offer = openOffer(resp);
    if (!offer) return GameUtil.openMall();
    // What the player buys there is told meanwhile, so the pop-up queue must run.
    await offer;
    if (resp.guiXiangLibao !== 1 || !this.isValid) return;
    ask(CmdCode.GUI_XIANG_TIME);
    openInTurn(POPVIEW_MESSAGE_LIST_ENUM.UNLOCK, ViewConstantVals.ACTIVITY_417);
  }

  private takeGold({ takeCount, goldless, takescore }: TakeGoldResp): void {
    const { userInfo } = GameUtil;
    userInfo.lUserScore = goldless;
    if (takeCount === NOTHING_GRANTED) {
      this.queryRelief();
      waitForAnswer(CmdCode.RELIEF_QUERY);
    } else {
      events.emit(ConstantVals.CALL_CANNON_SET_USERINFO, { score: userInfo.lUserScore, chairId: userInfo.chairId });
      GameUtil.onShowAwardLayer([{ id: ConstantVals.PROPDATA_LUCKYSCORE, cnt: takescore }]);
    }
    events.emit(ConstantVals.CANNONBANKRUPTCYHIDE);
  }
}
