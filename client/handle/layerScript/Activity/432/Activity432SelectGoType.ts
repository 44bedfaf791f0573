/*
 * Sends the chosen vehicle to the server as a turn, and swaps this view for the activity's main
 * view once the turn has gone through.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews, open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import type { ClickEvent } from '@game/engine';
import { Activity432Config } from './Activity432Data';
import { option, Option } from './option';

/**
 * The codes of the vehicles are also the numbers sent, so '2' goes out as 2. CLOSE has to be
 * tested first, or 3 would be sent as a vehicle.
 */
export const GoButton = { BIKE: '1', CAR: '2', CLOSE: '3' };

/** The choice between bike and car, before the tour opens for the first time. */
export class Activity432SelectGoType extends WebsocketComponent {
  clickBtnCb({ target }: ClickEvent, code: string): void {
    GameUtil.unMadClick(target);
    if (code === GoButton.CLOSE) closeViews(Activity432Config.SubView.SelectGoType);
    else void this.choose(Number(code));
  }

  private async choose(goType: number): Promise<void> {
    // A failed turn leaves the choice open.
    if (!(await playTurn(this, option(Option.GO_TYPE, goType)))) return;
    closeViews(Activity432Config.SubView.SelectGoType);
    open(ViewConstantVals.ACTIVITY_432);
  }
}
