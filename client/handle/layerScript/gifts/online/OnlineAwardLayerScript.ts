/*
 * Lists the online award's steps and mirrors the room's count-down to the next prize. Steps and
 * time are read from the room's button layer, so this view keeps no copy of them. A prize reply
 * without an error rebuilds the list, while the ONLINEAWARDTIME event restarts the poll that
 * refreshes the clock and the claim button.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { SQConstanVals } from '@game/client/handle/layerScript/shenQi/ShenQiConstanvals';
import { layers } from '@game/client/handle/Game/layers';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { closeViews } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import { bind, Button, events, Label, Node, Prefab } from '@game/engine';
import { OnlineAwardItemScript } from './OnlineAwardItemScript';

const POLL_SECONDS = 0.1;
const CLAIMED = 1;

/** The steps of the online award. The room's button layer keeps them, counts down, and pays or tells of a refusal. */
export class OnlineAwardLayerScript extends WebsocketComponent {
  itemLay = bind(Node);
  itemPre = bind(Prefab);
  hourLab = bind(Label);
  minLab = bind(Label);
  secLab = bind(Label);
  getAwardBtn = bind(Button);

  override onLoad(): void {
    this.listen(CmdCode.ONLINE_AWARD_PRIZE, buildProto.OnlineAwardPrizeResp, ({ errMsg }) => {
      if (!errMsg) this.updateLayout();
    });
    events.on(ConstantVals.ONLINEAWARDTIME, () => this.updateTime(), this);
    this.updateTime();
  }

  override start(): void {
    this.updateLayout();
  }

  onClickGetAward(): void {
    // Blocks a second press at once. A running poll sets the button again from the room's state
    // within about 0.1 seconds.
    this.getAwardBtn.interactable = false;
    layers.buttons()?.online.claim();
  }

  onClickClose(): void {
    closeViews(ViewConstantVals.ONLINEAWARD);
  }

  private updateLayout(): void {
    // The layout runs again after each successful claim, so without this the new cells would be
    // added to the old ones.
    this.itemLay.destroyAllChildren();
    const steps = layers.buttons()?._onlineAwardArray ?? [];
    for (const step of steps)
      this.itemLay.addChild(this.itemPre.instantiate()).component(OnlineAwardItemScript).show(step);

    // The first unclaimed step in list order counts: with statuses 1, 1, 0 it is the third. When
    // all are claimed, no bonus info is added.
    const next = steps.find(({ status }) => status !== CLAIMED);
    if (!next) return;
    const config = SQConstanVals.SQBonusInfoConfig.OnlineAward;
    const addPropAry =
      next.itemId === ConstantVals.PROPDATA_LUCKYSCORE ? [{ id: next.itemId, count: next.itemCount }] : [];
    void GameUtil.addShenQiBonusInfoView(this, { config, childNode: this.node, dj: config.DJ, addPropAry });
  }

  private updateTime(): void {
    // Each event comes through here, so the old timer goes first and only one runs. The direct
    // call below spares the first wait.
    this.unschedule(this.poll);
    this.schedule(this.poll, POLL_SECONDS);
    this.poll();
  }

  /**
   * An arrow function in a field keeps `this` and stays one and the same reference, which
   * `unschedule` needs to find it.
   */
  private readonly poll = () => {
    const buttons = layers.buttons();
    // Off before the check, so that the early return leaves the button disabled. Polling then
    // rests until the next ONLINEAWARDTIME event.
    this.getAwardBtn.interactable = false;
    if (!buttons?.onlineBtn.node.active) return this.unschedule(this.poll);
    const isReady = buttons.online.getOnileAwardRedPointStatus();
    this.getAwardBtn.interactable = isReady;
    [this.hourLab.string, this.minLab.string, this.secLab.string] = isReady
      ? ['00', '00', '00']
      : buttons.onlineTime.values();
  };
}
