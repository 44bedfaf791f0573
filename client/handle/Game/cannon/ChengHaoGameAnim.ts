import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { act, type Point } from '@game/engine';

/** Flies a title to its seat, with a trail, once its own clip has shown it off. */
export class ChengHaoGameAnim extends ResourceKeepComponent {
  endPos: Point = { x: 0, y: 0 };
  moveTime = 0;

  /** Called by the title's clip. */
  async animCall(): Promise<void> {
    const trail = this.spawn('fish/achievement/chenghao/particle', { zIndex: -1 });
    await this.node.perform(act.moveTo(this.moveTime, this.endPos));
    (await trail)?.destroy();
  }
}
