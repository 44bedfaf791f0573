import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { Animation, bind, Label } from '@game/engine';

/** The share of the score that each key frame counts up to, or holds at. */
const CEILINGS: Partial<Record<string, number>> = { s1: 1 / 3, s3: 1 / 2, s5: 1 };
/** A third of the score takes so many milliseconds to count. */
const SPURT_MS = 200;

/** A panel whose score climbs in three spurts, each of which seems to be the last. */
export class Fish86EffectView extends ResourceKeepComponent {
  p_sAnim = bind(Animation);
  p_scoreLb = bind(Label);
  /** Called at the end of the clip. */
  call: (() => unknown) | null = null;

  private score = 0;
  private shown = 0;
  private ceiling = 0;
  /** What each millisecond adds. A small score only shows at the end. */
  private step = 0;

  setScore(score: number): void {
    this.score = score;
    this.step = Math.floor(score / 3 / SPURT_MS);
    void this.p_sAnim.perform().then(() => this.call?.());
  }

  /** Plays the panel without a score, and removes it. */
  async setAwardInfo(): Promise<void> {
    await this.p_sAnim.perform();
    this.node.destroy();
    this.call?.();
  }

  /** The clip's key frames "s1" to "s6": the odd ones start a spurt, the even ones end it. */
  scall(key: string): void {
    const share = CEILINGS[key];
    if (key === 's6') this.show(this.score);
    this.ceiling = share ? Math.floor(this.score * share) : this.shown;
  }

  override update(dt: number): void {
    const next = this.shown + this.step * Math.round(dt * 1000);
    if (this.shown < this.ceiling) this.show(Math.min(this.ceiling, next));
  }

  private show(value: number): void {
    this.shown = value;
    this.p_scoreLb.string = String(value);
  }
}
