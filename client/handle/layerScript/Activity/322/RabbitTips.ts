/*
 * Shows a question and runs its callback when it is confirmed. Whether the node carries a
 * PopDataLayer decides both where the question comes from and whether closing shuts the view or
 * only hides the node.
 */
import { closeViews } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { bind, Component, RichText } from '@game/engine';
import { type RabbitQuestion, RabbitViewConstants } from './RabbitConfig';

/** A question with two buttons: a view of its own, or a child that hides again. */
export class RabbitTips extends Component {
  label = bind(RichText);

  private question?: RabbitQuestion;

  private get isView(): boolean {
    return this.node.getComponent(PopDataLayer) !== null;
  }

  override onLoad(): void {
    if (this.isView) this.setData(PopDataLayer.of(this, RabbitViewConstants.Tips).data);
  }

  setData(question: RabbitQuestion): void {
    this.question = question;
    this.label.string = `    ${question.str}`;
  }

  cClose(): void {
    if (this.isView) closeViews(RabbitViewConstants.Tips);
    else this.node.active = false;
  }

  cConfirm(): void {
    // Closing first lets the callback ask a new question on the same node, which a later close
    // would hide again.
    this.cClose();
    this.question?.confirm();
  }
}
