import type { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import type { Award } from '@game/common/proto';
import { type Node, Prefab, type ScrollView } from '@game/engine';
import { GiftCell } from './GiftCell';

export const GRANTED = 1;
const CELLS_IN_SIGHT = 3;

export interface Shelf {
  /** The path of the cells' prefab. */
  cell: string;
  layout: Node;
  /** Scrolls once it holds more cells than it shows. */
  scrollView?: ScrollView;
}

/** Replaces the shelf's cells by one for each award. */
export async function fillShelf(owner: ResourceKeepComponent, shelf: Shelf, awards: readonly Award[]): Promise<void> {
  const { cell, layout, scrollView } = shelf;
  const prefab = await owner.load(cell, Prefab);
  if (!prefab || !owner.isValid) return;
  layout.destroyAllChildren();
  for (const { id, count } of awards) {
    const node = prefab.instantiate();
    Object.assign(node.component(GiftCell), { iconId: id, count });
    layout.addChild(node);
  }
  if (!scrollView || awards.length <= CELLS_IN_SIGHT) return;
  scrollView.horizontal = true;
  scrollView.scrollToLeft();
}
