/*
 * Shows a match's name and fee, and leaves the payment to the callback of the view that opened it.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { closeViews } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { bind, Label } from '@game/engine';

/** Asks before the fee is paid. The detail view closes it with the reply. */
export class MatchEnrollTipsView extends ResourceKeepComponent {
  p_name = bind(Label);
  p_need = bind(Label);

  private get data() {
    return PopDataLayer.of(this, Views.MATCHENROLLTIPSVIEW).data;
  }

  override onLoad(): void {
    this.p_name.string = this.data.content;
    this.p_need.string = this.data.need;
  }

  enrollClick(): void {
    // The view stays open until it is closed from outside, so a press before the reply runs the
    // callback again.
    this.data.callback();
  }

  closeClick(): void {
    closeViews(Views.MATCHENROLLTIPSVIEW);
  }
}
