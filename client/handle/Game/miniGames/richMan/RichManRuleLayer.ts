/*
 * Shows the rule text that the opener passes as the view's data. `onLoad` turns it into rich text
 * for the label, `start` then hands the layer to the platform under the view's name, and a click
 * closes it by the same view entry.
 */
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { bind, Component, RichText } from '@game/engine';

const { RICHMANRULELAYER } = ViewConstantVals;

export class RichManRuleLayer extends Component {
  p_richLb = bind(RichText);

  override onLoad(): void {
    this.p_richLb.string = GameUtil.onGetRichText(PopDataLayer.of(this, RICHMANRULELAYER).data);
  }

  override start(): void {
    PlatformAPI.instance.fixUIOnStart(RICHMANRULELAYER.name, this);
  }

  closeClick(): void {
    closeViews(RICHMANRULELAYER);
  }
}
