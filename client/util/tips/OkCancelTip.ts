import { bind, Button } from '@game/engine';
import { ModalTip, type TipCallback } from './ModalTip';

/** A dialog with a button and a callback for each of its two answers. */
export class OkCancelTip extends ModalTip {
  okbtn = bind(Button);
  cannelbtn = bind(Button);
  okcallBack?: TipCallback;
  cannlecallBack?: TipCallback;

  okEvent(): void {
    this.answer(this.okcallBack);
  }

  cannelEvent(): void {
    this.answer(this.cannlecallBack);
  }

  override cancel(): void {
    this.cannelEvent();
  }
}
