/*
 * Shows a text and, if asked, an extra node from the view's data, then runs the opener's callback
 * on confirmation.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { bind, Node, RichText } from '@game/engine';
import { ShanHaiViewConstantVals } from './ShanHaiConstanVals';

/** The hunt's confirmation box. */
export class ShanHaiTrialTaskPopUp extends ResourceKeepComponent {
  p_richText = bind(RichText);
  p_goumaiLb = bind(Node);

  private _callBack?: () => void;

  override onLoad(): void {
    const { tips, buyTips = false, callBack } = PopDataLayer.of(this, ShanHaiViewConstantVals.TrailTaskPopUpLayer).data;
    this.p_richText.string = tips;
    this.p_goumaiLb.active = buyTips;
    this._callBack = callBack;
  }

  onOkClick(): void {
    // Read before closing, because onCloseClick clears the field. A plain close thus drops the
    // callback without running it.
    const action = this._callBack;
    this.onCloseClick();
    action?.();
  }

  onCloseClick(): void {
    this._callBack = undefined;
    PopDataLayer.of(this).close();
  }
}
