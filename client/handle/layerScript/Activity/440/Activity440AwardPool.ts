/*
 * Shows a pool of awards handed over by whoever opened the layer: the first few in fixed places,
 * the rest in a list.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import type { Award } from '@game/common/proto';
import { bind, Component, List, Node } from '@game/engine';
import { Activity440Config } from './Activity440Data';

const TOP_PRIZES = 3;

/** What a hit at the pitch-pot may win. */
export class Activity440AwardPool extends Component {
  superLayout = bind(Node);
  awardList = bind(List);

  private others: readonly Award[] = [];

  /**
   * With five awards, three go to the top and two to the list. Without data both stay empty. The
   * rest is stored before the count is set, because listCall reads it.
   */
  override start(): void {
    const pool = PopDataLayer.of(this, Activity440Config.SubView.POOL).data ?? [];
    GameUtil.setAwardIconComponent(this.superLayout.children, pool.slice(0, TOP_PRIZES));
    this.others = pool.slice(TOP_PRIZES);
    this.awardList.numItems = this.others.length;
  }

  /**
   * The index counts within the rest, so cell 0 shows the pool's fourth award.
   */
  listCall(cell: Node, index: number): void {
    GameUtil.setAwardIconComponent([cell], [this.others[index]]);
  }

  clickCloseCb(): void {
    PopDataLayer.of(this).close();
  }
}
