import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { countDown } from '@game/client/util/Components/time/countDown';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropId } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import type * as Proto from '@game/common/proto';
import { bind, Button, events, Label, Node, RichText, Sprite } from '@game/engine';
import { shownCount } from '../Activity/awardText';
import { ownHouse } from './houses';

/** What the panel says in one of its states, and what its buttons show and do there. */
interface Page {
  text: string;
  /** Without a picture the button shows the count to leaving. */
  left: { picture?: string; press(): void };
  right?: { picture: string; press(): void };
  close?(): void;
}

const LEAVE_COUNT = 10;
const RENEW = '/fish/common2/wz_xf';

/** Offers the owner more time, and sees him out when it is over. */
export class PrivateHouseTimeTipsView extends WebsocketComponent {
  layout = bind(Node);
  content = bind(RichText);
  leftBtn = bind(Button);
  leftPicture = bind(Sprite);
  rightPicture = bind(Sprite);
  rightBtn = bind(Node);
  leavePicture = bind(Node);
  leaveCountLabel = bind(Label);

  private page?: Page;
  /** The server's last offer, until it is used. */
  private renewal?: Proto.PrivSendRenewInfoResp;
  private payment?: Promise<unknown>;

  override onLoad(): void {
    this.listen(CmdCode.SEND_RENEW_INFO, buildProto.PrivSendRenewInfoResp, this.onOffer);
    this.listen(CmdCode.RENEW, buildProto.PrivRenewResp, this.onRenewed);
    this.listen(CmdCode.PRIVATE_ROOM_INFO, buildProto.PrivQueryRoomInfoResp, this.noticeRenewal);
    events.on(ConstantVals.PRIVATE_HOUSE_GMAE_TIPS_TIME, this.onTimeOver, this);
    this.hide();
  }

  leftBtnClick(): void {
    this.page?.left.press();
  }

  rightBtnClick(): void {
    this.page?.right?.press();
  }

  closeClick(): void {
    if (this.page?.close) this.page.close();
    else this.hide();
  }

  /** Only the layout is hidden: the count to leaving must go on. */
  private hide(): void {
    this.layout.active = false;
  }

  private show(page: Page): void {
    const { text, left, right } = (this.page = page);
    this.content.string = text;
    // The first press asks, and the next one pays.
    this.leftBtn.subject = text;
    this.leftPicture.node.active = Boolean(left.picture);
    this.leavePicture.active = this.leaveCountLabel.node.active = !left.picture;
    this.rightBtn.active = Boolean(right);
    if (left.picture) void this.loadSpriteFrame(left.picture, this.leftPicture);
    if (right) void this.loadSpriteFrame(right.picture, this.rightPicture);
    this.layout.active = true;
  }

  /** The button for one of the offers, if the server has made it. */
  private buttonFor(index: number, picture: string): Page['right'] {
    const offer = this.renewal?.msg.at(index);
    return offer && { picture, press: () => this.confirm(offer) };
  }

  private onOffer(renewal: Proto.PrivSendRenewInfoResp): void {
    this.renewal = renewal;
    const [left, right] = [30, 60].map((minutes, index) =>
      this.buttonFor(index, `/fish/privateHouse/inside_game/btn_wz_${minutes}`),
    );
    if (renewal.remainTime <= 0 || !left) return;
    const minutes = Math.max(1, Math.floor(renewal.remainTime / 60));
    this.show({ text: `<color=#FFFFFF>房间时长还剩</c><color=#00FFFF>${minutes}分钟</color>`, left, right });
  }

  private confirm({ timeLength, itemCount, itemId }: Proto.PrivRenewOffer): void {
    const name = itemId === PropId.SCORE ? '幸运豆' : BackpackManager.getPropNameForId(itemId);
    const request = { roomNumber: this.renewal?.roomNumber, timeLength };
    this.show({
      text: `<color=#FFFFFF>续费${timeLength}分钟,消耗${shownCount({ id: itemId, count: itemCount })}${name}</color>`,
      left: { picture: RENEW, press: () => void this.renew(request) },
    });
  }

  private async renew(request: Proto.Draft<Proto.PrivRenewReq>): Promise<void> {
    this.payment = this.askGameData(CmdCode.RENEW, buildProto.PrivRenewResp, buildProto.PrivRenewReq, request);
    await this.payment;
    this.payment = undefined;
    this.sendGameMsg(CmdCode.PRIVATE_ROOM_INFO);
  }

  private onRenewed({ remainTimeLength, tr }: Proto.PrivRenewResp): void {
    this.confirmRenewal(remainTimeLength);
    BackpackManager.refreshTreasureUpdate(tr);
  }

  /** The answer to a renewal may have been lost with the line. */
  private noticeRenewal({ remainTime }: Proto.PrivQueryRoomInfoResp): void {
    if (this.renewal && remainTime > this.renewal.remainTime) this.confirmRenewal(Math.floor(remainTime / 60));
  }

  private confirmRenewal(minutes: number): void {
    this.renewal = undefined;
    this.show({
      text: `<color=#FFFFFF>续费成功,房间剩余</c><color=#00FFFF>${minutes}分钟</color>`,
      left: { picture: '/fish/common2/wz_qd', press: () => this.hide() },
    });
  }

  private onTimeOver(): void {
    const leave = () => GameUtil.gameBackHall();
    const right = ownHouse() ? this.buttonFor(0, RENEW) : undefined;
    this.show({ text: '<color=#00FFFF>单人桌时间已到</color>', left: { press: leave }, right, close: leave });
    countDown(this, {
      from: LEAVE_COUNT,
      show: left => (this.leaveCountLabel.string = `(${left})`),
      onEnd: () => void this.seeOut(),
    });
  }
  /** Not before the server has answered a player who pays for more time. */
  private async seeOut(): Promise<void> {
    if (!(await this.payment)) events.emit(ConstantVals.PRIVATE_HOUSE_CHECK_TIME_IS_OVER);
  }
}
