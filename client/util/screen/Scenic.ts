import { appState, Component, DESIGN, growthOf } from '@game/engine';

/** For what lies on a backdrop and belongs to it: grows with it, about the middle of the stage. */
export class Scenic extends Component {
  override onLoad(): void {
    appState.on('resize', this.grow, this);
    this.grow();
  }

  private grow(): void {
    const { node } = this;
    node.scale = growthOf(node);
    node.setPosition(((1 - node.scale) * DESIGN.width) / 2, ((1 - node.scale) * DESIGN.height) / 2);
  }
}
