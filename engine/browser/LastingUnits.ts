import {
  type Batch,
  type BatcherPipe,
  ExtensionType,
  GlBatchAdaptor,
  State,
  type TextureSource,
  type WebGLRenderer,
} from 'pixi.js';

/** So many textures a shader reads from: the build tells PixiJS so, whatever the card says. */
const MOST_TEXTURES = 16;
/** PixiJS takes a texture off the card a minute after its last use, so it need not hear of each. */
const TICKS_BETWEEN_USES = 64;

/**
 * Leaves textures bound from frame to frame. PixiJS binds those of each batch to the first sixteen units, and a room's
 * batches share so few that this took a slow phone a fifteenth of the frame. But a graphics card has several times as many
 * units, and the shader can be told which to read.
 */
export class LastingUnits extends GlBatchAdaptor {
  static override readonly extension = { type: [ExtensionType.WebGLPipesAdaptor], name: 'batch' } as const;

  private readonly blending = State.for2d();
  private unitCount = 0;
  /** The units that hold the textures of the batch. */
  private readonly units = new Int32Array(MOST_TEXTURES);

  override contextChange(gl?: WebGL2RenderingContext): void {
    super.contextChange();
    if (gl) this.unitCount = gl.getParameter(gl.MAX_COMBINED_TEXTURE_IMAGE_UNITS);
  }

  override execute({ renderer }: BatcherPipe, { batcher, blendMode, size, start, textures, topology }: Batch): void {
    const { geometry, gl, shader, state, texture, tick } = renderer as WebGLRenderer;
    const { units } = this;
    const { count, textures: sources } = textures;
    const bound: readonly (TextureSource | null)[] = texture['_boundTextures'];
    // A frame has two ticks.
    const countsAsUse = tick % TICKS_BETWEEN_USES < 2;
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
   * By chance: where there are more textures than units, the oldest would be the next that is needed. Not the game's own
   * chance, which would then run differently on each card.
   */
  private freeUnit(): number {
    const unit = Math.floor(Math.random() * this.unitCount);
    return this.units.includes(unit) ? this.freeUnit() : unit;
  }
}
