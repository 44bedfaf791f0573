import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { withoutMarks } from '@game/client/util/PropmultManager';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { bind, escapeMarkup, List, type Node, RichText } from '@game/engine';

/** A view of the invitations that is one table. A row is a rich text for each of its columns. */
export class InviteTable extends WebsocketComponent {
  itemLay = bind(List);

  private rows: readonly (readonly string[])[] = [];

  renderRow(node: Node, index: number): void {
    this.rows[index].forEach((text, column) => (node.children[column].component(RichText).string = text));
  }

  onClickClose(): void {
    PopDataLayer.of(this).close();
  }

  protected nameOf(nickname: string): string {
    return escapeMarkup(withoutMarks(nickname));
  }

  protected showRows(rows: readonly (readonly string[])[]): void {
    this.rows = rows;
    this.itemLay.numItems = rows.length;
  }
}
