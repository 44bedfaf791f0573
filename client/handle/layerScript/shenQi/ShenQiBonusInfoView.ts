/*
 * Asks the server what artifacts add to the thing named by `p_djId`, puts the resulting amount on
 * the badge, and keeps the breakdown so that a tap can open the detail view with it. The host has
 * to set `p_djId` before `onLoad`, because the request goes out there. With the feature off, the
 * badge hides itself and neither listens nor asks.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { isOn, open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { type Award, buildProto, CmdCode, type ShenQiGainQueryResp } from '@game/common/proto';
import { bind, Label } from '@game/engine';
import { type BonusDetail, bonusText, gainOn } from './ShenQiBonusView';
import type { BadgeConfig } from './ShenQiConstanvals';

/** A badge with the amount that artifacts add to what its host shows. A tap tells how it comes about. */
export class ShenQiBonusInfoView extends WebsocketComponent {
  p_bonusInfoLb = bind(Label);
  p_bonusCountLb = bind(Label);

  p_djId = '';
  propData?: readonly Award[];
  config?: BadgeConfig;

  /**
   * Until a matching reply comes, a tap hands over these zeros and no reply.
   */
  private detail: Omit<BonusDetail, 'type'> = { baseCount: 0, bonusCount: 0 };

  override onLoad(): void {
    if (!isOn('feature_shenqi')) return void (this.node.active = false);
    this.listen(CmdCode.SHEN_QI_GAIN_QUERY, buildProto.ShenQiGainQueryResp, this.showGain);
    this.sendLoginMsg(CmdCode.SHEN_QI_GAIN_QUERY, buildProto.ShenQiGainQueryReq, { name: this.p_djId });
    if (this.config) this.node.position = this.config.pos;
  }

  onClick(): void {
    open(ViewConstantVals.SHENQIBONUSVIEW, { ...this.detail, type: this.config?.titleImg ?? 0 });
  }

  private showGain(resp: ShenQiGainQueryResp): void {
    const final = resp.finalGains.at(0);
    // Other components ask with the same command, so only a reply with this badge's name counts.
    if (!final || resp.name !== this.p_djId) return;
    // Only awards of the boosted item are summed: 100 and 50 of it with a gain of 0.2 make a base
    // of 150 and a bonus of 30.
    const baseCount = (this.propData ?? []).reduce(
      (sum, { id, count }) => (id === final.itemId ? sum + count : sum),
      0,
    );
    this.detail = gainOn(baseCount, resp);
    this.p_bonusInfoLb.string = `当前${BackpackManager.getPropNameForId(final.itemId)}加成`;
    this.p_bonusCountLb.string = `+${bonusText(final.itemId, this.detail.bonusCount)}`;
  }
}

declare module '@game/engine' {
  interface NamedComponents {
    ShenQiBonusInfoView: ShenQiBonusInfoView;
  }
}
