import { Component } from '../core/Component';

/** Goes on the root of a list's row that needs more than the usual. */
export class ListItem extends Component {
  /** The row gets as much room as it has after it was rendered, rather than as much as its prefab. */
  adaptiveSize = false;
}
