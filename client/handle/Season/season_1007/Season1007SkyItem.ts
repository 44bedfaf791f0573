/*
 * Labels one milestone with its floor number and shows the one face that fits its state. All
 * labels in curSky get the same text, so each face can carry its own copy.
 */
import { showOnly } from '@game/client/util/Components/showOnly';
import { PureUtils } from '@game/client/util/PureUtils';
import { bind, bindAll, Component, Label, Node } from '@game/engine';

export enum FloorState {
  CURRENT = 1,
  PASSED,
  AHEAD,
}

/**
 * The values are names of children of stateNode, so renaming a node there means changing it here.
 */
const FACES: Record<FloorState, string> = {
  [FloorState.CURRENT]: 'cur',
  [FloorState.PASSED]: 'pass',
  [FloorState.AHEAD]: 'unlock',
};

/** A milestone of the climb. */
export class Season1007SkyItem extends Component {
  curSky = bindAll(Label);
  /** Holds a face for each state. */
  stateNode = bind(Node);

  set CurFloor(floor: number) {
    for (const label of this.curSky) label.string = `${PureUtils.convertNumberToChPlus(floor)}重`;
  }

  setFloorByState(floor: number, state: FloorState): void {
    this.CurFloor = floor;
    showOnly(this.stateNode, FACES[state]);
  }
}
