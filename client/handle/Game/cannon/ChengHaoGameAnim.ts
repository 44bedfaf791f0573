import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { act, type Point } from '@game/engine';

/** Flies a title to its seat, with a trail, once its own clip has shown it off. */
export class ChengHaoGameAnim extends ResourceKeepComponent {
  private _movePos: Point = { x: 0, y: 0 };
  private _moveT = 1;
  private _call?: () => void;

  setEndPos(position: Point, seconds: number, onArrival?: () => void): void {
    this._movePos = position;
    this._moveT = seconds;
    this._call = onArrival;
  }

  /** Called by the title's clip. */
  async animCall(): Promise<void> {
    const trail = this.spawn('fish/achievement/chenghao/particle', { zIndex: -1 });
    await this.node.perform(act.moveTo(this._moveT, this._movePos));
    this._call?.();
    this._call = undefined;
    (await trail)?.destroy();
  }

  dontRunActionSetPos(): void {
    this.node.position = this._movePos;
  }
}
