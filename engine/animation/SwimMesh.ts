import { SpriteFrame } from '../assets/SpriteFrame';
import { Drawable } from '../core/Drawable';
import { random } from '../core/random';
import type { BoundAccessors } from '../prefab/bind';
import { addLight } from '../widgets/addLight';
import { ALONG, Strip } from './Strip';

const TURN = 2 * Math.PI;

/** A picture that swims: a wave runs from its head, on the right, to its tail and grows on the way. */
export class SwimMesh extends Drawable<Strip> {
  static readonly boundAccessors: BoundAccessors = { spriteFrame: SpriteFrame };

  /** Strokes in a second. */
  rate = 1.6;
  /** How far the tail swings, as a share of the height. */
  sway = 0.09;
  /** How far the tail is drawn in and pushed out, as a share of the length: a jellyfish's stroke. */
  pulse = 0.03;
  /** Waves along the body: less than one for a fish, more for an eel. */
  waves = 0.6;

  private frame: SpriteFrame | null = null;
  private phase = 0;
  /** The mesh whose stroke this one follows. */
  private leader: SwimMesh = this;

  get spriteFrame(): SpriteFrame | null {
    return this.frame;
  }

  /** A node without a size takes the picture's. */
  set spriteFrame(frame: SpriteFrame | null) {
    this.frame = frame;
    if (frame && this.node.width === 0) this.node.setSize(frame.width, frame.height);
    this.showPicture(frame && this.isValid ? new Strip(frame.texture) : null);
  }

  /** Makes this picture a light on another one, or around it, that bends with it. */
  lieOn(leader: SwimMesh, blend: 'normal' | 'add' = 'add'): void {
    this.leader = leader;
    if (this.picture) addLight(this.picture, blend === 'add');
  }

  /** How far its picture is lifted at this x of the node: for what sits on it. */
  liftAt(x: number): number {
    const { width, height, anchorX } = this.node;
    const behind = 1 - anchorX - x / width;
    const { phase, sway, waves } = this.leader;
    return -Math.sin(phase - waves * TURN * behind) * sway * (0.15 + behind * behind) * height;
  }

  override onAttach(): void {
    super.onAttach();
    this.phase = random.next() * TURN;
  }

  override get isSlow(): boolean {
    return true;
  }

  override update(dt: number): void {
    this.phase = (this.phase + dt * this.rate * TURN) % TURN;
    if (this.picture) this.fit(this.picture);
  }

  protected fit(strip: Strip): void {
    const { width, height, anchorX, anchorY } = this.node;
    const { phase, pulse, sway, waves } = this.leader;
    const { corners } = strip;
    const top = (anchorY - 1) * height;
    // The wave lags by the same angle from each column to the next, so turning a point replaces a sine for each.
    const lag = waves * TURN * ALONG[1];
    const lagSin = Math.sin(lag);
    const lagCos = Math.cos(lag);
    let sin = Math.sin(phase);
    let cos = Math.cos(phase);
    const stroke = cos * pulse;
    for (let column = ALONG.length - 1; column >= 0; column--) {
      const behind = 1 - ALONG[column];
      const y = top + sin * sway * (0.15 + behind * behind) * height;
      const at = 4 * column;
      corners[at] = corners[at + 2] = (ALONG[column] - anchorX + stroke * behind * behind) * width;
      corners[at + 1] = y;
      corners[at + 3] = y + height;
      const nextSin = sin * lagCos - cos * lagSin;
      cos = cos * lagCos + sin * lagSin;
      sin = nextSin;
    }
    strip.redraw();
  }
}
