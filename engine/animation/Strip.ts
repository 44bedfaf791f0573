import {
  type Batch,
  type Batcher,
  type DefaultBatchableMeshElement,
  ExtensionType,
  type InstructionSet,
  type Matrix,
  type Renderer,
  type RenderPipe,
  type Texture,
  ViewContainer,
} from 'pixi.js';
import { LIGHT } from '../core/haze';

const COLUMNS = 8;
/** How many numbers the batch holds of each corner: x, y, u, v, the colour, and the texture with the haze. */
const CORNER_SIZE = 6;

/** Where each column stands in the picture, from 0 on the left to 1 on the right. */
export const ALONG = Array.from({ length: COLUMNS }, (_, column) => column / (COLUMNS - 1));
const UVS = Float32Array.from(ALONG.flatMap(u => [u, 0, u, 1]));
const INDICES = ALONG.slice(1).flatMap((_, column) => [0, 1, 2, 1, 3, 2].map(corner => 2 * column + corner));

/** A picture cut into columns that move one by one. */
export class Strip extends ViewContainer {
  override readonly renderPipeId = 'strip';
  readonly batched = true;
  // Written from outside, but declared here: the browser is faster where all strips have the same properties.
  haze = 0;
  addsLight = false;
  /** For each column: x and y of its top, x and y of its bottom. Call `redraw` after writing. */
  readonly corners = new Float32Array(UVS.length);
  readonly element: StripElement;

  constructor(texture: Texture) {
    super({});
    this.element = new StripElement(this, texture);
  }

  redraw(): void {
    this.onViewUpdate();
  }

  protected updateBounds(): void {
    this._bounds.clear();
    this._bounds.addVertexData(this.corners, 0, this.corners.length);
  }
}

/**
 * A strip as the batch takes it. PixiJS's own mesh could do the same, with a geometry, its buffers and what watches them: a
 * room has a hundred strips, and visiting all that took a slow phone a twenty-fifth of the frame.
 */
class StripElement implements DefaultBatchableMeshElement {
  readonly batcherName = 'default';
  readonly topology = 'triangle-list';
  readonly packAsQuad = false;
  readonly attributeOffset = 0;
  readonly attributeSize = UVS.length / 2;
  readonly indexOffset = 0;
  readonly indexSize = INDICES.length;
  readonly indices = INDICES;
  readonly roundPixels = 0;
  readonly positions: Float32Array;
  readonly uvs: Float32Array;
  readonly transform: Matrix;
  // The batch notes here where it has put the strip.
  declare _textureId: number;
  declare _attributeStart: number;
  declare _indexStart: number;
  declare _batcher: Batcher;
  declare _batch: Batch;

  constructor(
    readonly renderable: Strip,
    readonly texture: Texture,
  ) {
    this.positions = renderable.corners;
    this.uvs = texture.textureMatrix.multiplyUvs(UVS, new Float32Array(UVS.length));
    this.transform = renderable.relativeGroupTransform;
  }

  get color() {
    return this.renderable.groupColorAlpha;
  }
  get blendMode() {
    return this.renderable.groupBlendMode;
  }
}

/** How PixiJS draws strips. */
export class StripPipe implements RenderPipe<Strip> {
  static readonly extension = { type: [ExtensionType.WebGLPipes], name: 'strip' } as const;

  constructor(private readonly renderer: Renderer) {}

  addRenderable({ element }: Strip, instructions: InstructionSet): void {
    this.renderer.renderPipes.batch.addToBatch(element, instructions);
  }

  /**
   * Each corner goes on showing the same part of the picture, so only the corners' places and their look are written.
   */
  updateRenderable({ element, corners, groupColorAlpha, haze, addsLight }: Strip): void {
    const { _batcher: batcher, _textureId, transform } = element;
    const { a, b, c, d, tx, ty } = transform;
    const { float32View: floats, uint32View: integers } = batcher.attributeBuffer;
    const textureAndHaze = (_textureId << 16) | haze | (addsLight ? LIGHT : 0);
    let at = element._attributeStart;
    for (let i = 0; i < corners.length; i += 2, at += CORNER_SIZE) {
      const x = corners[i];
      const y = corners[i + 1];
      floats[at] = a * x + c * y + tx;
      floats[at + 1] = b * x + d * y + ty;
      integers[at + 4] = groupColorAlpha;
      integers[at + 5] = textureAndHaze;
    }
    batcher.dirty = true;
  }

  /** Its texture and its size stay, so the batch never has to be made anew for it. */
  validateRenderable(): boolean {
    return false;
  }
}
