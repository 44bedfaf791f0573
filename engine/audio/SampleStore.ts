import type { ScoreHead } from './Score';

/** Keeps the samples of sounds within a size: an effect takes a tenth of a megabyte and a tune a dozen, so tunes go. */
export class SampleStore<Samples extends { readonly length: number }> {
  /** A tune moves to the end whenever it is used. */
  private readonly kept = new Map<ScoreHead, Samples>();

  constructor(private readonly most: number) {}

  get(score: ScoreHead): Samples | undefined {
    const samples = this.kept.get(score);
    if (samples && score.loops) this.moveToEnd(score, samples);
    return samples;
  }

  /** Lets go of tunes until all fit, those first that were used longest ago, but never the last. */
  set(score: ScoreHead, samples: Samples): void {
    this.moveToEnd(score, samples);
    let size = 0;
    for (const { length } of this.kept.values()) size += length;
    const earlierTunes = [...this.kept].filter(([{ loops }]) => loops).slice(0, -1);
    for (const [tune, { length }] of earlierTunes) {
      if (size <= this.most) return;
      size -= length;
      this.kept.delete(tune);
    }
  }

  delete(score: ScoreHead): void {
    this.kept.delete(score);
  }

  private moveToEnd(score: ScoreHead, samples: Samples): void {
    this.kept.delete(score);
    this.kept.set(score, samples);
  }
}
