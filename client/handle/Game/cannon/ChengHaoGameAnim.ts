import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { OnStage } from '@game/client/util/views/stage';
import { act, type Node, type Point } from '@game/engine';

/** Flies a title to its seat, with a trail, once its own clip has shown it off. */
export class ChengHaoGameAnim extends ResourceKeepComponent {
  private _movePos: Point = { x: 0, y: 0 };
  private _moveT = 1;
  private _call?: () => void;
  private _particleNode: Node | null = null;

  setEndPos(position: Point, seconds: number, onArrival?: () => void): void {
    this._movePos = position;
    this._moveT = seconds;
    this._call = onArrival;
    this.addComponent(OnStage);
    void this.loadTrail();
  }

  /** Called by the title's clip. */
  async animCall(): Promise<void> {
    this.leaveStage();
    if (this._particleNode) this._particleNode.active = true;
    await this.node.perform(act.moveTo(this._moveT, this._movePos));
    this._call?.();
    this._call = undefined;
    this._particleNode?.destroy();
  }

  dontRunActionSetPos(): void {
    this.node.position = this._movePos;
    this.leaveStage();
  }

  private leaveStage(): void {
    this.getComponent(OnStage)?.destroy();
  }

  /** Ahead of the flight, which is too short to wait for it. */
  private async loadTrail(): Promise<void> {
    this._particleNode = await this.spawn('fish/achievement/chenghao/particle', {
      zIndex: -1,
      setup: trail => (trail.active = false),
    });
  }
}
