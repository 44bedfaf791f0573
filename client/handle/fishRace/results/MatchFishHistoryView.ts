/*
 * Draws a grid with a row for each fish and a column for each of the last six races, and sets a
 * marker at the newest win. The list is filled from the seat response and then grows by
 * NOTIFY_UPDATEHISTORY. Both go through record, which appends the winners, keeps the last six and
 * redraws the grid.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { buildProto, CmdCode } from '@game/common/proto';
import { bind, events, Node, rgb, Sprite, SpriteFrame } from '@game/engine';
import { RaceEvent } from '../events';
import { dropDown } from './dropDown';

/** The y of each fish's row. */
export const HISTORY_ROWS = [137.3, 42.5, -52.3, -145.3];
const SLOTS = 6;
const OLDER = rgb(150, 150, 150);

/** The winners of the last six races. */
export class MatchFishHistoryView extends WebsocketComponent {
  p_historyNode = bind(Node);
  p_historyIconNode = bind(Node);
  p_newSpNode = bind(Node);
  win = bind(SpriteFrame);
  lose = bind(SpriteFrame);

  /** The oldest first. */
  private _resultAray = [0, 2, 3, 3, 1, 0];
  /** By fish and slot. */
  private _iconListAray: Sprite[][] = [];

  override onLoad(): void {
    this._iconListAray = HISTORY_ROWS.map(y => this._resultAray.map((_, slot) => this.addCell(slot, y)));
    this.record([]);
    this.listen(CmdCode.SAI_YU_SITDOWN_REQ, buildProto.SaiYuSitDownResp, ({ history }) => {
      // The response counts the fish from 1, the rows from 0.
      const winners = history.slice(-SLOTS).map(({ a }) => a - 1);
      // Drops as many of the newest entries as the response brings, so that races already listed
      // are not entered twice: with winners [1, 3] the initial list shrinks to [0, 2, 3, 3] and
      // becomes [0, 2, 3, 3, 1, 3].
      this._resultAray.length -= winners.length;
      this.record(winners);
    });
    events.on(RaceEvent.NOTIFY_UPDATEHISTORY, winner => this.record([winner]), this);
    events.on(RaceEvent.NOTIFY_VISIBLEHISTORY, isShown => dropDown(this.p_historyNode, isShown), this);
  }

  close(): void {
    dropDown(this.p_historyNode, false);
  }

  private addCell(slot: number, y: number): Sprite {
    const cell = this.p_historyIconNode.addChild(new Node('cell'));
    cell.setPosition(-159 + 96 * slot, y);
    if (slot < SLOTS - 1) cell.color = OLDER;
    return cell.addComponent(Sprite);
  }

  private record(winners: number[]): void {
    this._resultAray = [...this._resultAray, ...winners].slice(-SLOTS);
    this._iconListAray.forEach((row, fish) =>
      row.forEach((cell, slot) => (cell.spriteFrame = this._resultAray[slot] === fish ? this.win : this.lose)),
    );
    // A winner without a row gives undefined here, and the marker stays where it was.
    const newest = this._iconListAray[this._resultAray[SLOTS - 1]]?.[SLOTS - 1].node;
    if (newest) this.p_newSpNode.setPosition(newest.x - 10, newest.y + 32);
  }
}
