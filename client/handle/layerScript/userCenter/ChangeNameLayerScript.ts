/*
 * Shows the price its opener passed along, checks the length of the new name and emits it as an
 * event. The view closes right after that without waiting for an outcome, so any failure to save
 * has to be told elsewhere.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { amountText } from '@game/client/util/amountText';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { closeViews } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { isNicknameLength } from '@game/common/data/profile';
import { EditBox, Label, RichText, bind, events } from '@game/engine';

/** Checks a new nickname and hands it to the view that will save it. */
export class ChangeNameLayerScript extends ResourceKeepComponent {
  costScore = bind(RichText);
  errTip = bind(Label);
  nameEdit = bind(EditBox);

  override start(): void {
    const cost = PopDataLayer.of(this, ViewConstantVals.CHANGENAME).data;
    // Without a numeric price the label keeps its text; 0 is a price too and shows the words for a
    // free change.
    if (typeof cost !== 'number') return;
    this.costScore.string =
      cost === 0 ? '(本次免费)' : `(本次修改需要 <color=#d9342b>${amountText(cost)}</color> 幸运豆)`;
  }

  onClickSure(): void {
    const name = this.nameEdit.string;
    // Set anew at each press, so a corrected name also hides the old tip.
    this.errTip.node.active = !isNicknameLength(name);
    if (this.errTip.node.active) {
      this.errTip.string = name ? '*昵称长度为4-16个字符' : '*修改昵称不能为空';
      return;
    }
    events.emit(ConstantVals.CHANGENAME, { name });
    this.onClickClose();
  }

  onClickClose(): void {
    closeViews(ViewConstantVals.CHANGENAME);
  }
}
