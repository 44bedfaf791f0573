import { Mesh, MeshGeometry, type Texture } from 'pixi.js';

const COLUMNS = 8;

/** Where each column stands in the picture, from 0 on the left to 1 on the right. */
export const ALONG = Array.from({ length: COLUMNS }, (_, column) => column / (COLUMNS - 1));
const UVS = ALONG.flatMap(u => [u, 0, u, 1]);
const INDICES = ALONG.slice(1).flatMap((_, column) => [0, 1, 2, 1, 3, 2].map(corner => 2 * column + corner));

/** A picture cut into columns that move one by one. */
export class Strip extends Mesh {
  /** For each column: x and y of its top, x and y of its bottom. Call `redraw` after writing. */
  readonly corners: Float32Array;

  constructor(texture: Texture) {
    const positions = new Float32Array(UVS.length);
    const geometry = new MeshGeometry({ positions, uvs: new Float32Array(UVS), indices: new Uint32Array(INDICES) });
    geometry.batchMode = 'batch';
    super({ geometry, texture });
    this.corners = positions;
  }

  /** The batch copies the corners itself, so the geometry's buffer and its chain of listeners needn't hear of them. */
  redraw(): void {
    this.onViewUpdate();
  }

  /** PixiJS leaves a mesh's geometry alone when the mesh is destroyed. */
  override destroy(): void {
    const { geometry } = this;
    super.destroy();
    geometry.destroy();
  }
}
