/*
 * Shows one material in a cell of the collecting page, whose `renderMaterial` calls `show` with
 * the record and whether it is selected.
 */
import { BackpackManager } from '@game/client/util/BackpackManager';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import type { CollectMaterial } from '@game/common/proto';
import { bind, Component, Label, Node } from '@game/engine';

/** A material, with the way to the room where it is caught. */
export class CollectItemScript extends Component {
  award = bind(AwardIconComponent);
  propName = bind(Label);
  stateNode = bind(Node);

  show({ itemId, itemCount }: CollectMaterial, isSelected: boolean): void {
    this.award.setIcon(itemId, itemCount);
    this.propName.string = BackpackManager.getPropNameForId(itemId);
    this.SelectState = isSelected;
  }

  /**
   * Sets the colour of the name and both state nodes together, so that exactly one of `select` and
   * `unselect` is active after each assignment.
   */
  set SelectState(isSelected: boolean) {
    this.propName.node.color = isSelected ? '#955012' : '#EAEAEA';
    this.stateNode.get('select').active = isSelected;
    this.stateNode.get('unselect').active = !isSelected;
  }
}
