import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { closeViews } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { bind, Label } from '@game/engine';

/** Tells where the fee can be had, and leads to the mall. */
export class MatchTipsView extends ResourceKeepComponent {
  p_content = bind(Label);

  override onLoad(): void {
    this.p_content.string = PopDataLayer.of(this, Views.MATCHIFNOTIPSVIEW).data;
  }

  payClick(): void {
    PopLayerManger.popMallView(Views.MALL, { type: 0 });
    this.closeClick();
  }

  closeClick(): void {
    closeViews(Views.MATCHIFNOTIPSVIEW);
  }
}
