import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import type { JuWuTanBaoInfoResp } from '@game/common/proto';
import { act, bind, events, Node, WORLD_CENTRE } from '@game/engine';

/** Stands in the room's right column for one treasure hunt. */
export class JuwuTanBaoEntrance extends WebsocketComponent {
  entranceBtn = bind(Node);

  private _data?: JuWuTanBaoInfoResp;

  set EntranceBtn(isShown: boolean) {
    this.entranceBtn.active = isShown;
  }

  override onLoad(): void {
    events.on(ConstantVals.RECONNECT_RUN, this.reconectRun, this);
  }

  initData(hunt: JuWuTanBaoInfoResp): void {
    this._data = hunt;
  }

  clickEntrance(): void {
    this.EntranceBtn = false;
    void this.showJuWuTanBao();
  }

  /** The entrance leaves the column, which would hold it in place, and whirls to the middle of the screen. */
  async showJuWuTanBao(): Promise<void> {
    const { node } = this;
    const [layer, place] = [node.parent?.parent, node.worldPosition];
    if (!layer) return;
    layer.addChild(node).position = layer.fromWorld(place);
    await node.perform(
      act.parallel(act.scaleTo(1, 2), act.rotateBy(1, 720), act.moveTo(1, layer.fromWorld(WORLD_CENTRE))),
    );
    open(ViewConstantVals.JUWUTANBAO, this._data);
    node.destroy();
  }

  reconectRun(): void {
    this.node.destroy();
  }
}
