import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { LocalDataManager } from '@game/client/util/LocalDataManager';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { bind, type ClickEvent, Node } from '@game/engine';

/** The local key of the player's wish not to be invited again: 1 if he has it. */
export const AUTO_USE_SEASON_PROP_EVENT = 'HideUseSeasonPropX';

/** Its jump code, which leads there from any scene. */
const JUNIOR_ROOM = -11;
export const Choice = { CLOSE: '1', GO: '2', TICK: '3' };

/** Invites the player to use the season's props where they count: in its junior room. */
export class SeasonUsePropTips extends ResourceKeepComponent {
  point = bind(Node);

  private _checkState = false;

  set PointAct(isShown: boolean) {
    this.point.active = isShown;
  }

  override onLoad(): void {
    this._checkState = Boolean(LocalDataManager.getValueByKey(AUTO_USE_SEASON_PROP_EVENT));
    this.PointAct = this._checkState;
  }

  override onDestroy(): void {
    LocalDataManager.setValueByKey(AUTO_USE_SEASON_PROP_EVENT, Number(this._checkState));
  }

  clickBtnCb(_event: ClickEvent, choice: string): void {
    if (choice === Choice.TICK) this.PointAct = this._checkState = !this._checkState;
    else PopDataLayer.of(this).close();
    // Also from there: a seat uses one prop only.
    if (choice === Choice.GO) GameUtil.gotoRoom(JUNIOR_ROOM, null, true);
  }
}
