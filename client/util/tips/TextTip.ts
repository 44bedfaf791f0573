/*
 * Adds the text to a two-answer dialog, through a plain label or a rich one that takes its place.
 */
import { bind, Label, RichText } from '@game/engine';
import { forPaper } from './ModalTip';
import { OkCancelTip } from './OkCancelTip';

/** A dialog whose text is either plain or rich. */
export class TextTip extends OkCancelTip {
  text = bind(Label);
  ritchLabel = bind(RichText);

  setContent(text: string): void {
    this.text.string = text;
  }

  /**
   * setContent doesn't bring the plain label back, so this choice lasts.
   */
  setRitchContent(markup: string): void {
    this.text.node.active = false;
    this.ritchLabel.node.active = true;
    this.ritchLabel.string = forPaper(markup);
  }
}
