import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { showLateAwards } from '@game/client/util/Components/turn/playTurn';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { Animation, bind, Label } from '@game/engine';
import { SeasonActConfig } from './SeasonOneData';

/** Announces a new level of the season's pass, and then shows what it brings. */
export class ZhanLingUpLevelView extends WebsocketComponent {
  view = bind(Animation);
  lv = bind(Label);

  override onLoad(): void {
    const layer = PopDataLayer.of(this, SeasonActConfig.SEASON_ZHANGLING_UPLV);
    const { level = 0, awards = [] } = layer.data ?? {};
    this.lv.string = String(level);
    // The server has given them already, so they are credited whatever becomes of the view.
    this.whenDestroyed(() => awards.length > 0 && showLateAwards(awards));
    this.view.setCompleteListener(() => layer.close());
  }
}
