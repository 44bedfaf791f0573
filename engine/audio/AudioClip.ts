import { Asset, type AssetSource } from '../assets/Asset';
import { audio } from './audio';
import type { ScoreHead } from './Score';

/** A sound that is ready to play. */
export class AudioClip extends Asset {
  constructor(readonly score: ScoreHead) {
    super();
  }

  override dispose(): void {
    audio.output.forget(this.score);
  }
}

/** Clips from scores by resource path. Loading one has the output compute its samples. */
export function scoreSource(scores: ReadonlyMap<string, ScoreHead>): AssetSource<AudioClip> {
  return {
    kind: AudioClip,
    has: path => scores.has(path),
    paths: () => scores.keys(),
    async load(path) {
      const clip = new AudioClip(scores.get(path)!);
      await audio.output.prepare({ path, score: clip.score });
      return clip;
    },
  };
}
