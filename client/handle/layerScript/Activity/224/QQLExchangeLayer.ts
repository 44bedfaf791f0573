/*
 * Lets the player choose an amount with a slider, from 0 up to the total that came with the view's
 * data, and sends the exchange request. The slider's position becomes the number on the label, and
 * that number is what is sent. The view closes without waiting for the reply.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { buildProto, CmdCode } from '@game/common/proto';
import { bind, Label, Node, Slider } from '@game/engine';
import { PropFrameScript } from '../../bag/PropFrameScript';
import { views } from './views';

export const FILL_WIDTH = 276;

/** Asks how many of a prop to buy. The game's view hears the reply. */
export class QQLExchangeLayer extends WebsocketComponent {
  selectSlider = bind(Slider);
  progressSp = bind(Node);
  selectLab = bind(Label);
  cell = bind(PropFrameScript);

  private _itemID = 0;
  private _totalCnt = 0;

  override onLoad(): void {
    ({ itemID: this._itemID, totalCount: this._totalCnt } = PopDataLayer.of(this, views.QQLEXCHANGE).data);
    this.cell.onSetProp(this._itemID, 0, 0.9, true);
    this.sliderEvent();
  }

  sliderEvent(): void {
    const { progress } = this.selectSlider;
    // With a total of 3, position 0.5 gives 1.5 and rounds to 2, while 0.1 rounds to 0.
    this.selectLab.string = String(Math.round(progress * this._totalCnt));
    this.progressSp.width = Math.round(progress * FILL_WIDTH);
    this.progressSp.active = progress > 0;
  }

  onClickBtnEvent(_event: unknown, button: 'close' | 'max' | 'sure'): void {
    if (button === 'max') {
      this.selectSlider.progress = 1;
      return this.sliderEvent();
    }
    // Read back from the label, so the amount sent is the one the player saw. At 0, the sure
    // button merely closes the view.
    const count = Number(this.selectLab.string);
    if (button === 'sure' && count > 0)
      this.sendLoginMsg(CmdCode.QIAO_QIAO_LE_EXCHANGE, buildProto.ExchangeReq, { itemId: this._itemID, count });
    PopDataLayer.of(this).close();
  }
}
