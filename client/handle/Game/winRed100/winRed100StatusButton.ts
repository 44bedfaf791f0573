/*
 * Shows progress towards the next draw and opens the draw layer. Cannon changes, seating and shots
 * arrive as messages and alter the shared record; its watchers then redraw the bar, the shot count
 * and the status. The record must exist when the button loads, otherwise it subscribes to nothing.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { open } from '@game/client/util/shorthands';
import { buildProto } from '@game/common/proto';
import { bind, bindAll, events, Label, Node, ProgressBar } from '@game/engine';
import { winRed100ExportData } from './winRed100ExportData';
import { Func, ProtoType, ViewConstantVals as Views } from './winRed100InnerUse';
import { winRed100SharedData as shared } from './winRed100SharedData';

/**
 * The values index statusList, so its nodes must follow this order.
 */
enum Status {
  Collecting,
  Ready,
  Over,
}

/** The play's button in the room: how far the next draw is, and the balance. */
export class winRed100StatusButton extends WebsocketComponent {
  statusList = bindAll(Node);
  progress = bind(ProgressBar);
  particleNode = bind(Node);
  drawNeedLabel = bind(Label);
  animationNode = bind(Node);
  moneyLabel = bind(Label);
  detailsNode = bind(Node);

  override onLoad(): void {
    const { data } = shared;
    if (!data) return;
    const setCannon = (cannon: number) => {
      // The record has no setter for the multiple, so no watcher runs and the button refreshes
      // itself.
      data.cannon = cannon;
      this.refreshUI();
    };
    events.on(winRed100ExportData.ConstantVals.WINRED100_HIDE_AWARDDETAILS, this.setDetailsShow, this);
    this.listen(ProtoType.cannonChange, buildProto.GameServerFishChangeCannonResp, change => {
      if (change.chartid === Func.getChairId()) setCannon(change.cannon);
    });
    this.listen(ProtoType.sitResp, buildProto.GameServerEnterRoomResp, seat => setCannon(seat.nowCannoon));
    // Each fire message adds the current multiple: 250 with a multiple of 100 becomes 350, and
    // setNowScore notifies the watchers.
    this.listen(ProtoType.fireResp, null, () => shared.setNowScore(data.nowScore + data.cannon));
    shared.watchAndRun(this, 'money', money => (this.moneyLabel.string = `${Func.jiaoToYuanString(money, true)}元`));
    for (const field of ['nowScore', 'needScore', 'times'] as const) shared.watch(this, field, this.refreshUI);
    shared.watchAndRun(this, 'activityEnd', hasEnded => hasEnded && this.changeButtonStatus(Status.Over));
    this.refreshUI();
  }

  refreshUI(): void {
    if (!shared.data || shared.data.activityEnd) return;
    const { nowScore, needScore, times } = shared.data;
    // Capped at 1, which also avoids dividing 0 by 0. A score of 250 out of 1000 gives 0.25.
    const ratio = nowScore >= needScore ? 1 : nowScore / needScore;
    this.progress.progress = ratio;
    this.particleNode.x = ratio * this.progress.totalLength - 5;
    this.drawNeedLabel.string = String(Func.getNeedFireToDraw());
    const whileLeft = ratio === 1 ? Status.Ready : Status.Collecting;
    // With no draws left the button shows Over even while the activity is running.
    this.changeButtonStatus(times > 0 ? whileLeft : Status.Over);
  }

  changeButtonStatus(status: Status): void {
    this.statusList.forEach((node, index) => (node.active = index === status));
    this.animationNode.active = status === Status.Ready;
    if (status === Status.Over) Func.setRedPointOff();
  }

  setDetailsShow(isShown: boolean): void {
    this.detailsNode.active = isShown;
    (this.moneyLabel.node.parent as Node).active = !isShown;
  }

  onClickOpenDrawLayer(): void {
    const openDraw = () => open(Views.drawLayer);
    // checkFirst also records the visit, so the rules precede the draw layer only once; closing
    // them opens it.
    Func.checkActivityEnd(() => (Func.checkFirst() ? open(Views.ruleLayer, { closeCallback: openDraw }) : openDraw()));
  }

  onClickShowAndHideDetails(): void {
    this.setDetailsShow(!this.detailsNode.active);
  }
}
