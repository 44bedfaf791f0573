import { Mesh, MeshGeometry } from 'pixi.js';
import { SpriteFrame } from '../assets/SpriteFrame';
import { Drawable } from '../core/Drawable';
import { random } from '../core/random';
import type { BoundAccessors } from '../prefab/bind';

const COLUMNS = 8;
const TURN = 2 * Math.PI;

/** From 0 at the tail, on the left of the picture, to 1 at the head. */
const ALONG = Array.from({ length: COLUMNS }, (_, column) => column / (COLUMNS - 1));
const UVS = ALONG.flatMap(u => [u, 0, u, 1]);
const INDICES = ALONG.slice(1).flatMap((_, column) => [0, 1, 2, 1, 3, 2].map(corner => 2 * column + corner));

/** A picture that swims: a wave runs from its head, on the right, to its tail and grows on the way. */
export class SwimMesh extends Drawable<Mesh> {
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
  /** Whose stroke it swims. */
  private leader: SwimMesh = this;

  get spriteFrame(): SpriteFrame | null {
    return this.frame;
  }

  /** A node without a size takes the picture's. */
  set spriteFrame(frame: SpriteFrame | null) {
    this.frame = frame;
    if (frame && this.node.width === 0) this.node.setSize(frame.width, frame.height);
    this.dropGeometry();
    this.showPicture(frame && this.isValid ? new Mesh({ geometry: stripGeometry(), texture: frame.texture }) : null);
  }

  /** Makes it a light on another picture: it bends with that one and adds its colours to it. */
  lieOn(leader: SwimMesh): void {
    this.leader = leader;
    if (this.picture) this.picture.blendMode = 'add';
  }

  override onAttach(): void {
    super.onAttach();
    this.phase = random.next() * TURN;
    this.whenDestroyed(() => this.dropGeometry());
  }

  override update(dt: number): void {
    this.phase += dt * this.rate * TURN;
    this.refit();
  }

  protected fit({ geometry }: Mesh): void {
    const { width, height, anchorX, anchorY } = this.node;
    const { positions } = geometry;
    const { phase, pulse, sway, waves } = this.leader;
    const top = (anchorY - 1) * height;
    const stroke = Math.cos(phase) * pulse;
    for (let column = 0; column < COLUMNS; column++) {
      const behind = 1 - ALONG[column];
      const swing = Math.sin(phase - behind * waves * TURN) * sway * (0.15 + behind * behind);
      const at = 4 * column;
      positions[at] = positions[at + 2] = (ALONG[column] - anchorX + stroke * behind * behind) * width;
      positions[at + 1] = top + swing * height;
      positions[at + 3] = positions[at + 1] + height;
    }
    geometry.attributes.aPosition.buffer.update();
  }

  /** PixiJS leaves a mesh's geometry alone when the mesh is destroyed. */
  private dropGeometry(): void {
    this.picture?.geometry.destroy();
  }
}

function stripGeometry(): MeshGeometry {
  return new MeshGeometry({
    positions: new Float32Array(UVS.length),
    uvs: new Float32Array(UVS),
    indices: new Uint32Array(INDICES),
  });
}
