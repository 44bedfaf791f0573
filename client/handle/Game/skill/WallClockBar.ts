import { clock, type ProgressBar } from '@game/engine';

/** Empties a bar smoothly with the frames, and sets it by the wall clock once a second. */
export class WallClockBar {
  /** The seconds that were left when the clock was last read. */
  secondsLeft = 0;
  private seconds = 0;
  private _lastTime = 0;

  constructor(private readonly bar: () => ProgressBar) {}

  get isRunning(): boolean {
    return this.bar().progress > 0;
  }

  start(seconds: number, secondsLeft = seconds): void {
    this.seconds = seconds;
    this.secondsLeft = secondsLeft;
    this._lastTime = clock.elapsed();
    this.bar().progress = secondsLeft < seconds ? secondsLeft / seconds : 1;
  }

  /** One frame. True when the clock was read in it. */
  advance(dt: number): boolean {
    const bar = this.bar();
    const passed = (clock.elapsed() - this._lastTime) / 1000;
    const isReading = passed >= 1;
    if (isReading) {
      this.secondsLeft -= passed;
      this._lastTime = clock.elapsed();
    }
    if (this.seconds <= 0) bar.progress = 0;
    else bar.progress = isReading ? this.secondsLeft / this.seconds : bar.progress - dt / this.seconds;
    return isReading;
  }
}
