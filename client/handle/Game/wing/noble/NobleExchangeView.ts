import { ActivitySubContentBaseComponent } from '@game/client/util/Components/tabs/ActivitySubContentBaseComponent';
import type { NobleMallItem, NobleMallPageRes } from '@game/common/proto';
import { bind, events, List, type Node } from '@game/engine';
import { WingCommonConfig, WingMainSubContentIndex } from '../WingConstanVals';
import { VipExItemSc } from './VipExItemSc';

/** The nobles' offers of cannons or of wings, a group for each VIP level. */
export class NobleExchangeView extends ActivitySubContentBaseComponent<NobleMallPageRes> {
  override subIndex = WingMainSubContentIndex.NOBLE_EX_CANNON;

  vipList = bind(List);

  private groups: { vip: number; info: NobleMallItem[] }[] = [];

  setData({ items }: NobleMallPageRes): void {
    const levels = [...new Set(items.map(({ vip }) => vip))].sort((a, b) => a - b);
    this.groups = levels.map(vip => ({ vip, info: items.filter(item => item.vip === vip) }));
    this.vipList.numItems = levels.length;
    const cost = this.groups[0]?.info[0].cost;
    if (cost) events.emit(WingCommonConfig.initPropInfo, { id: cost.id, count: cost.myCount }, null);
  }

  listCall1(group: Node, index: number): void {
    group.component(VipExItemSc).initView(this.groups[index]);
  }
}
