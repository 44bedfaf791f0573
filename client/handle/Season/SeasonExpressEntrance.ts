import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { bind, events, Node } from '@game/engine';
import { SeasonActConfig } from './season_1/SeasonOneData';
import { SeasonConstanVals } from './SeasonConstanVals';

/** The icon of a season's play in its rooms. */
export class SeasonExpressEntrance extends WebsocketComponent {
  rp = bind(Node);
  /** The key of the view that it opens. */
  p_viewName: keyof typeof ViewConstantVals | '' = '';

  /** The red dot also invites a player who has looked at none of the season's plays since the login. */
  set RedPoint(state: number | boolean) {
    this.rp.active = SeasonActConfig.LOGIN_GAMEROOM_TIMES === 0 || Boolean(state);
  }

  override onLoad(): void {
    events.on(SeasonConstanVals.SeasonEntranceIconRedPointEvent, this.initRedPoint, this);
  }

  clickIconCb(): void {
    open(this.p_viewName ? ViewConstantVals[this.p_viewName] : SeasonConstanVals.SeasonEntranceIconActView);
  }

  private initRedPoint(isShown: boolean): void {
    this.rp.active = isShown;
  }
}
