/*
 * Lists the crickets handed over in the view's data, one row for each, and closes on a click.
 * Missing data gives an empty list.
 */
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import type { JqczQuQuInfo } from '@game/common/proto';
import { bind, Component, List, type Node } from '@game/engine';
import { Activity431HeroItem } from './Activity431HeroItem';

/** The crickets that the player has just got. */
export class Activity431GetTips extends Component {
  p_list = bind(List);

  private datas: readonly JqczQuQuInfo[] = [];

  override onLoad(): void {
    this.datas = PopDataLayer.of(this, ViewConstantVals.ACTIVITY_431GETTIPS).data?.datas ?? [];
    // listCall reads datas by row index, so datas has to be filled before the number of rows is
    // set.
    this.p_list.numItems = this.datas.length;
  }

  listCall(node: Node, index: number): void {
    const { cid, curLevel, maxLevel } = this.datas[index];
    node.component(Activity431HeroItem).init(cid, curLevel, maxLevel);
  }

  onClick(): void {
    PopDataLayer.of(this).close();
  }
}
