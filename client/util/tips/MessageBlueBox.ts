import { bind, RichText } from '@game/engine';
import { ModalTip, type TipCallback } from './ModalTip';

/** The blue box that invites the player to do something, such as binding a phone. */
export class MessageBlueBox extends ModalTip {
  p_richText = bind(RichText);
  okCall?: TipCallback;
  closeCall?: TipCallback;

  setText(markup: string): void {
    this.p_richText.string = markup;
  }

  okClick(): void {
    this.answer(this.okCall);
  }

  closeClick(): void {
    this.answer(this.closeCall);
  }

  override cancel(): void {
    this.closeClick();
  }
}
