import type { PlayOptions } from '../audio/AudioOutput';
import type { ScoreHead } from '../audio/Score';
import { random } from '../core/random';

const FADE_SECONDS = 0.03;
/** The compressor makes up for what it takes; this brings a sound back to its own loudness. */
const HEADROOM = 0.85;
/** An effect this loud pushes the music back while it sounds. */
const RARE_LUFS = -17;
const PUSHED_BACK = 0.5;
const REVERB_SECONDS = 0.5;
const WIDTH = 0.35;

/** Puts all sounds together: the music behind the effects, and these in one cave. */
export class Mixer {
  private readonly speaker: AudioNode;
  private readonly music: GainNode;
  private readonly cave: AudioNode;
  private pushedBackUntil = 0;

  constructor(readonly context: BaseAudioContext) {
    // Many effects at once are pressed together rather than clipped.
    this.speaker = new DynamicsCompressorNode(context, { threshold: -6, knee: 6, ratio: 16, attack: 0.002 });
    this.speaker.connect(new GainNode(context, { gain: HEADROOM })).connect(context.destination);
    this.music = new GainNode(context);
    this.music.connect(this.speaker);
    this.widen(this.music);
    this.cave = new ConvolverNode(context, { buffer: echoesOf(context) });
    this.cave.connect(this.speaker);
  }

  /** Returns the function that stops it. */
  play(score: ScoreHead, buffer: AudioBuffer, { loop, offset, pitch = 1 }: PlayOptions): () => void {
    const { context } = this;
    const { loudness, reverb = 0, variety = 0 } = score;
    const playbackRate = pitch * (1 + random.between(-variety, variety));
    const source = new AudioBufferSourceNode(context, { buffer, loop, playbackRate });
    const fader = new GainNode(context, { gain: loop ? 0 : 1 + random.between(-2, 2) * variety });
    // A tune that goes on after a pause does so in the midst of a wave, which would click.
    if (loop) fader.gain.setTargetAtTime(1, context.currentTime, FADE_SECONDS);
    source.connect(fader).connect(loop ? this.music : this.speaker);
    if (reverb) fader.connect(new GainNode(context, { gain: reverb })).connect(this.cave);
    if (!loop && loudness > RARE_LUFS) this.pushMusicBack(score.seconds);
    source.onended = () => fader.disconnect();
    source.start(0, offset);
    return () => {
      fader.gain.setTargetAtTime(0, context.currentTime, FADE_SECONDS);
      source.stop(context.currentTime + FADE_SECONDS * 6);
    };
  }

  /** A late copy, added on the left and taken from the right, spreads the single channel; a phone hears nothing of it. */
  private widen(source: AudioNode): void {
    const { context } = this;
    const sides = new ChannelMergerNode(context, { numberOfInputs: 2 });
    const copy = source.connect(new DelayNode(context, { delayTime: 0.013 }));
    copy.connect(new GainNode(context, { gain: WIDTH })).connect(sides, 0, 0);
    copy.connect(new GainNode(context, { gain: -WIDTH })).connect(sides, 0, 1);
    sides.connect(this.speaker);
  }

  private pushMusicBack(seconds: number): void {
    const { currentTime } = this.context;
    this.pushedBackUntil = Math.max(this.pushedBackUntil, currentTime + seconds * 0.8);
    const { gain } = this.music;
    gain.cancelScheduledValues(currentTime);
    gain.setTargetAtTime(PUSHED_BACK, currentTime, 0.04);
    gain.setTargetAtTime(1, this.pushedBackUntil, 0.35);
  }
}

/** The echoes of a cave: noise that dies away, other on the left than on the right, which gives the sounds width. */
function echoesOf({ sampleRate }: BaseAudioContext): AudioBuffer {
  const echoes = new AudioBuffer({ length: sampleRate * REVERB_SECONDS, numberOfChannels: 2, sampleRate });
  const fading = Math.exp(-11 / sampleRate);
  for (const side of [0, 1]) {
    const samples = echoes.getChannelData(side);
    for (let i = 0, dull = 0, level = 1; i < samples.length; i++, level *= fading) {
      dull += 0.5 * (random.between(-1, 1) - dull);
      samples[i] = dull * level * Math.min(1, i / 400);
    }
  }
  return echoes;
}
