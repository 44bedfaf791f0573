import type { Clip } from './Clip';
import { ClipPlayer } from './ClipPlayer';
import type { Playback } from './Playback';

/** Plays one clip at a time, by name or by its place in the list. A loop has no end. */
export class Animation extends ClipPlayer {
  defaultClip: string | number = 0;
  playOnLoad = false;

  private playback: Playback | null = null;

  /** The clip that plays, or played last. */
  get currentClip(): Clip | null {
    return this.playback?.clip ?? null;
  }

  /** Seconds into the current clip; a time beyond its end means the last frame. */
  get time(): number {
    return this.playback?.time ?? 0;
  }

  set time(seconds: number) {
    if (this.playback) this.playback.time = seconds;
  }

  /** From the start; with a negative speed from the end. On a detached node it waits until the node is active. */
  play(which: string | number = this.defaultClip): void {
    this.reset();
    this.playback = this.begin(which);
    if (this.speed < 0) this.playback.time = Infinity;
  }

  /** `play` to `await`. It also ends when the clip is stopped or replaced. */
  perform(which?: string | number): Promise<void> {
    this.play(which);
    return this.performance();
  }

  isPlaying(which?: string | number): boolean {
    if (!this.playback?.playing) return false;
    const { clip } = this.playback;
    return which === undefined || (typeof which === 'number' ? clip === this.clips[which] : clip.name === which);
  }

  stop(): void {
    if (this.playback) this.playback.playing = false;
    this.endPerformance();
  }

  reset(): void {
    this.playback?.undo();
    this.playback = null;
    this.endPerformance();
  }

  protected playDefault(): void {
    if (this.playOnLoad) this.play();
  }

  protected onRound({ playing, clip }: Playback): void {
    if (playing) return;
    this.endPerformance();
    this.tellComplete(clip.name);
  }
}
