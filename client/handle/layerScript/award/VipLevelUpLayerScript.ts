/*
 * Two sequences run side by side here and meet at a mark in the view's animation. One asks for the
 * table of levels and fills the ring step by step; the other is the animation itself, which halts
 * at the mark while the filling goes on and is set running again afterwards. When the animation
 * completes, a countdown starts, the close button begins to work, and the view closes by itself at
 * the end. Destroying the view releases the queue of pop-ups.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode, type LoginServerVipAllShowResp, type VipChangeResp } from '@game/common/proto';
import { act, Animation, bind, bindAll, Button, ease, events, Label, Node, Sprite } from '@game/engine';
import type { VipStep } from './vipSteps';
import { vipSteps } from './vipSteps';

export const RING_RADIUS = 192;
/** The bottom of the ring. */
const START_ANGLE = 4.7;
const STEP_SECONDS = 2.5;
const CLOSE_SECONDS = 5;
/** Without the table by then, the pop-up ends with the new level alone. */
const PATIENCE_SECONDS = 6;

/** Celebrates a new VIP level: the ring fills once for each level that was passed. */
export class VipLevelUpLayerScript extends WebsocketComponent {
  p_progressbar = bind(Sprite);
  p_particle = bind(Node);
  p_levelLb = bind(Label);
  p_progressLb = bindAll(Label);
  p_infoLb = bindAll(Label);
  p_info1Lb = bindAll(Label);
  p_arrow = bindAll(Node);
  p_anim = bind(Animation);
  p_closeButton = bind(Button);
  p_closeTipsLb = bind(Label);

  /**
   * True from the request for the table until the last filling is done. It tells the animation's
   * mark whether there is still something to wait for.
   */
  private isFilling = false;

  override onLoad(): void {
    // First, so that the pop-up ends even when its message can't be read.
    this.p_anim.setCompleteListener(() => void this.timeOut());
    const { respData } = PopDataLayer.of(this, ViewConstantVals.VIPLEVELUPLAYERVIEW).data ?? {};
    const change = buildProto.VipChangeResp.decode(respData ?? new Uint8Array());
    this.initInfo(change);
    void this.showAnim(change);
  }

  /**
   * The lock is released here and not in the click, so the queue goes on however the view comes to
   * its end.
   */
  override onDestroy(): void {
    events.emit(ConstantVals.SKILL_REFRESH_VIPLIMIT);
    GameUtil.setPopViewListUnLock();
  }

  /** The mark in the view's animation at which it waits for the ring. */
  one(): void {
    // If the ring is done before the mark is reached, the animation must run on: showAnim has
    // already set the speed back to 1 and won't do so again.
    if (this.isFilling) this.p_anim.speed = 0;
  }

  click(): void {
    PopDataLayer.of(this).close();
  }

  private initInfo({ oldVip }: VipChangeResp): void {
    this.p_levelLb.string = String(oldVip);
    this.updateProgress(0);
  }

  /**
   * The two requests go out one after the other, and both have to fit into the patience of
   * showAnim.
   */
  private async fetchTable(): Promise<LoginServerVipAllShowResp> {
    await this.fetchLoginData(CmdCode.LOGIN_SERVER_VIP_CHARGE, buildProto.LoginServerVipChargeShowResp);
    return this.fetchLoginData(CmdCode.LGOIN_SERVER_VIP_ALL_SHOW, buildProto.LoginServerVipAllShowResp);
  }

  private async showAnim(change: VipChangeResp): Promise<void> {
    this.isFilling = true;
    // When the wait wins, there is no table and so no step: the loop is skipped, and a reply that
    // comes later is not drawn.
    const table = await Promise.race([this.fetchTable(), this.wait(PATIENCE_SECONDS)]);
    for (const step of vipSteps(table?.vipInfo ?? [], change)) {
      this.setData(step);
      await this.fill(step);
    }
    // Without steps nothing else would replace the old level that initInfo has written.
    this.p_levelLb.string = String(change.newVip);
    this.p_progressLb[0].string = String(change.currentTotalPayMoney);
    this.isFilling = false;
    this.p_anim.speed = 1;
  }

  private setData({ level, current, total, privileges }: VipStep): void {
    this.p_levelLb.string = String(level);
    this.p_levelLb.node.run(act.sequence(act.scaleTo(0.1, 1.35), act.scaleTo(0.25, 1, ease.backOut)));
    this.p_progressLb[0].string = String(current);
    this.p_progressLb[1].string = String(total);
    // The view has as many rows as arrows, and privileges beyond them are left out.
    privileges.slice(0, this.p_arrow.length).forEach(([description, value], row) => {
      this.p_infoLb[row].string = PlatformAPI.instance.moneyConversionReplaceStr(description);
      this.p_info1Lb[row].string = value;
      this.p_arrow[row].active = true;
    });
  }

  private fill({ from, to }: VipStep): Promise<void> {
    // A ring that has nowhere to go, such as from 1 to 1 when the old level was already paid in
    // full, takes no time.
    const seconds = from < to ? STEP_SECONDS : 0;
    return this.node.perform(act.tween(seconds, () => share => this.updateProgress(from + (to - from) * share)));
  }

  /**
   * The head moves clockwise from the bottom, and the filled part reaches from the head back to
   * there. A share of 0.25 gives 4.7 - 1.57 = 3.13, the left side: the particle sits near (-192,
   * 2), turned by about 89 degrees.
   */
  private updateProgress(share: number): void {
    const angle = START_ANGLE - share * 2 * Math.PI;
    Object.assign(this.p_progressbar, { fillStart: angle / (2 * Math.PI), fillRange: share });
    this.p_particle.setPosition(RING_RADIUS * Math.cos(angle), RING_RADIUS * Math.sin(angle));
    this.p_particle.angle = (angle * 180) / Math.PI - 90;
  }

  /**
   * The text changes after each second, so "5s" appears one second after the animation's end and
   * "1s" after five. The view closes one second later, about six in all, unless the player taps
   * first.
   */
  private async timeOut(): Promise<void> {
    this.p_closeButton.interactable = true;
    for (let left = CLOSE_SECONDS; left > 0; left--) {
      await this.wait(1);
      this.p_closeTipsLb.string = `点击空白处关闭（${left}s）`;
    }
    this.scheduleOnce(this.click, 1);
  }
}
