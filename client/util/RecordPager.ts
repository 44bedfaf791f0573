import { HttpUtil } from '@game/client/net/HttpUtil';
import { type RecordPage, RECORDS_PER_PAGE } from '@game/common/data/records';
import type { Component } from '@game/engine';
import { ConstantVals } from './ConstantVals';
import { GameUtil } from './GameUtil';
import { tell } from './shorthands';
import { parseJson } from '@game/common/parseJson';

/** Fetches a player's records from the web API, five at a time. */
export class RecordPager<Row> {
  /** The last page that came; 0 before the first. */
  private _pageIndex = 0;
  private _totoalCnt = 0;
  /** Only the answer to the latest request counts, or rows would show twice. */
  private requests = 0;

  constructor(
    private readonly owner: Component,
    private readonly path: string,
    private readonly show: (rows: Row[]) => void,
  ) {}

  loadFirst(): void {
    this._pageIndex = 0;
    void this.load(1, RECORDS_PER_PAGE);
  }

  /** False when there is no further page, which the player is told. */
  loadNext(): boolean {
    // A first page that didn't come is still the next one.
    const left = this._pageIndex === 0 ? RECORDS_PER_PAGE : this._totoalCnt - RECORDS_PER_PAGE * this._pageIndex;
    if (left <= 0) {
      tell('没有多余的记录了!');
      return false;
    }
    void this.load(this._pageIndex + 1, Math.min(left, RECORDS_PER_PAGE));
    return true;
  }

  private async load(page: number, count: number): Promise<void> {
    const request = ++this.requests;
    const query = { userid: GameUtil.userInfo.dwUserID, pageindex: page, pageshowcount: count };
    const text = await HttpUtil.sendAsyncGet(`${GameUtil.getValForKey(ConstantVals.WWWAPI)}${this.path}?`, query);
    if (!this.owner.isValid || request !== this.requests) return;
    const records = parseJson<RecordPage<Row>>(text);
    // A failed load must not read as an empty list, which the player would believe.
    if (!records) return tell('当前网络存在延迟,请重试!');
    const { data = [], totaldata = this._totoalCnt } = records;
    this._pageIndex = page;
    this._totoalCnt = Number(totaldata);
    this.show(data);
  }
}
