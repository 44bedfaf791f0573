import { act, Component } from '@game/engine';
import { FigureRole } from './FigureRole';

const LEAVE = act.parallel(act.moveTo(0.3, { x: 150, y: 0 }), act.fadeOut(0.25));
const RETURN = act.parallel(act.moveTo(0.3, { x: 0, y: 0 }), act.fadeIn(0.25));

/** Where a hub's figure waits beside the pages. The figure is gone while it plays in one, so nobody meets it twice. */
export class FigurePlace extends Component {
  private isLeft = false;

  override update(): void {
    const isPlaying = FigureRole.isPlayedBeside(this.node);
    if (isPlaying === this.isLeft) return;
    this.isLeft = isPlaying;
    this.node.stopAllActions();
    this.node.run(isPlaying ? LEAVE : RETURN);
  }
}
