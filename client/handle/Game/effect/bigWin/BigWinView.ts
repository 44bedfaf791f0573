import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { Animation, assets, bind, Label, Sprite } from '@game/engine';

/** Scores below this count by one. */
const SMALL_SCORE = 10000;
const SETTLE_SECONDS = 0.05;

/** The picture of the creature that was caught, as it looks afterwards. */
export const pictureOfWinner = (kind: number): string => `UI1/winners/${kind}`;
/** For a win that no creature has brought. */
const TREASURE = 'UI1/res/figure-riches';

/** A big win whose score counts up between two events of its clip. */
export abstract class BigWinView extends ResourceKeepComponent {
  p_score = bind(Label);
  /** The show ends when this animation does. */
  p_anim1 = bind(Animation);
  /** Its picture comes with the view and goes with it. */
  p_winner = bind(Sprite);
  /** The kind that was caught. Set before the view is added. */
  fishType = 0;
  /** The score, in display units. If it is a text, it is shown unchanged at the end. */
  score: number | string = 0;
  callBack: (() => unknown) | null | undefined = null;
  /** How long all the steps of the count take. */
  countSeconds = 1.4;

  /** The most steps that a count takes. */
  protected abstract splitNum: number;
  private _addValue = 0;
  private _over = false;
  /** Null until the count starts. */
  private countedSeconds: number | null = null;

  override onLoad(): void | Promise<void> {
    const picture = pictureOfWinner(this.fishType);
    void this.loadSpriteFrame(assets.exists(picture) ? picture : TREASURE, this.p_winner);
  }

  playAnim(): void {
    const score = Number(this.score);
    if (score < SMALL_SCORE) this.splitNum = score;
    this._addValue = score > 0 ? Math.floor(score / this.splitNum) : 0;
    void this.p_anim1.perform().then(() => this.finish());
  }

  /** Makes the end call, once. */
  finish(): void {
    const { callBack } = this;
    this.callBack = null;
    callBack?.();
  }

  /** Starts the count. */
  callback1(): void {
    this.countedSeconds = 0;
  }

  /** Ends the count. */
  callback2(): void {
    this.scheduleOnce(this.settle, SETTLE_SECONDS);
  }

  override update(dt: number): void {
    if (this.countedSeconds === null || this._over) return;
    this.countedSeconds += dt;
    const steps = Math.floor((this.splitNum * this.countedSeconds) / this.countSeconds);
    if (steps >= this.splitNum) this.settle();
    else this.p_score.string = String(steps * this._addValue);
  }

  private settle(): void {
    this._over = true;
    this.p_score.string = String(this.score);
  }
}
