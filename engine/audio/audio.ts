import { clock } from '../core/clock';
import { type AudioOutput, silence, type Sound } from './AudioOutput';

interface Track {
  sound: Sound;
  /** Seconds played before the last pause. */
  offset: number;
  playing?: { since: number; stop(): void };
}

/** One looping music channel, and effects by id. An effect's end comes whether or not anything was heard. */
class Audio {
  output: AudioOutput = silence;

  private track?: Track;
  private readonly effects = new Map<number, () => void>();
  private lastId = 0;

  playMusic(sound: Sound): void {
    this.stopMusic();
    this.track = { sound, offset: 0 };
    this.resumeMusic();
  }

  stopMusic(): void {
    this.pauseMusic();
    this.track = undefined;
  }

  pauseMusic(): void {
    const { track } = this;
    if (!track?.playing) return;
    track.playing.stop();
    track.offset = (track.offset + (clock.now() - track.playing.since) / 1000) % track.sound.score.seconds;
    track.playing = undefined;
  }

  resumeMusic(): void {
    const { track } = this;
    if (!track || track.playing) return;
    track.playing = { since: clock.now(), stop: this.output.play(track.sound, { loop: true, offset: track.offset }) };
  }

  /** Answers an id, never 0, for `stopEffect`. `pitch` is a multiple of the sound's own. */
  playEffect(sound: Sound, onEnd?: () => unknown, pitch = 1): number {
    const id = ++this.lastId;
    const stop = this.output.play(sound, { loop: false, offset: 0, pitch });
    const end = clock.setTimeout(() => {
      this.effects.delete(id);
      return onEnd?.();
    }, sound.score.seconds * 1000);
    this.effects.set(id, () => {
      end.cancel();
      stop();
    });
    return id;
  }

  /** Stops an effect without calling its end callback. */
  stopEffect(id: number): void {
    this.effects.get(id)?.();
    this.effects.delete(id);
  }

  stopAll(): void {
    this.stopMusic();
    for (const id of this.effects.keys()) this.stopEffect(id);
  }
}

export const audio = new Audio();
