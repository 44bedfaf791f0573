import { HttpUtil } from '@game/client/net/HttpUtil';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { type RecordPage, RECORDS_PER_PAGE } from '@game/common/data/records';
import type { Component } from '@game/engine';
import { ConstantVals } from './ConstantVals';
import { GameUtil } from './GameUtil';
import { tell } from './shorthands';
import { parseJson } from '@game/common/parseJson';

/** Fetches a player's records from the web API, five at a time. */
export class RecordPager<Row> {
  private _pageIndex = 1;
  private _leftCnt = RECORDS_PER_PAGE;
  private _totoalCnt = 0;
  /** Counts the fresh starts. An answer to an earlier one is dropped, or its rows would show twice. */
  private visit = 0;

  constructor(
    private readonly owner: Component,
    private readonly path: string,
    private readonly show: (rows: Row[]) => void,
  ) {}

  loadFirst(): void {
    this.visit++;
    this._pageIndex = 1;
    this._leftCnt = RECORDS_PER_PAGE;
    this.load();
  }

  /** False when there is no further page, which the player is told. */
  loadNext(): boolean {
    const left = this._totoalCnt - RECORDS_PER_PAGE * this._pageIndex;
    if (left <= 0) {
      tell('没有多余的记录了!');
      return false;
    }
    this._pageIndex++;
    this._leftCnt = Math.min(left, RECORDS_PER_PAGE);
    this.load();
    return true;
  }

  private load(): void {
    const { visit } = this;
    const query = { userid: GameUtil.userInfo.dwUserID, pageindex: this._pageIndex, pageshowcount: this._leftCnt };
    HttpUtil.sendGet(`${GameUtil.getValForKey(ConstantVals.WWWAPI)}${this.path}?`, query, text => {
      if (!this.owner.isValid || visit !== this.visit) return;
      const { data = [], totaldata = this._totoalCnt } = parseJson<RecordPage<Row>>(text) ?? {};
      ResourceLoadUtil.closeLoadLayer();
      this._totoalCnt = Number(totaldata);
      this.show(data);
    });
  }
}
