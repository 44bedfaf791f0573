import type { Point } from '../core/geometry';
import type { Node } from '../core/Node';
import type { BoundAccessors } from '../prefab/bind';
import { Prefab } from '../prefab/Prefab';
import { ClipPlayer } from './ClipPlayer';
import type { Playback } from './Playback';

interface Track {
  playback: Playback;
  queue: { name: string; loop: boolean }[];
}

const SKIN_PREFIX = 'skin:';

/**
 * A figure whose bones are the nodes below it, with tracks that play side by side and queue their clips. The end of
 * every round is told, a loop's too.
 */
export class Skeleton extends ClipPlayer {
  static readonly boundAccessors: BoundAccessors = { skeletonData: Prefab };

  /** Begins by itself, looping if `loop` says so. */
  defaultAnimation = '';
  loop = true;

  private readonly tracks = new Map<number, Track>();
  private data: Prefab | null = null;
  private figure: Node | null = null;

  /** Bones and clips from a prefab whose root has a player with the clips; it can be replaced at any time. */
  get skeletonData(): Prefab | null {
    return this.data;
  }

  set skeletonData(data: Prefab | null) {
    this.reset();
    this.figure?.destroy();
    this.data = data;
    this.figure = data?.instantiate() ?? null;
    const source = this.figure?.getComponent(ClipPlayer);
    this.clips = source?.clips ?? [];
    if (source) source.enabled = false;
    if (this.figure) this.node.addChild(this.figure);
    if (this.node.activeInHierarchy) this.playDefault();
  }

  /** The name of what plays on track 0. */
  get animation(): string {
    return this.tracks.get(0)?.playback.clip.name ?? '';
  }

  /** How many seconds of its clip track 0 has played. Setting it skips the events on the way. */
  get time(): number {
    return this.tracks.get(0)?.playback.time ?? 0;
  }

  set time(seconds: number) {
    const track = this.tracks.get(0);
    if (track) track.playback.time = seconds;
  }

  /** Replaces what the track plays and has queued. */
  setAnimation(track: number, name: string, loop = false): void {
    this.startOn(track, name, loop, []);
  }

  /** Queues behind the round that plays now. */
  addAnimation(track: number, name: string, loop = false): void {
    const current = this.tracks.get(track);
    if (current?.playback.playing) current.queue.push({ name, loop });
    else this.setAnimation(track, name, loop);
  }

  /** Plays once on track 0, to `await`. It also ends when the clip is stopped or replaced. */
  perform(name: string): Promise<void> {
    this.setAnimation(0, name);
    return this.performance();
  }

  /** Shows the nodes named "skin:<name>" of this skin, and hides those of the others. */
  setSkin(name: string): void {
    for (const node of this.rig.subtree())
      if (node.name.startsWith(SKIN_PREFIX)) node.active = node.name === SKIN_PREFIX + name;
  }

  findBone(name: string): Node | null {
    return this.rig.subtree().find(node => node.name === name) ?? null;
  }

  /** Where a bone is, in the space of the skeleton's node. */
  bonePosition(bone: Node): Point {
    let point = bone.position;
    for (let above = bone.parent; above && above !== this.node; above = above.parent) point = above.toParent(point);
    return point;
  }

  stop(): void {
    for (const { playback } of this.tracks.values()) playback.playing = false;
    this.endPerformance();
  }

  reset(): void {
    for (const { playback } of this.tracks.values()) playback.undo();
    this.tracks.clear();
    this.endPerformance();
  }

  protected override get rig(): Node {
    return this.figure ?? this.node;
  }

  protected playDefault(): void {
    if (this.hasAnimation(this.defaultAnimation)) this.setAnimation(0, this.defaultAnimation, this.loop);
  }

  protected onRound(playback: Playback): void {
    for (const [index, track] of this.tracks) {
      if (track.playback !== playback) continue;
      const next = track.queue.shift();
      if (next) this.startOn(index, next.name, next.loop, track.queue);
      else if (index === 0) this.endPerformance();
    }
    this.tellComplete(playback.clip.name);
  }

  private startOn(index: number, name: string, loop: boolean, queue: Track['queue']): void {
    this.tracks.get(index)?.playback.undo();
    if (index === 0) this.endPerformance();
    this.tracks.set(index, { playback: this.begin(name, loop), queue });
  }
}
