import { dropRedPack } from '@game/client/handle/Game/notify/notifyIcons';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { countDown } from '@game/client/util/Components/time/countDown';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { serverNow } from '@game/client/util/math/serverTime';
import { open, tell } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode, type GameServerGrabRedPackInfoResp } from '@game/common/proto';
import { bind, Button, Label, RichText } from '@game/engine';
import { golden, plain, senderLine } from './bagTexts';
import { prizeOf } from './prizeOf';

const SYSTEM = -1;

/** A lucky bag that waits to be opened. */
export class GetRedPackLayerScript extends ResourceKeepComponent {
  fromRich = bind(RichText);
  tipsLab = bind(Label);
  timeRich = bind(RichText);
  openBtn = bind(Button);

  private redPackId = 0;

  override start(): void {
    const bag = PopDataLayer.of(this, ViewConstantVals.GETREDPACK).data;
    if (!bag) {
      tell('数据错误');
      return this.onClickClose();
    }
    this.redPackId = bag.id;
    this.fromRich.string = senderLine(bag.sourceName);
    this.tipsLab.string = bag.blessingWords || '抢福袋,靠运气';

    const seconds = Math.trunc((bag.endTime - serverNow()) / 1000);
    if (seconds <= 0) return;
    const ending = bag.uid === SYSTEM ? '停止领取该福袋' : '可开启该福袋';
    countDown(this, {
      from: seconds,
      show: left => (this.timeRich.string = plain('还剩') + golden(`${left}s`) + plain(ending)),
      onEnd: () => this.close(true),
    });
  }

  onClickOpen(): void {
    void GameUtil.onDealBtnStatus(this.openBtn);
    const grab = request(
      CmdCode.GAME_SERVER_GRABS_RED_PACK,
      buildProto.GameServerGrabRedPackInfoResp,
      buildProto.GameServerGrabRedPackInfoReq,
      { redPackId: this.redPackId },
      { onGameChannel: true },
    );
    void playTurn(this, grab, { present: (_awards, result) => this.openRedPackResp(result) });
  }

  onClickClose(): void {
    this.close(false);
  }

  /** Several bags may be open at once, so it closes only its own view. The result tells whether the bag is spent. */
  private close(isSpent: boolean): void {
    if (this.isValid) PopDataLayer.of(this, ViewConstantVals.GETREDPACK).close(isSpent);
  }

  /** The prize is credited here, so that it doesn't hang on the result view's coming. */
  private openRedPackResp(result: GameServerGrabRedPackInfoResp): void {
    const prize = prizeOf(result);
    if (prize) BackpackManager.addBackPackCountAndRefresh(prize.id, prize.count);
    open(ViewConstantVals.OPENREDPACK, result);
    // A player who left the view before the answer has put the bag back.
    dropRedPack(this.redPackId);
    this.close(true);
  }
}
