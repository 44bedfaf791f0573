/*
 * Asks the server for the season's asset amounts and writes the reply into the bar's labels by
 * position. A request goes out on load and again at UPDATE_ASSETS or UPDATEUSERINFO. No amounts
 * are kept here, so the labels show whatever the last reply held.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { addComma } from '@game/client/util/math/amounts';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { PropId } from '@game/common/data/props';
import { buildProto, CmdCode, type TreasureInfo } from '@game/common/proto';
import { type ClickEvent, events, Label } from '@game/engine';
import { SeasonOneEvent } from './SeasonOneData';

/** By item: what its "add" button sells. */
const SOLD = [PropId.TICKET, PropId.SCORE];

/** The season's asset bar. Its node's children show tickets, score, diamonds and the season's own currency. */
export class SeasonPlayerAssets extends WebsocketComponent {
  override onLoad(): void {
    this.listen(CmdCode.SEASON_TREASURE_INFO, buildProto.TreasureInfo, this.initPlayerAssetValue);
    events.on(SeasonOneEvent.UPDATE_ASSETS, this.updatePlayerAssets, this);
    events.on(ConstantVals.UPDATEUSERINFO, this.updateUserInfo, this);
    this.updateUserInfo();
  }

  clickAssetAddCb({ target }: ClickEvent, index: string): void {
    GameUtil.unMadClick(target);
    GameUtil.openMallFor(SOLD[Number(index)]);
  }

  updatePlayerAssets(withBackpack = false): void {
    this.sendLoginMsg(CmdCode.SEASON_TREASURE_INFO);
    if (withBackpack) GameUtil.sendQueryThinPackInfo();
  }

  private updateUserInfo(): void {
    // Calls without an argument, so a change of user info doesn't query the backpack as well.
    this.updatePlayerAssets();
  }

  private initPlayerAssetValue({ tickets, score, diamonds, tb }: TreasureInfo): void {
    // The order must match the node's children, as each amount is written by position. A score of
    // 50 at a MultRate of 100 becomes 5000 before addComma formats it.
    const values = [tickets, score * PropmultManager.MultRate, diamonds, tb];
    this.node.children.forEach((item, index) => (item.get('value', Label).string = addComma(values[index])));
  }
}
