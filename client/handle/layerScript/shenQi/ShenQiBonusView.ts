/*
 * Breaks a bonus down into its base amount, the amount added and the percentages behind it. The
 * view draws once from what its opener handed over, and again whenever a reply with the same name
 * arrives, with the opener's base amount kept. The badge uses `gainOn` and `bonusText` too, so
 * both reckon and round alike.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { awardCountText } from '@game/client/util/amountText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { open } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode, type ShenQiGainQueryResp, type ShenQiGains } from '@game/common/proto';
import { bind, bindAll, Label, Node, Sprite, SpriteFrame } from '@game/engine';

/**
 * `bonusCount` is only the part added on top of `baseCount`, not the sum of the two.
 */
interface Gain {
  baseCount: number;
  bonusCount: number;
  resp?: ShenQiGainQueryResp;
}

export interface BonusDetail extends Gain {
  /** The title: 0 of the online award, 1 of the bankruptcy gift. */
  type: number;
}

/** What the artifacts add to so much of what the reply is about. */
export const gainOn = (baseCount: number, resp: ShenQiGainQueryResp): Gain => ({
  resp,
  baseCount,
  bonusCount: baseCount * (resp.finalGains.at(0)?.gain ?? 0),
});

/**
 * Fractions leave a binary remainder when multiplied: 0.07 * 100 gives 7.000000000000001, which
 * becomes 7 here.
 */
const toCents = (value: number) => Math.round(value * 100) / 100;

export const bonusText = (propId: number, count: number): string => awardCountText(propId, toCents(count));
/**
 * Counts only the first prop; absent gains or an empty list give 0.
 */
export const firstGainOf = (gains?: ShenQiGains | null): number => gains?.props.at(0)?.gain ?? 0;

/** How a bonus comes about. */
export class ShenQiBonusView extends WebsocketComponent {
  p_titleSp = bind(Sprite);
  p_titleSpfAry = bindAll(SpriteFrame);
  p_allBonusLb = bind(Label);
  /** A name and its amount. */
  p_baseAddLb = bindAll(Label);
  p_bonusAddLb = bindAll(Label);
  /** The artifacts' row and the privileges', each with its "bonusCount". */
  p_layout = bind(Node);

  override onLoad(): void {
    const { type, ...gain } = PopDataLayer.of(this, ViewConstantVals.SHENQIBONUSVIEW).data;
    this.p_titleSp.spriteFrame = this.p_titleSpfAry[type];
    this.show(gain);
    // From here the player gets to the artifacts, and may raise one.
    this.listen(CmdCode.SHEN_QI_GAIN_QUERY, buildProto.ShenQiGainQueryResp, resp => {
      // An opener without a reply leaves no name to match, and the first drawing then stands.
      if (resp.name === gain.resp?.name) this.show(gainOn(gain.baseCount, resp));
    });
  }

  onClickItem(): void {
    open(ViewConstantVals.SHENQILISTVIEW);
  }

  onClick(): void {
    PopDataLayer.of(this).close();
  }

  private show({ baseCount, bonusCount, resp }: Gain): void {
    // Gains of several artifacts add up, while the privileges count with their first gain alone.
    // Artifacts of 0.1 and 0.05 with a privilege of 0.2 show as +15% and +20%, and as +35% in all.
    const artifacts = (resp?.sqGains ?? []).flatMap(({ props }) => props).reduce((sum, { gain }) => sum + gain, 0);
    const shares = [artifacts, firstGainOf(resp?.pvGains)];
    const final = resp?.finalGains.at(0);
    const { itemId = 0 } = final ?? {};
    const name = final ? BackpackManager.getPropNameForId(itemId) : '';
    // The rows pair with `shares` by index, so a third child would show NaN.
    this.p_layout.children.forEach(
      (row, index) => (row.get('bonusCount', Label).string = `+${toCents(shares[index] * 100)}%`),
    );
    // The total is the sum of the shares, but it stays at 0% when the reply has no final gain.
    this.p_allBonusLb.string = `+${final ? Math.round((shares[0] + shares[1]) * 100) : 0}%`;
    [this.p_baseAddLb[0].string, this.p_baseAddLb[1].string] = [`基础${name}`, `*${bonusText(itemId, baseCount)}`];
    [this.p_bonusAddLb[0].string, this.p_bonusAddLb[1].string] = [
      `+特权加成${name}`,
      `*${bonusText(itemId, bonusCount)}`,
    ];
  }
}
