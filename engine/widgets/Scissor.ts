import {
  Bounds,
  type Container,
  type Effect,
  ExtensionType,
  type Instruction,
  type InstructionPipe,
  type InstructionSet,
  Matrix,
  type Rectangle,
  type WebGLRenderer,
} from 'pixi.js';

/** Cuts off whatever a container draws beyond an upright box of its own space. */
export class Scissor implements Effect {
  readonly pipe = 'scissor';
  readonly priority = 0;

  constructor(readonly box: Rectangle) {}

  destroy(): void {}
}

/** Without a container, the latest cut ends. */
interface Cut extends Instruction {
  box?: Rectangle;
  container?: Container;
}

/**
 * How PixiJS draws what is cut. Its own masks draw their shape twice, and tell the graphics card sixteen times what to do
 * with it, which took a slow phone a fortieth of the frame for one line of news.
 */
export class ScissorPipe implements InstructionPipe<Cut> {
  static readonly extension = { type: [ExtensionType.WebGLPipes], name: 'scissor' } as const;

  /** The cuts that hold now, in pixels of what is drawn into, each within the one before. */
  private readonly cuts: Bounds[] = [];
  private readonly toClip = new Matrix();

  constructor(private readonly renderer: WebGLRenderer) {
    renderer.runners.prerender.add(this);
  }

  /** A drawing that broke off may have left a cut, to which all others would be cut from then on. */
  prerender(): void {
    if (this.cuts.length === 0) return;
    this.cuts.length = 0;
    this.renderer.gl.disable(this.renderer.gl.SCISSOR_TEST);
  }

  push(effect: Effect, container: Container, instructions: InstructionSet): void {
    if (effect instanceof Scissor) this.add({ box: effect.box, container }, instructions);
  }

  pop(_effect: Effect, _container: Container, instructions: InstructionSet): void {
    this.add({}, instructions);
  }

  execute({ box, container }: Cut): void {
    const { gl } = this.renderer;
    if (box && container) this.cuts.push(this.pixelsOf(box, container));
    else this.cuts.pop();
    const cut = this.cuts.at(-1);
    if (!cut) return gl.disable(gl.SCISSOR_TEST);
    gl.enable(gl.SCISSOR_TEST);
    gl.scissor(cut.minX, cut.minY, Math.max(0, cut.maxX - cut.minX), Math.max(0, cut.maxY - cut.minY));
  }

  destroy(): void {}

  private add(cut: Partial<Cut>, instructions: InstructionSet): void {
    this.renderer.renderPipes.batch.break(instructions);
    instructions.add({ renderPipeId: 'scissor', canBundle: false, ...cut } as Cut);
  }

  /** The card counts from the lower left, and so does the space from -1 to 1 into which everything is drawn. */
  private pixelsOf({ x, y, width, height }: Rectangle, container: Container): Bounds {
    const { globalUniforms, renderTarget } = this.renderer;
    const { projectionMatrix, worldTransformMatrix } = globalUniforms.globalUniformData;
    const { toClip, cuts } = this;
    toClip.copyFrom(projectionMatrix).append(worldTransformMatrix).append(container.groupTransform);
    const cut = new Bounds();
    cut.addFrame(x, y, x + width, y + height, toClip);
    const { viewport } = renderTarget;
    const across = (place: number) => Math.round(viewport.x + ((place + 1) / 2) * viewport.width);
    const up = (place: number) => Math.round(viewport.y + ((place + 1) / 2) * viewport.height);
    cut.set(across(cut.minX), up(cut.minY), across(cut.maxX), up(cut.maxY));
    const outer = cuts.at(-1);
    if (outer) cut.addBoundsMask(outer);
    return cut;
  }
}
