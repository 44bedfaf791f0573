import { phases, type Runner, SLACK } from '../core/frame';
import type { Node } from '../core/Node';
import type { Clip } from './Clip';
import { Pose } from './Pose';

export interface Audience {
  /** Seconds of the clip in a second of the game; 0 while it rests. */
  rate(): number;
  onEvent(name: string, args: unknown[]): void;
  /** Called at the end of the clip, and of each round of a loop. */
  onRound(playback: Playback): void;
}

/** One play of one clip. */
export class Playback implements Runner {
  playing = true;

  private readonly pose: Pose;
  private _time = 0;
  /** Events up to this second of the round have been told. */
  private toldUntil = -1;

  constructor(
    readonly clip: Clip,
    readonly loop: boolean,
    private readonly root: Node,
    private readonly audience: Audience,
  ) {
    this.pose = new Pose(clip, root);
    this.pose.show(0);
    phases.animations.add(this, loop && this.pose.isSlow);
  }

  get time(): number {
    return this._time;
  }

  /** Skips the events on the way. */
  set time(seconds: number) {
    this._time = this.toldUntil = Math.min(Math.max(0, seconds), this.clip.seconds);
    this.pose.show(this._time);
  }

  /** Stops, and puts back what the clip changed. */
  undo(): void {
    this.playing = false;
    this.pose.restore();
  }

  tick(dt: number): boolean {
    const rate = this.playing ? this.audience.rate() : 0;
    if (rate === 0) return this.playing;
    const { seconds } = this.clip;
    const reached = this._time + dt * rate;
    this._time = reached >= seconds - SLACK ? seconds : Math.max(0, reached);
    this.pose.show(this._time);
    this.tellEvents();
    if (this.playing && this._time === (rate > 0 ? seconds : 0)) this.endRound(reached);
    return this.playing;
  }

  toString(): string {
    return `clip "${this.clip.name}" of ${this.root.toString()}`;
  }

  private tellEvents(): void {
    const { events } = this.clip;
    if (!events) return;
    const from = this.toldUntil;
    const until = (this.toldUntil = this._time + SLACK);
    for (const event of events) {
      if (this.playing && event[0] > from && event[0] <= until) this.audience.onEvent(event[1], event.slice(2));
    }
  }

  private endRound(reached: number): void {
    const { seconds } = this.clip;
    this.playing = this.loop && seconds > 0;
    if (this.playing) this._time = reached > 0 ? Math.max(0, reached - seconds) % seconds : seconds;
    this.toldUntil = -1;
    this.audience.onRound(this);
  }
}
