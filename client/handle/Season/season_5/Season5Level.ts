/*
 * Shows the icon, name and label of a grade from the season's table. On a node with a PopDataLayer
 * it takes the grade from the view's data and closes itself after 2.5 seconds; elsewhere it does
 * nothing until initSeasonLv is called.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { PureUtils } from '@game/client/util/PureUtils';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { bind, Label, Node } from '@game/engine';
import { Season5Config } from './Season5Data';

const POP_UP_SECONDS = 2.5;

/** A player's grade: part of a page, or a view that passes by itself. */
export class Season5Level extends WebsocketComponent {
  lvIcon = bind(Node);
  lvName = bind(Node);
  lvLabel = bind(Label);

  override onLoad(): void {
    if (!this.node.getComponent(PopDataLayer)) return;
    const view = PopDataLayer.of(this, Season5Config.SubViewConfig.SEASON_LV);
    if (view.data?.lv) this.initSeasonLv(view.data.lv);
    this.scheduleOnce(() => view.close(), POP_UP_SECONDS);
  }

  initSeasonLv(grade: number): void {
    const level = Season5Config.SeasonLevelConfig[grade];
    // A grade that the table lacks leaves the earlier pictures and text standing.
    if (!level) return;
    PureUtils.setTargetByUrl({ url: level.icon, target: this.lvIcon }, this);
    PureUtils.setTargetByUrl({ url: level.name, target: this.lvName }, this);
    this.lvLabel.string = `(${level.display})`;
  }
}
