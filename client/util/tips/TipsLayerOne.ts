import { TextTip } from './TextTip';
import { closeLoadLayer } from './waitLayers';

const WIDE_BUTTON_WIDTH = 280;

/** The tip with one button. */
export class TipsLayerOne extends TextTip {
  /** Takes the wait layer with it when it goes. */
  closeLoading = false;

  hideCannelBtn(): void {
    this.cannelbtn.node.active = false;
  }

  override cancel(): void {
    if (this.cannelbtn.node.active) super.cancel();
  }

  widenOkBtn(): void {
    this.okbtn.node.width = WIDE_BUTTON_WIDTH;
  }

  override onDestroy(): void {
    if (this.closeLoading) closeLoadLayer();
  }
}
