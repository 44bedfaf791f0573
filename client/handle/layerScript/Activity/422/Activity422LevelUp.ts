import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { Animation, bind, Component, Label } from '@game/engine';
import { Activity422SubViewConfig } from './Activity422Data';

/** Tells the level that was reached, for as long as its animation lasts. */
export class Activity422LevelUp extends Component {
  view = bind(Animation);
  lv = bind(Label);

  override async start(): Promise<void> {
    const layer = PopDataLayer.of(this, Activity422SubViewConfig.ACT422_LEVELUP);
    this.lv.string = String(layer.data ?? 0);
    await this.view.perform(0);
    layer.close();
  }
}
