/*
 * Shows one step of a running total with its progress, awards and button look. The step's value
 * also identifies it: a tap emits that value in a global event, and the claim is left to the
 * listener.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import type { LeiChongStep } from '@game/common/proto';
import { bind, bindAll, events, Node, RichText } from '@game/engine';
import { DWConstantVals } from './DuanWuConstanVals';

/** An award for a running total. */
export class RechargeGiftItem extends ResourceKeepComponent {
  titleRich = bind(RichText);
  progressRich = bind(RichText);
  awardNodeArr = bindAll(Node);
  /** By `DWAwardState`, less 1. */
  btnStatusArr = bindAll(Node);
  /** What is counted, and in what. */
  protected caption = '累计充值';
  protected unit = '元';

  private _stepVal = 0;

  setItemData(total: number, { stepVal, rewards, status }: LeiChongStep): void {
    this._stepVal = stepVal;
    // The total is capped at the step, so 60 towards a step of 50 reads 50/50.
    this.progressRich.string = `<color=#FF0000>${Math.min(total, stepVal)}</color><color=#003F80>/${stepVal}</c>`;
    this.titleRich.string =
      `<color=#003F80>${this.caption}</c><color=#B02A10> ${stepVal}</c>` + `<color=#003F80> ${this.unit}</c>`;
    GameUtil.setAwardIconComponent(this.awardNodeArr, rewards);
    this.btnStatusArr.forEach((look, index) => (look.active = index === status - 1));
  }

  onClickGetAward(): void {
    // The value is 0 until a step is set, and a tap then emits nothing.
    if (this._stepVal) events.emit(DWConstantVals.RECHARGEGIFTGETAWARDEVENT, { stepVal: this._stepVal });
  }
}
