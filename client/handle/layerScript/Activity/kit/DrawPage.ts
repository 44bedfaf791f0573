import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import type { Cost } from '@game/client/util/Components/turn/playTurn';
import type { Request } from '@game/client/util/Components/turn/request';
import type { Award } from '@game/common/proto';
import type { Node } from '@game/engine';
import { ListPage } from './ListPage';

/** A lottery that lists its prizes. The server draws; an edition brings the show. */
export abstract class DrawPage<Data, Reply> extends ListPage<Data, Award> {
  /** The price of one draw, with what the player holds. */
  protected abstract costOf(data: Data): Cost;
  protected abstract showCost(cost: Cost): void;
  protected abstract drawOf(times: number): Request<Reply>;

  /** The animation between the reply and the awards. */
  protected show?(reply: Reply): unknown;

  protected draw(times = 1): void {
    if (!this.data) return;
    const cost = this.costOf(this.data);
    void this.play(this.drawOf(times), { cost: { ...cost, count: cost.count * times }, show: it => this.show?.(it) });
  }

  protected override initView(data: Data): void {
    super.initView(data);
    this.showCost(this.costOf(data));
  }

  protected showRow(node: Node, { id, count }: Award, _index: number): void {
    node.component(AwardIconComponent).setIcon(id, count);
  }
}
