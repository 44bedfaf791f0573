/*
 * Requests the player's red-packet information on load and fills the rate, the balance and a row
 * for each known room from the reply. The reply also sets the two limits that the exchange button
 * checks before it opens the list of props. The balance goes through the shared record, so this
 * label and other watchers change together.
 */
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { open } from '@game/client/util/shorthands';
import { ROOM_NAMES } from '@game/common/data/rooms';
import { buildProto, type RoomRedEnvelopesItem, type UserRedEnvelopesInfoResp } from '@game/common/proto';
import { bind, bindAll, type ClickEvent, Label, Node } from '@game/engine';
import { WinRedLayer } from './smallLayers';
import { Func, ProtoType, ViewConstantVals as Views } from './winRed100InnerUse';
import { winRed100SharedData as shared } from './winRed100SharedData';

/** The balance and its rate, and the draws that are left in each room. */
export class winRed100ExchangeLayer extends WinRedLayer {
  roomNodeList = bindAll(Node);
  redPackLeftLabelList = bindAll(Label);
  moneyLabel = bind(Label);
  rateLabel = bind(Label);

  /**
   * In jiao, like the balance. These high starting limits apply until showInfo replaces them with
   * the server's.
   */
  private limitMoney = 999_999;
  private limitVip = 9999;

  override onLoad(): void {
    // Listens before sending, so the handler is in place when the reply arrives.
    this.listen(ProtoType.fetchExchangeLayerData, buildProto.UserRedEnvelopesInfoResp, this.showInfo);
    shared.watchAndRun(this, 'money', money => (this.moneyLabel.string = Func.jiaoToYuanString(money, true)));
    this.sendGameMsg(ProtoType.fetchExchangeLayerData);
  }

  override start(): void {
    PlatformAPI.instance.fixUIOnStart(Views.exchangeLayer.name, this);
  }

  onClickExchange(): void {
    Func.checkActivityEnd(() => {
      if (shared.filled.money < this.limitMoney) return Func.openToast('红包余额不足');
      // If a phone must still be bound, this callback is dropped and the player has to tap again;
      // the VIP level is therefore checked last.
      Func.checkBindPhone(() => {
        if (Func.getVipLevel() < this.limitVip) Func.openToast(`vip${this.limitVip}级才可进行兑换!`);
        else open(Views.exchangeTipsLayer);
      });
    });
  }

  onClickRoom(_event: ClickEvent, index: string): void {
    Func.checkActivityEnd(() => Func.enterRoom(Number(index)));
  }

  private showInfo({ limitMoney, limitVip, money, ratio, roomRedEnvelopesItem }: UserRedEnvelopesInfoResp): void {
    this.limitMoney = limitMoney;
    this.limitVip = limitVip;
    shared.setMoney(money);
    this.setRatioLabel(ratio);
    for (const room of roomRedEnvelopesItem) this.showRoom(room);
  }

  private setRatioLabel(ratio: number): void {
    this.rateLabel.string = this.rateLabel.string.replace('{}', String(ratio));
    this.rateLabel.node.active = true;
  }

  private showRoom({ roomName, times }: RoomRedEnvelopesItem): void {
    const index = ROOM_NAMES.indexOf(roomName);
    // A room that isn't in ROOM_NAMES has no row, so it is skipped.
    if (index < 0) return;
    // The current room is known by a single character, so only the first one of roomName is
    // compared.
    const [row, isCurrent] = [this.roomNodeList[index], roomName[0] === Func.getCurrentRoomName()];
    row.get('currentMark').active = isCurrent;
    // Exactly one of the three marks shows. The current room keeps its own mark and its display
    // node even at 0 draws, while another room at 0 shows only the run-out mark.
    row.get('normalMark').active = !isCurrent && times !== 0;
    row.get('runoutMark').active = !isCurrent && times === 0;
    row.get('displayNode').active = isCurrent || times !== 0;
    this.redPackLeftLabelList[index].string = String(times);
  }
}
