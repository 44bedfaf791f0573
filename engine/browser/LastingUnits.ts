import {
  type Batch,
  type BatcherPipe,
  ExtensionType,
  GlBatchAdaptor,
  State,
  type TextureSource,
  type WebGLRenderer,
} from 'pixi.js';

/** How many textures a shader reads from. The build sets this for PixiJS, whatever the card says. */
const MOST_TEXTURES = 16;
/** PixiJS takes a texture off the card a minute after its last use, so it need not hear of each. */
const MS_BETWEEN_USES = 500;

/**
 * Leaves textures bound from frame to frame. PixiJS binds those of each batch to the first sixteen units, and a room's
 * batches share so few that this took a slow phone a fifteenth of the frame. But a graphics card has several times as many
 * units, and the shader can be told which to read.
 */
export class LastingUnits extends GlBatchAdaptor {
  static override readonly extension = { type: [ExtensionType.WebGLPipesAdaptor], name: 'batch' } as const;

  private readonly blending = State.for2d();
  private unitCount = 0;
  /** When a frame's textures last counted as used. After a hidden page, those of the first frame count at once. */
  private countedAt = 0;
  /** The units that hold the textures of the batch. */
  private readonly units = new Int32Array(MOST_TEXTURES);

  override contextChange(gl?: WebGL2RenderingContext): void {
    super.contextChange();
    if (gl) this.unitCount = gl.getParameter(gl.MAX_COMBINED_TEXTURE_IMAGE_UNITS);
  }

  override execute({ renderer }: BatcherPipe, { batcher, blendMode, size, start, textures, topology }: Batch): void {
    const { gc, geometry, gl, shader, state, texture } = renderer as WebGLRenderer;
    const { units } = this;
    const { count, textures: sources } = textures;
    const bound: readonly (TextureSource | null)[] = texture['_boundTextures'];
    // The time stands still within a frame.
    if (gc.now - this.countedAt > MS_BETWEEN_USES) this.countedAt = gc.now;
    const countsAsUse = gc.now === this.countedAt;
    for (let i = 0; i < count; i++) units[i] = bound.indexOf(sources[i]);
    for (let i = 0; i < count; i++) {
      if (units[i] >= 0 && !countsAsUse) continue;
      if (units[i] < 0) units[i] = this.freeUnit();
      texture.bindSource(sources[i], units[i]);
    }
    gl.uniform1iv(shader._getProgramData(batcher.shader.glProgram).uniformData.uTextures.location, units);
    this.blending.blendMode = blendMode;
    state.set(this.blending);
    geometry.draw(topology, size, start);
  }

  /**
   * The unit is chosen by chance. Where there are more textures than units, the oldest would be the next that is
   * needed. The game's own chance isn't used, since the game would then run differently on each card.
   */
  private freeUnit(): number {
    const unit = Math.floor(Math.random() * this.unitCount);
    return this.units.includes(unit) ? this.freeUnit() : unit;
  }
}
