import type { AudioOutput, PlayOptions, Sound } from './AudioOutput';

/** For tests: writes down what would have been heard. */
export class RecordingOutput implements AudioOutput {
  readonly plays: (PlayOptions & { path: string; stopped: boolean })[] = [];

  /** The path of the track that plays now. */
  get music(): string | undefined {
    return this.plays.find(play => play.loop && !play.stopped)?.path;
  }

  /** The paths of all effects so far. */
  get effects(): string[] {
    return this.plays.filter(play => !play.loop).map(play => play.path);
  }

  async prepare(): Promise<void> {}

  forget(): void {}

  play({ path }: Sound, options: PlayOptions): () => void {
    const play = { path, ...options, stopped: false };
    this.plays.push(play);
    return () => (play.stopped = true);
  }
}
