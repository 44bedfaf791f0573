import { Component } from '../core/Component';

/**
 * Keeps the list of what is drawn inside its node apart, so that whatever comes or goes there has only that list made
 * anew, and nothing outside does. Each costs a few draw calls: it is for a busy layer, or for a large one that rests.
 */
export class DrawGroup extends Component {
  override onAttach(): void {
    this.node.container.enableRenderGroup();
  }
}
