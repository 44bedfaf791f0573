/*
 * Fills four labels once on load, with constants passed through refreshInfo.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { getNumStrToInteger } from '@game/client/util/math/amounts';
import { bind, Label, RichText } from '@game/engine';

/** A panel that shows what ability brings. Its figures are fixed. */
export class ChengJiuNengLi extends ResourceKeepComponent {
  p_currentNlLb = bind(Label);
  p_tQValLb = bind(Label);
  p_lAwardLb = bind(RichText);
  p_rAwardLb = bind(RichText);

  override onLoad(): void {
    this.refreshInfo(
      1000,
      100_000_000,
      '<color=#a6501b>·赠送幸运豆\n·赠送锁定x10000</c>',
      '<color=#6437AB>·赠送加速</c><color=#f51818>+20%\n·幸运豆福袋1000</c>',
    );
  }

  /**
   * The ability gets a plus sign, so 1000 reads +1000, while the privilege is formatted by
   * getNumStrToInteger. The two award texts go to RichText as they are and may carry colour tags.
   */
  refreshInfo(ability: number, privilege: number, left: string, right: string): void {
    this.p_currentNlLb.string = `+${ability}`;
    this.p_tQValLb.string = getNumStrToInteger(privilege);
    this.p_lAwardLb.string = left;
    this.p_rAwardLb.string = right;
  }
}
