import { Component } from '../core/Component';
import { guard, log } from '../core/log';
import type { Node } from '../core/Node';
import type { Clip } from './Clip';
import { type Audience, Playback } from './Playback';

type Listener = (name: string) => unknown;

/** What clips and skeletons share: named clips, one listener for ends and one for events. */
export abstract class ClipPlayer extends Component {
  clips: readonly Clip[] = [];
  /** 1 is the clips' own pace. */
  speed = 1;

  private completeListener: Listener | null = null;
  private eventListener: Listener | null = null;
  private needsDefault = true;
  /** Resolves the `perform` under way. */
  private onEnd: (() => void) | null = null;

  private readonly audience: Audience = {
    rate: () => (this.isValid && this.enabled && this.node.activeInHierarchy ? this.speed : 0),
    onEvent: (name, args) => this.tellEvent(name, args),
    onRound: playback => this.onRound(playback),
  };

  override onAttach(): void {
    this.node.on('quieted', this.quiet, this);
    this.whenDestroyed(() => this.stop());
  }

  /** The default clip begins at the first use, and at each use after a stay in a pool. */
  override onEnable(): void {
    if (this.needsDefault) this.playDefault();
    this.needsDefault = false;
  }

  /** Replaces the listener before it; null clears. */
  setCompleteListener(listener: Listener | null): void {
    this.completeListener = listener;
  }

  setEventListener(listener: Listener | null): void {
    this.eventListener = listener;
  }

  hasAnimation(name: string): boolean {
    return this.clips.some(clip => clip.name === name);
  }

  /** Leaves the nodes as they stand, and tells the listener of no end. */
  abstract stop(): void;
  /** Stops, and goes back to the rest pose. */
  abstract reset(): void;

  protected abstract playDefault(): void;
  protected abstract onRound(playback: Playback): void;

  /** The node from which the clips' paths count. */
  protected get rig(): Node {
    return this.node;
  }

  /** A clip that doesn't exist plays as one of no length, so its end comes in the next frame. */
  protected begin(which: string | number, loop?: boolean): Playback {
    const clip = typeof which === 'number' ? this.clips[which] : this.clips.find(clip => clip.name === which);
    if (!clip) log.warn(`No clip "${which}" on "${this.node.path}"`);
    this.needsDefault = false;
    const played = clip ?? { name: String(which), seconds: 0 };
    const playback = new Playback(played, loop ?? played.loop ?? false, this.rig, this.audience);
    playback.playing = this.isValid;
    return playback;
  }

  protected performance(): Promise<void> {
    return new Promise(resolve => (this.onEnd = resolve));
  }

  /** Ends the `perform` of a clip that is over, stopped or replaced. On a destroyed player it never resolves. */
  protected endPerformance(): void {
    if (this.isValid) this.onEnd?.();
    this.onEnd = null;
  }

  protected tellComplete(name: string): void {
    if (this.completeListener) guard(this.$life, this.completeListener, undefined, [name]);
  }

  private tellEvent(name: string, args: unknown[]): void {
    for (const component of this.node.components) {
      const method: unknown = Reflect.get(component, name);
      if (typeof method === 'function' && component !== this)
        guard(component.$life, () => method.apply(component, args));
    }
    if (this.eventListener) guard(this.$life, this.eventListener, undefined, [name]);
  }

  private quiet(): void {
    this.onEnd = null;
    this.reset();
    this.completeListener = this.eventListener = null;
    this.needsDefault = true;
  }
}
