/*
 * Shows the rules text that the detail view passes on. The text is empty if that view had no
 * detail yet.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { closeViews } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { bind, Label } from '@game/engine';

/** A match's rules. */
export class MatchRuleView extends ResourceKeepComponent {
  p_label = bind(Label);

  override onLoad(): void {
    this.p_label.string = PopDataLayer.of(this, Views.MATCHIFNORULEVIEW).data;
  }

  closeClick(): void {
    closeViews(Views.MATCHIFNORULEVIEW);
  }
}
