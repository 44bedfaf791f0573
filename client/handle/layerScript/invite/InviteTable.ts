/*
 * Base for popups around a single list: a subclass hands showRows its entries and a painter, and
 * renderRow passes each row with its index to that painter.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { bind, List, type Node } from '@game/engine';

/** A view of the invitations that is one table. */
export class InviteTable extends WebsocketComponent {
  itemLay = bind(List);

  private fill?: (row: Node, index: number) => void;

  renderRow(row: Node, index: number): void {
    this.fill?.(row, index);
  }

  onClickClose(): void {
    PopDataLayer.of(this).close();
  }

  protected showRows<Entry>(entries: readonly Entry[], fill: (row: Node, entry: Entry) => void): void {
    // The painter is stored before the count is set, so a list that renders on that assignment
    // already finds the new entries.
    this.fill = (row, index) => fill(row, entries[index]);
    this.itemLay.numItems = entries.length;
    this.node.get('empty').active = entries.length === 0;
  }
}
