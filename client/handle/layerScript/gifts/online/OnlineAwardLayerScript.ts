import { layers } from '@game/client/handle/Game/layers';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { closeViews } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import { bind, Button, events, Label, Node, Prefab } from '@game/engine';
import { OnlineAwardItemScript } from './OnlineAwardItemScript';

const POLL_SECONDS = 0.1;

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
    this.getAwardBtn.interactable = false;
    layers.buttons()?.online.claim();
  }

  onClickClose(): void {
    closeViews(ViewConstantVals.ONLINEAWARD);
  }

  private updateLayout(): void {
    this.itemLay.destroyAllChildren();
    for (const step of layers.buttons()?._onlineAwardArray ?? [])
      this.itemLay.addChild(this.itemPre.instantiate()).component(OnlineAwardItemScript).show(step);
  }

  private updateTime(): void {
    this.unschedule(this.poll);
    this.schedule(this.poll, POLL_SECONDS);
    this.poll();
  }

  private readonly poll = () => {
    const buttons = layers.buttons();
    this.getAwardBtn.interactable = false;
    if (!buttons?.onlineBtn.node.active) return this.unschedule(this.poll);
    const isReady = buttons.online.getOnileAwardRedPointStatus();
    this.getAwardBtn.interactable = isReady;
    [this.hourLab.string, this.minLab.string, this.secLab.string] = isReady
      ? ['00', '00', '00']
      : buttons.onlineTime.values();
  };
}
