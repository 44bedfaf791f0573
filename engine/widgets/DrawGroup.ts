import { Component } from '../core/Component';

/**
 * Gives what its node draws a list of its own. Whatever comes or goes inside has only that list made anew, and nothing
 * outside does. Each list costs a few draw calls: it is for a busy layer, or for a large one that rests.
 */
export class DrawGroup extends Component {
  override onAttach(): void {
    this.node.container.enableRenderGroup();
  }
}
