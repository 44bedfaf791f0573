/*
 * Shows the tips text that the detail view passes on, and offers the way to the mall.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { PropId } from '@game/common/data/props';
import { bind, Label } from '@game/engine';

/** Tells where the fee can be had, and leads to the mall. */
export class MatchTipsView extends ResourceKeepComponent {
  p_content = bind(Label);

  override onLoad(): void {
    this.p_content.string = PopDataLayer.of(this, Views.MATCHIFNOTIPSVIEW).data;
  }

  payClick(): void {
    // Opens the mall for the match card, the prop that a match's fee can ask for besides points.
    GameUtil.openMallFor(PropId.MATCH_CARD);
    this.closeClick();
  }

  closeClick(): void {
    closeViews(Views.MATCHIFNOTIPSVIEW);
  }
}
