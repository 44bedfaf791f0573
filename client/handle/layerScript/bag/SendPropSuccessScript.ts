/*
 * Shows the name, amount and icon of a delivered prop, then runs a prepared action on each part of
 * the burst that the layout contains. The id and count come from the data of the view's pop layer,
 * and the mall is closed as the view starts. Closing the view by its button ends in onDestroy,
 * which unlocks the list of pop views.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { awardCountText } from '@game/client/util/amountText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { act, type Action, bind, Label, Node, Sprite } from '@game/engine';

const START_DELAY = 0.1;
const APPEAR = act.scaleTo(0.3, 1);

/**
 * The fade starts when the growth is done: ripple(0.5, 0.2) lasts 0.7 in all.
 */
const ripple = (growing: number, fading: number) => act.sequence(act.scaleTo(growing, 1.7), act.fadeOut(fading));
/**
 * Fading in, resting and fading out take 0.6 + 0.4 + 0.5 = 1.5, the same as the move, so a part
 * vanishes just as it arrives.
 */
const twinkleTo = (x: number, y: number) =>
  act.parallel(act.moveTo(1.5, { x, y }), act.sequence(act.fadeIn(0.6), act.delay(0.4), act.fadeOut(0.5)));

/** By the name of the part's node. The layout may leave any of them out. */
const BURST: Record<string, Action> = {
  imgbgshadow: act.scaleTo(0.3, 3),
  imgbglight: act.parallel(APPEAR, act.forever(act.rotateBy(4, 360))),
  imgcircle1: ripple(0.5, 0.2),
  imgcircle2: ripple(0.3, 0.1),
  imgstar1: twinkleTo(306, 590),
  imgstar2: twinkleTo(812, 521),
  imgstar3: twinkleTo(663, 91),
  imgpoint1: twinkleTo(237, 550),
  imgpoint2: twinkleTo(319, 94),
  imgpoint3: twinkleTo(781, 99),
  imgtitle: APPEAR,
  imgicon: act.scaleTo(0.3, 1.5),
  lbname: APPEAR,
};

/** A prop that a payment has delivered, in a burst of light. */
export class SendPropSuccessScript extends ResourceKeepComponent {
  burst = bind(Node);
  imgicon = bind(Sprite);
  lbname = bind(Label);

  override start(): void {
    closeViews(ViewConstantVals.MALL);
    const { data } = PopDataLayer.of(this, ViewConstantVals.SENDPROP);
    if (data) void this.show(data.id, data.cnt);
  }

  override onDestroy(): void {
    // Done here and not in onClickSure, so that the list is unlocked however the view is closed.
    GameUtil.setPopViewListUnLock();
    super.onDestroy();
  }

  onClickSure(): void {
    closeViews(ViewConstantVals.SENDPROP);
  }

  private async show(id: number, count: number): Promise<void> {
    this.lbname.string = `${BackpackManager.getItemInfoForID(id).sName} x ${awardCountText(id, count)}`;
    await BackpackManager.setSpriteFrameForItemId(this, id, this.imgicon);
    // The view may have been closed while the icon was loading.
    if (!this.isValid) return;
    await this.wait(START_DELAY);
    for (const [part, action] of Object.entries(BURST)) this.burst.child(part)?.run(action);
  }
}
