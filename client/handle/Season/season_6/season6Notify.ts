/*
 * Fills the notice from the camp and city in the pop-up's data, then fades the whole node out and
 * closes the view by itself.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { act, bind, bindAll, Label, toRgb } from '@game/engine';
import { Season6DataConfig } from './season6Data';

const PASSING = act.sequence(act.delay(1), act.fadeOut(2));

/** Announces for a moment that the player's camp has reached a city. */
export class season6Notify extends WebsocketComponent {
  campNames = bindAll(Label);
  cityName = bind(Label);

  override onLoad(): void {
    const view = PopDataLayer.of(this, Season6DataConfig.SubViewConfig.NOTIFY);
    const { camp, city } = view.data;
    const { name, color } = Season6DataConfig.getCampFlagInfo(camp);
    for (const label of this.campNames) {
      label.string = name;
      // A camp without a colour keeps the one set in the prefab.
      if (color) label.node.color = toRgb(color);
    }
    this.cityName.string = Season6DataConfig.getCityInfo(camp, city).cityName;
    // Closing waits for the whole sequence, 1 + 2 = 3 seconds.
    void this.node.perform(PASSING).then(() => view.close());
  }
}
