/*
 * On load the view asks the server for the relief count and for tomorrow's treasure, and each
 * answer fills its own part of the display. The online reward isn't requested here: its state is
 * read from the button layer on load, on the ONLINEAWARDTIME event and after the answer to a
 * claim. A tap on the reward only hands over to that layer's claim, so the label changes when the
 * answer comes back through the listener.
 */
import { CannonData } from '@game/client/handle/Game/cannon/CannonData';
import { layers } from '@game/client/handle/Game/layers';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { countDown } from '@game/client/util/Components/time/countDown';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { MathUtil } from '@game/client/util/MathUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { TreasureDay } from '@game/common/data/offers';
import { buildProto, CmdCode, type GetReliefGoldInfoResp, type NewUserTomorrowTreasure } from '@game/common/proto';
import { bind, events, Label, Node } from '@game/engine';

/**
 * Shown as the total when the server sends zero or less: 2 done of 0 reads "2/5".
 */
const USUAL_RELIEFS = 5;
/** The buttons' custom data. */
export const ExitButton = { leave: '1', stay: '2' } as const;
export const ONLINE_REWARD = '1';

/** Asks before the player leaves the room, and shows what staying or coming back would bring. */
export class ExitGameRoom extends WebsocketComponent {
  onlineTime = bind(Label);
  relief = bind(Label);
  /** Tomorrow's treasure. Its first two children are the rows of award cells. */
  qiHangAward = bind(Node);
  normalAward = bind(Node);

  override onLoad(): void {
    CannonData.instance.isExitView = true;
    this.listen(CmdCode.GET_RELIEF_GOLD_INFO, buildProto.GetReliefGoldInfoResp, this.showRelief);
    this.sendGameMsg(CmdCode.GET_RELIEF_GOLD_INFO);
    this.listen(CmdCode.NEW_USER_TOMORROW_TREASURE, buildProto.NewUserTomorrowTreasure, this.showTreasure);
    this.sendLoginMsg(CmdCode.NEW_USER_TOMORROW_TREASURE);
    // The button layer has listened for longer, so it has applied the result by then.
    this.listen(CmdCode.ONLINE_AWARD_PRIZE, null, this.followOnlineReward);
    events.on(ConstantVals.ONLINEAWARDTIME, this.followOnlineReward, this);
    this.followOnlineReward();
  }

  /**
   * Every tag other than the leave button's just closes the view.
   */
  clickBtnCb(_event: unknown, tag: string): void {
    if (tag !== ExitButton.leave) return PopDataLayer.of(this).close();
    GameUtil.userInfo.chairIdOther = -1;
    GameUtil.gameBackHall();
  }

  /**
   * A claim needs a next step and a clock at exactly zero, so a tap while the time still runs
   * sends nothing. Without a button layer the tap does nothing either.
   */
  getOnLineAwardOrJJJ(_event: unknown, tag: string): void {
    const online = layers.buttons()?.online;
    if (tag === ONLINE_REWARD && online?.nextStep && online._onLineTime === 0) online.claim();
  }

  private showRelief({ doneCount, totalCount }: GetReliefGoldInfoResp): void {
    this.relief.string = `${doneCount}/${totalCount > 0 ? totalCount : USUAL_RELIEFS}`;
  }

  private showTreasure({ awards, isFirst }: NewUserTomorrowTreasure): void {
    // Exactly one of the two award nodes shows. An empty award list or a treasure marked TODAY
    // gives way to the normal award.
    this.qiHangAward.active = awards.length > 0 && isFirst !== TreasureDay.TODAY;
    this.normalAward.active = !this.qiHangAward.active;
    // Both rows become one flat list, first row first.
    const cells = this.qiHangAward.children.slice(0, 2).flatMap(row => row.children);
    GameUtil.setAwardIconComponent(cells, awards);
  }

  private followOnlineReward(): void {
    const buttons = layers.buttons();
    // A contest's room is told nothing of these rewards.
    if (!buttons?.online._onlineAwardArray.length) return;
    // Without a next step there is nothing to count down to, so the label says that claiming is
    // finished.
    if (buttons.online.nextStep) countDown(this, { from: buttons.OnLineTime, show: left => this.showTime(left) });
    else this.onlineTime.string = '领取完成';
  }

  private showTime(left: number): void {
    // Minutes and seconds: 245 left gives 4 and 5, shown as 04:05. At zero the label says that the
    // reward can be claimed.
    const clockFace = [Math.floor((left % 3600) / 60), left % 60].map(MathUtil.addZeor).join(':');
    this.onlineTime.string = left > 0 ? clockFace : '可领取';
  }
}
