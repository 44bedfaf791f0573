/*
 * Lists each prize of a draw with its odds, one to a row. The prizes come from the opener, and
 * onLoad stores them before it sets the number of rows, so each index that listCall gets has an
 * entry.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { awardCountText } from '@game/client/util/amountText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import type { YuRenJieAwardShow } from '@game/common/proto';
import { bind, Label, List, type Node } from '@game/engine';
import { Activity416SubViewConfig } from './Activity416Data';

/** What a draw may bring, and how likely it is. */
export class Activity416Prob extends ResourceKeepComponent {
  itemList = bind(List);

  private awards: readonly YuRenJieAwardShow[] = [];

  override onLoad(): void {
    this.awards = PopDataLayer.of(this, Activity416SubViewConfig.JOKER_PROB).data ?? [];
    this.itemList.numItems = this.awards.length;
  }

  listCall(row: Node, index: number): void {
    const { itemId, count, prop } = this.awards[index];
    // A single item shows its name alone; the amount follows only from a count above 1.
    const amount = count > 1 ? `x${awardCountText(itemId, count)}` : '';
    row.get('name', Label).string = BackpackManager.getPropNameForId(itemId) + amount;
    // The odds arrive as text and are shown as they come.
    row.get('prob', Label).string = prop;
  }

  clcikCloseCb(): void {
    PopDataLayer.of(this).close();
  }
}
