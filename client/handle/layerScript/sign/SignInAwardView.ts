/*
 * Shows the reply to a sign-in that was passed along when the view was opened. The first award
 * pops up as a spawned piece, and the VIP hints and buttons follow from the reply. An offer to
 * double the award is remembered in a global flag, which SignInView reads when a payment succeeds.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { Effect, MusicManger } from '@game/client/util/sound/MusicManger';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import type { SignInResp } from '@game/common/proto';
import { bind, Label, Node, RichText } from '@game/engine';
import { SignInAwardAconScript } from './SignInAwardAconScript';

/** What a sign-in has brought, what a VIP would get, and the offer to double it by a first payment. */
export class SignInAwardView extends ResourceKeepComponent {
  iconNode = bind(Node);
  btn_hssb = bind(Node);
  btn_yes = bind(Node);
  btn_yes_center = bind(Node);
  spr_vip_tips = bind(Node);
  lb_vip = bind(Label);
  lb_ratio = bind(Label);
  newSignTipNode = bind(Node);
  newSignTipCurrVipLevel = bind(Label);
  newSignTipCurrVipRatio = bind(Label);
  newSignTipNextNode = bind(Node);
  newSignTipNextVipLevel = bind(Label);
  newSignTipNextVipRatio = bind(RichText);

  override start(): void {
    const reply = PopDataLayer.of(this, ViewConstantVals.SIGNSUCC).data;
    if (!reply) return;
    MusicManger.playEffectById(Effect.PROPDROPTIPS);
    const isOffered = reply.firstRechargeStatus === 1;
    // Set as soon as the offer is shown, so any payment made while it stands claims the double
    // award, not just one begun from this view's button.
    if (isOffered) GameUtil.globalDataInfo.isSignInDoubleAward = true;
    this.refreshBtnStatus(isOffered);
    this.showVipTips(reply, isOffered);
    // The piece is spawned asynchronously and may not come, so it is filled only if it exists.
    void this.spawnScript('fish/sign/icon_animation', SignInAwardAconScript, { parent: this.iconNode }).then(piece =>
      piece?.show(reply.awards[0]),
    );
  }

  onBtnFirstCharge(): void {
    void GameUtil.popFirstChargeGiftView();
  }

  onBtnOk(): void {
    // Confirming gives the offer up: a later payment no longer doubles this award.
    GameUtil.globalDataInfo.isSignInDoubleAward = false;
    PopDataLayer.of(this).close();
  }

  private refreshBtnStatus(isOffered: boolean): void {
    // With an offer there are two buttons side by side; without one, only the centred button.
    this.btn_hssb.active = this.btn_yes.active = isOffered;
    this.btn_yes_center.active = !isOffered;
  }

  private showVipTips(reply: SignInResp, isOffered: boolean): void {
    const { currentVipAwardMulti: current, nearestVipAwardMulti: nearest } = reply;
    // A multiple of 0 means none. With current 0 and nearest 2 the general tip shows; with current
    // 2 and nearest 3 the player's own multiple shows, and the next one too unless doubling is
    // offered. A nearest of 0 hides both hints at a higher level.
    this.spr_vip_tips.active = current === 0 && nearest !== 0;
    this.newSignTipNode.active = current !== 0;
    this.newSignTipNextNode.active = !isOffered && nearest !== 0;
    this.lb_vip.string = this.newSignTipNextVipLevel.string = `VIP${reply.nearestHasMultiVipLevel}`;
    this.lb_ratio.string = `${nearest}`;
    this.newSignTipCurrVipLevel.string = `VIP${GameUtil.userInfo.newUserMemberOrder}`;
    this.newSignTipCurrVipRatio.string = `${current}`;
    this.newSignTipNextVipRatio.string = `<color=#ffffff>收益<color=#ffff00>x${nearest}</c>倍</c>`;
  }
}
