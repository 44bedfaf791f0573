import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { bindOptional, ease, Label, ProgressBar } from '@game/engine';

interface GlideOptions {
  /** Seconds; they stay in force for later glides. */
  time?: number;
}

/** Lets the progress bar of its node glide to a new value. */
export class AnimationProgressBar extends ResourceKeepComponent {
  p_lb = bindOptional(Label);

  private glide: { target: number; distance: number } | null = null;
  private glideSeconds = 1;

  setProgress(current: number, maximum: number, options?: GlideOptions): void {
    const share = this.describe(current, maximum);
    if (share !== (this.glide?.target ?? this.bar.progress)) this.setPorgressBar(share, options);
  }

  setPorgressBar(target: number, { time }: GlideOptions = {}): void {
    this.glideSeconds = time ?? this.glideSeconds;
    this.glide = { target, distance: target - this.bar.progress };
  }

  /** A glide that is under way goes on to its own target. */
  setProgressDontAnim(current: number, maximum: number): void {
    this.bar.progress = this.describe(current, maximum);
  }

  easeOutQuad(x: number): number {
    return ease.quadOut(x);
  }

  override update(dt: number): void {
    if (!this.glide) return;
    const { target, distance } = this.glide;
    const next = this.bar.progress + this.easeOutQuad(Math.min(1, (distance * dt) / this.glideSeconds));
    const isOnItsWay = distance > 0 ? next < target : next > target;
    this.bar.progress = isOnItsWay ? next : target;
    if (!isOnItsWay) this.glide = null;
  }

  private get bar(): ProgressBar {
    return this.node.getOrAddComponent(ProgressBar);
  }

  /** Writes the label, and gives the share. */
  private describe(current: number, maximum: number): number {
    if (this.p_lb) this.p_lb.string = `${current}/${maximum}`;
    return maximum > 0 ? current / maximum : 0;
  }
}
