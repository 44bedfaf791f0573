/*
 * Lists the fortune cards that its opener passes as the layer's data. They are stored on load
 * before the list gets its length, as each row looks up its card by index. The count of new cards
 * is taken once, when the component is created.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { bind, List, type Node } from '@game/engine';
import { CsFuKaConfig } from './CsFuKaData';
import { newCardCount, showCard } from './fortuneCards';

/** All of the player's fortune cards. */
export class CsCheckMore extends WebsocketComponent {
  moreList = bind(List);

  private cards: readonly number[] = [];
  private readonly _showNewIconCount = newCardCount();

  override onLoad(): void {
    this.cards = PopDataLayer.of(this, CsFuKaConfig.SubView.More).data.fuKa;
    this.moreList.numItems = this.cards.length;
  }

  listCall(row: Node, index: number): void {
    // The new cards are taken to come first: with a count of 3, rows 0 to 2 are marked.
    showCard(row, this.cards[index], index < this._showNewIconCount);
  }

  clickCloseCb(): void {
    PopDataLayer.of(this).close();
  }
}
