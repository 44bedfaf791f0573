/*
 * Fills the ranking list, the player's own row and the countdown to the settlement. `initView`
 * sets the list's length, and `listCall` then takes each row's record from `_data`, which
 * `setData` stores beforehand. Both kinds of row go through `showRow`, which loads the office
 * picture asynchronously.
 */
import { newRankItem } from '@game/client/util/Components/rows/newRankItem';
import { splitDuration } from '@game/client/util/math/time';
import type { ActRankItem, ActRankPage } from '@game/common/proto';
import { Label, List, type Node } from '@game/engine';
import { GodWarDataConfig, GodWarViewEnum } from './GodWarData';
import { GodWarPage } from './GodWarPage';

/** The camp's ranking. The offices that the places earn stand for their numbers. */
export class GodWarRank extends GodWarPage<ActRankPage> {
  override subIndex = GodWarViewEnum.RANK;

  initView({ rankList, myRank, remainSeconds }: ActRankPage): void {
    if (!this._view) return;
    this._view.get('scrollViewList', List).numItems = rankList.length;
    if (myRank) void this.showRow(this._view.get('myRankItem'), myRank, true);
    const { d: days, h: hours } = splitDuration(remainSeconds);
    this._view.get('timebg/time', Label).string = `${days}天${hours}小时后结算`;
  }

  listCall(row: Node, index: number): void {
    const record = this._data?.rankList[index];
    if (record) void this.showRow(row, record, false);
  }

  private async showRow(node: Node, record: ActRankItem, isOwn: boolean): Promise<void> {
    const row = node.component(newRankItem);
    row.initRankInfo(record, isOwn);
    // The player's own row may have no place yet; it then keeps its basic details and gets no
    // office picture.
    if (isOwn && record.rank <= 0) return;
    row.initSpecIndex();
    const url = GodWarDataConfig.getGodPosByIndex(record.rank);
    // Notes which picture the row now wants. If a row passes from place 1 to place 4 during a
    // load, the late first picture no longer matches and is dropped. Places 4 and 10 share a
    // picture, so there either load will do.
    officeOf.set(row, url);
    const picture = await this.loadSpriteFrame(url);
    // The list may have given the row to another place meanwhile.
    if (row.isValid && officeOf.get(row) === url) row.initSpecIndex(picture);
  }
}

/** The picture that a row waits for. */
const officeOf = new WeakMap<newRankItem, string>();
