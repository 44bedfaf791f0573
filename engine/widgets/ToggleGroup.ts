import { Component } from '../core/Component';

/** At most one of the toggles among its node's children is checked. */
export class ToggleGroup extends Component {
  /** Whether a touch may uncheck the checked one. */
  allowSwitchOff = false;
}
