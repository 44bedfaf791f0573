import type { Request } from '@game/client/util/Components/turn/request';
import { PropId } from '@game/common/data/props';
import type { ClickEvent, Node } from '@game/engine';
import { ListPage } from './ListPage';
import { type Barter, BarterRow } from './rows/BarterRow';

/** A market of offers that each cost several props. Every row tells what the player has of them. */
export abstract class BarterPage<Data> extends ListPage<Data, Barter> {
  protected abstract exchangeOf(barter: Barter): Request;

  clickExchangeByID(event: ClickEvent): void {
    const barter = this.rowAt(event);
    if (barter.face !== 'exchange') return;
    // As the turn's cost, beans are counted anew after it.
    const beans = barter.costs.find(({ id }) => id === PropId.SCORE);
    const cost = beans && { id: beans.id, count: beans.need, held: beans.have };
    void this.play(this.exchangeOf(barter), { cost });
  }

  protected showRow(node: Node, barter: Barter, _index: number): void {
    node.component(BarterRow).show(barter);
  }
}
