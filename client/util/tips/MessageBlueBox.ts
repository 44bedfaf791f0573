import { bind, RichText } from '@game/engine';
import { ModalTip } from './ModalTip';

/** The blue box that invites the player to do something, such as binding a phone. */
export class MessageBlueBox extends ModalTip {
  p_richText = bind(RichText);

  setText(markup: string): void {
    this.p_richText.string = markup;
  }

  okClick(): void {
    this.okEvent();
  }

  closeClick(): void {
    this.cannelEvent();
  }
}
