/*
 * Groups a flat page of offers by VIP level and gives each group one row of the list. The sorted
 * levels set the row order, and the map supplies a row's offers.
 */
import { ActivitySubContentBaseComponent } from '@game/client/util/Components/tabs/ActivitySubContentBaseComponent';
import type { NobleMallItem, NobleMallPageRes } from '@game/common/proto';
import { bind, events, List, type Node } from '@game/engine';
import { WingCommonConfig, WingMainSubContentIndex } from '../WingConstanVals';
import { VipExItemSc } from './VipExItemSc';

/** The nobles' offers of cannons or of wings, a group for each VIP level. */
export class NobleExchangeView extends ActivitySubContentBaseComponent<NobleMallPageRes> {
  override subIndex = WingMainSubContentIndex.NOBLE_EX_CANNON;

  vipList = bind(List);

  private _vipInfoMap = new Map<number, NobleMallItem[]>();
  /** The levels that have offers, rising. */
  private _vipLv: number[] = [];

  setData(page: NobleMallPageRes): void {
    this.initView(page);
  }

  initView({ items }: NobleMallPageRes): void {
    // Levels 3, 1, 3 become [1, 3]. The comparison is numeric because a plain sort compares as
    // text and would put 10 before 2.
    this._vipLv = [...new Set(items.map(({ vip }) => vip))].sort((a, b) => a - b);
    this._vipInfoMap = new Map(this._vipLv.map(vip => [vip, items.filter(item => item.vip === vip)]));
    this.vipList.numItems = this._vipLv.length;
    // The header takes its currency and the player's amount from the first offer of the lowest
    // level. An empty page leaves the header alone.
    const cost = this._vipInfoMap.get(this._vipLv[0])?.[0].cost;
    if (cost) events.emit(WingCommonConfig.initPropInfo, { id: cost.id, count: cost.myCount }, null);
  }

  listCall1(group: Node, index: number): void {
    const vip = this._vipLv[index];
    group.component(VipExItemSc).initView({ vip, info: this._vipInfoMap.get(vip) ?? [] });
  }
}
