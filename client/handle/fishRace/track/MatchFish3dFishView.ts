import { Animation, Component } from '@game/engine';

const FRAMES_A_SECOND = 30;

/** The body of a racer that moves as a whole, and not only with its tail. */
export class MatchFish3dFishView extends Component {
  /** The frame at which its clip begins again. */
  p_frame = 0;

  private _speed = 4;

  private get model(): Animation {
    return this.node.component(Animation);
  }

  override onLoad(): void {
    const { model } = this;
    model.clips = model.clips.map(clip => ({ ...clip, events: [[this.p_frame / FRAMES_A_SECOND, 'beginAgain']] }));
    model.speed = this._speed;
    model.play('Take 001');
  }

  setSpeed(rate: number): void {
    this._speed = this.model.speed = rate;
  }

  /** Called by the clip. */
  beginAgain(): void {
    this.model.time = 0;
  }
}
