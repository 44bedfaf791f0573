/*
 * Shows the climb as ten milestone floors, each of them passed, current or ahead. `initCurFloor`
 * stores the floor before it fills the list, because `listCall` works out each row from its index
 * and that stored floor.
 */
import { LAST_FLOOR } from '@game/common/data/skyClimb';
import { bind, Component, List, type Node } from '@game/engine';
import { FloorState, Season1007SkyItem } from './Season1007SkyItem';

const MILESTONES = 10;

/** Shows in the season's rooms how far the player has climbed. */
export class Season1007FloorShow extends Component {
  floorList = bind(List);

  private _curFloor = 1;

  override onLoad(): void {
    // Shots go through the list.
    this.floorList.node.hitTest = () => false;
  }

  initCurFloor(floor: number): void {
    this._curFloor = floor;
    this.floorList.numItems = MILESTONES;
  }

  listCall(item: Node, index: number): void {
    // Index 0 stands for floor 10 and index 1 for floor 20; no row goes beyond `LAST_FLOOR`.
    const floor = Math.min(10 * (index + 1), LAST_FLOOR);
    item.component(Season1007SkyItem).setFloorByState(floor, this.stateOf(floor));
  }

  private stateOf(floor: number): FloorState {
    // At floor 20, the row for 10 is passed and the one for 30 ahead. At 25, between two
    // milestones, no row is current.
    if (floor === this._curFloor) return FloorState.CURRENT;
    return floor < this._curFloor ? FloorState.PASSED : FloorState.AHEAD;
  }
}

declare module '@game/engine' {
  interface NamedComponents {
    Season1007FloorShow: Season1007FloorShow;
  }
}
