/*
 * Lists the daily packs as rows built from a prefab, after asking the server for them. A view that
 * the player opened is visible from the start. One that came up by itself starts transparent, and
 * the answer decides whether it is revealed or closed. If no answer comes in time, it is revealed
 * anyway.
 */
import { liftOwnFireBan } from '@game/client/handle/Game/fishKinds/banOwnFire';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ask, closeViews } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode, type LoginServerMRLBResp } from '@game/common/proto';
import { bind, Node, Prefab } from '@game/engine';
import { DayGiftItemScript } from './DayGiftItemScript';

const PATIENCE_SECONDS = 3;

/** The packs that can be bought once a day, the cheapest first. */
export class DayGiftLayerScript extends WebsocketComponent {
  rows = bind(Node);
  rowPre = bind(Prefab);

  override onLoad(): void {
    this.listen(CmdCode.LOGIN_SERVER_QUERY_MRLB, buildProto.LoginServerMRLBResp, this.show);
  }

  /** After a big loss the room offers the packs by itself. */
  private get isUnasked(): boolean {
    return PopDataLayer.of(this, ViewConstantVals.DAYGIFT).data?.unLockPopViewList === true;
  }

  override start(): void {
    // Comes before the request, so an unasked view is already transparent while the answer is on
    // its way.
    if (this.isUnasked) this.hide();
    ask(CmdCode.LOGIN_SERVER_QUERY_MRLB);
  }

  override onDestroy(): void {
    liftOwnFireBan();
  }

  onClickClose(): void {
    closeViews(ViewConstantVals.DAYGIFT);
  }

  /** An offer that nobody asked for is seen only if there is something to buy. */
  private hide(): void {
    // The node stays active and is only transparent, so the timer and the listener go on working.
    this.node.opacity = 0;
    this.scheduleOnce(this.reveal, PATIENCE_SECONDS);
  }

  private reveal(): void {
    this.node.opacity = 255;
  }

  private show({ items, todayBuyed, currVipLevel }: LoginServerMRLBResp): void {
    // Old rows go first, or a second answer would list the packs twice.
    this.rows.destroyAllChildren();
    // An answer without items counts as an empty list, which closes an unasked view.
    const rows = (items?.items ?? [])
      .toSorted((a, b) => a.price - b.price)
      .map(pack => {
        const row = this.rows.addChild(this.rowPre.instantiate()).component(DayGiftItemScript);
        row.show(pack, currVipLevel, todayBuyed.includes(pack.id));
        return row;
      });
    // A row's `btnSatus` is 1 if its pack is not bought yet and the VIP level is high enough. If
    // the one pack left needs VIP 3 and the player has 2, an unasked view closes unseen.
    if (!this.isUnasked || rows.some(({ btnSatus }) => btnSatus === 1)) this.reveal();
    else this.onClickClose();
  }
}
