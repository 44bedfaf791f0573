import { Component } from '@game/engine';

/** Destroys its node after a while. */
export class Lifetime extends Component {
  seconds = 1;

  override onLoad(): void {
    this.scheduleOnce(() => this.node.destroy(), this.seconds);
  }
}
