/*
 * Plays the opening and then sends the wish whose type came as the view's data. The open button
 * appears only at the end of start(), so the request cannot be made earlier from there. wishResp()
 * closes the pop-up or reveals the close button, while the tree learns the outcome from the page
 * that the turn asks for.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { ask } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode, type WishingItem } from '@game/common/proto';
import { act, bind, Node } from '@game/engine';

const NOT_GRANTED = -1;
/**
 * One full turn takes three seconds and is repeated for as long as the light runs it.
 */
const TURN = act.forever(act.rotateBy(3, 360));

/** Starlight gathers for three seconds, and then the wish can be opened. */
export class PromiseTreeOpenWish extends ResourceKeepComponent {
  lightSp1 = bind(Node);
  lightSp2 = bind(Node);
  wishSp = bind(Node);
  openBtn = bind(Node);
  /** The way out, for a player whose wish was not granted. */
  closeBtn = bind(Node);
  lz = bind(Node);

  private get view() {
    return PopDataLayer.of(this, ViewConstantVals.PROMISETREEOPENWISH);
  }

  override async start(): Promise<void> {
    // Shrunk to nothing now, so that it can grow to full size after the wait.
    this.wishSp.scale = 0;
    // lz goes at 4 seconds, when the lights have been on for one second and the wish, grown from 3
    // to about 3.7, already stands there.
    this.scheduleOnce(() => (this.lz.active = false), 4);
    await this.wait(3);
    for (const light of [this.lightSp1, this.lightSp2]) {
      light.active = true;
      light.run(TURN);
    }
    // Awaited, so that the button does not come before the wish has its full size.
    await this.wishSp.perform(act.scaleTo(0.7, 1));
    this.openBtn.active = true;
  }

  async onClickOpen(): Promise<void> {
    const wish = request(CmdCode.WISHING_REQ, buildProto.WishingItem, buildProto.UserWishReq, this.view.data);
    this.wishResp(await playTurn(this, wish, { refresh: () => ask(CmdCode.WISHING_PAGE) }));
  }

  onClickClose(): void {
    this.view.close();
  }

  /**
   * A null reply counts as a refusal too. The pop-up then stays open and gains a way out, which it
   * did not offer before.
   */
  private wishResp(reply: WishingItem | null): void {
    if (reply && reply.itemCount !== NOT_GRANTED) this.view.close();
    else this.closeBtn.active = true;
  }
}
