import type { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { Label, type Node, Sprite } from '@game/engine';
import { DF2020Utils } from '../DF2020Utils';

/** Shows a prop by a cell's "icon" and "countLabel". A touch on its "detailsBtn", or else on its icon, describes it. */
export function fillCell(keeper: ResourceKeepComponent, cell: Node, propId: number, countText: string): void {
  void BackpackManager.setSpriteFrameForItemId(keeper, propId, cell.get('icon', Sprite));
  cell.get('countLabel', Label).string = countText;
  DF2020Utils.ShowItemPannel(cell.child('detailsBtn') ?? cell.get('icon'), propId);
}

/** Fills the cells in turn, and hides those for which nothing is left. */
export function fillCells<Item>(
  cells: readonly Node[],
  items: readonly Item[],
  fill: (cell: Node, item: Item) => void,
) {
  cells.forEach((cell, index) => {
    cell.active = index < items.length;
    if (cell.active) fill(cell, items[index]);
  });
}
