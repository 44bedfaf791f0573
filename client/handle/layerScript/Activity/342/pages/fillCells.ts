/*
 * Rebuilds a row of award icons from a prefab, where callers may pass their own way to show an
 * award.
 */
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import type { Award } from '@game/common/proto';
import type { Node, Prefab } from '@game/engine';

/** Fills the row anew with a cell for each award. */
export function fillCells(
  row: Node,
  cell: Prefab,
  awards: readonly Award[],
  show = (icon: AwardIconComponent, { id, count }: Award) => icon.setIcon(id, count),
): void {
  // The old cells go first, or a second page would add to them.
  row.destroyAllChildren();
  for (const award of awards) show(row.addChild(cell.instantiate()).component(AwardIconComponent), award);
}
