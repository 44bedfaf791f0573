import { Component } from '../core/Component';

/** Of the toggles among its node's children, at most one is checked. */
export class ToggleGroup extends Component {
  /** Whether a touch may uncheck the checked one. */
  allowSwitchOff = false;
}
