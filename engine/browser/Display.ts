import 'pixi.js/unsafe-eval';
import {
  BitmapFontManager,
  type Container,
  extensions,
  GlBatchAdaptor,
  Rectangle,
  SpritePipe,
  TexturePool,
  Ticker,
  WebGLRenderer,
} from 'pixi.js';
import { StripPipe } from '../animation/Strip';
import type { Font } from '../assets/Font';
import { clock } from '../core/clock';
import { appState } from '../core/events';
import { DESIGN, type Point } from '../core/geometry';
import type { Node } from '../core/Node';
import type { Snapshot } from '../core/snapshots';
import { stage } from '../core/stage';
import { changedCovers, coversInOrder, fillWindow, leaveOutCovered } from '../widgets/backdrops';
import { leaveOutEmptyMasks } from '../widgets/Mask';
import { ScissorPipe } from '../widgets/Scissor';
import { typesetter } from '../widgets/text/typesetter';
import { Afterimage } from './Afterimage';
import { Bars } from './Bars';
import { addHazeToBatches } from './hazyBatch';
import { keepWindowBound } from './keepWindowBound';
import { LastingUnits } from './LastingUnits';
import { MovingSpritePipe } from './MovingSpritePipe';
import { sendMatricesOnce } from './sendMatricesOnce';

/** Pixels per design unit beyond which nobody sees a difference, while a phone pays for each. */
const FINEST_RESOLUTION = 2.5;
/** How often the textures of bygone texts are freed. The library would keep as many as ever showed at once. */
const FREE_IDLE_TEXTURES_MS = 2000;

/** The canvas fills its frame. In its middle, as large as the frame's padding allows, it shows the whole stage. */
export class Display {
  /** Draws only every nth frame; for machines that draw in software. */
  drawEvery = 1;

  /** Lies over the stage. What waits in the bars beside it can't be touched. */
  readonly touchArea = document.createElement('div');
  private readonly bars = new Bars();
  private readonly afterimage: Afterimage;
  private density = 0;

  private constructor(
    readonly renderer: WebGLRenderer,
    private readonly frame: HTMLElement,
  ) {
    this.canvas.style.cssText = 'position: absolute; inset: 0; width: 100%; height: 100%';
    this.touchArea.style.cssText = 'position: absolute';
    frame.append(this.canvas, this.touchArea);
    this.afterimage = new Afterimage(renderer);
    stage.world.addChild(this.bars.container, this.afterimage.picture);
    this.fit();
    new ResizeObserver(() => this.fit()).observe(frame);
  }

  /** `frame` is a positioned element. */
  static async open(frame: HTMLElement): Promise<Display> {
    extensions.remove(GlBatchAdaptor, SpritePipe).add(LastingUnits, MovingSpritePipe, ScissorPipe, StripPipe);
    const renderer = new WebGLRenderer();
    await renderer.init({ ...DESIGN, background: 0x082b5e, skipExtensionImports: true });
    // The library falls back to WebGL 1, in which the game's pictures stay empty.
    if (renderer.context.webGLVersion < 2) throw new Error('This browser has no WebGL 2');
    keepWindowBound(renderer);
    sendMatricesOnce(renderer.gl);
    addHazeToBatches(renderer.limits.maxBatchableTextures);
    // The library's ticker would ask for frames of its own, only to look now and then for what is no longer drawn.
    Ticker.system.autoStart = false;
    Ticker.system.stop();
    clock.setInterval(() => {
      Ticker.system.update();
      TexturePool.clear();
    }, FREE_IDLE_TEXTURES_MS);
    // The library itself forgets only what the first sixteen units of the lost context held.
    renderer.canvas.addEventListener('webglcontextrestored', () => renderer.texture.resetState());
    return new Display(renderer, frame);
  }

  get canvas(): HTMLCanvasElement {
    return this.renderer.canvas;
  }

  draw(): void {
    // A shader that is first needed while the context is lost would stay broken after its return.
    if (this.renderer.gl.isContextLost()) return;
    // A window that moves to a finer or a coarser screen keeps its size, and hears of nothing.
    if (this.density !== devicePixelRatio) return this.fit();
    this.leaveOutUnseen();
    this.renderer.render(stage.world);
  }

  /** Lets a picture of the window as it is now fade away over what comes. */
  leaveAfterimage(heldSeconds?: number): void {
    if (this.renderer.gl.isContextLost()) return;
    this.leaveOutUnseen();
    this.afterimage.take(heldSeconds);
  }

  snapshot({ localBox: box, container }: Node): Snapshot | null {
    return this.read(container, box.x, -box.y - box.height, Math.floor(box.width), Math.floor(box.height));
  }

  /** Draws the glyphs of a picture font and copies them to the graphics card, so that no number has to wait for them. */
  readyGlyphs(font: Font): void {
    const { pages } = BitmapFontManager.getFont('0', typesetter.glyphStyleOf(font, {}));
    for (const { texture } of pages) this.renderer.texture.initSource(texture.source);
  }

  /** A point of the window in world units. */
  toWorld({ x, y }: Point): Point {
    const { left, top, bottom, scale, isOnItsSide } = this.placeInWindow();
    if (isOnItsSide) return { x: (y - top) / scale, y: (x - left) / scale };
    return { x: (x - left) / scale, y: (bottom - y) / scale };
  }

  fromWorld({ x, y }: Point): Point {
    const { left, top, bottom, scale, isOnItsSide } = this.placeInWindow();
    if (isOnItsSide) return { x: left + y * scale, y: top + x * scale };
    return { x: left + x * scale, y: bottom - y * scale };
  }

  /** Call it before anything is drawn, since the library then forgets what has changed. */
  private leaveOutUnseen(): void {
    const covers = changedCovers();
    if (covers) {
      leaveOutCovered(covers);
      this.bars.follow(covers);
    }
    leaveOutEmptyMasks();
  }

  private read(target: Container, x: number, y: number, width: number, height: number): Snapshot | null {
    if (width === 0 || height === 0 || this.renderer.gl.isContextLost()) return null;
    this.leaveOutUnseen();
    const frame = new Rectangle(x, y, width, height);
    const { pixels } = this.renderer.extract.pixels({ target, frame, resolution: 1 });
    // The renderer keeps colours multiplied by their alpha.
    const straight = (value: number, at: number) => (at % 4 === 3 ? value : (value * 255) / pixels[at | 3]);
    return { pixels: Uint8ClampedArray.from(pixels, straight), width, height };
  }

  /** The page may have turned the game a quarter clockwise, for a phone that is held upright. */
  private placeInWindow() {
    const { left, top, bottom, width, height } = this.touchArea.getBoundingClientRect();
    return { left, top, bottom, scale: Math.max(width, height) / DESIGN.width, isOnItsSide: height > width };
  }

  private fit(): void {
    const { clientWidth, clientHeight } = this.frame;
    const { paddingLeft, paddingTop, paddingRight, paddingBottom } = getComputedStyle(this.frame);
    const [left, top, right, bottom] = [paddingLeft, paddingTop, paddingRight, paddingBottom].map(parseFloat);
    const room = { width: clientWidth - left - right, height: clientHeight - top - bottom };
    const scale = Math.min(room.width / DESIGN.width, room.height / DESIGN.height);
    this.density = devicePixelRatio;
    if (scale <= 0) return;
    const [width, height] = [Math.round(DESIGN.width * scale), Math.round(DESIGN.height * scale)];
    const x = Math.round(left + (room.width - width) / 2);
    const y = Math.round(top + (room.height - height) / 2);
    Object.assign(this.touchArea.style, { width: `${width}px`, height: `${height}px`, left: `${x}px`, top: `${y}px` });
    const resolution = Math.min(scale * this.density, FINEST_RESOLUTION);
    this.renderer.resize(clientWidth / scale, clientHeight / scale, resolution);
    stage.world.position.set(x / scale, y / scale);
    const view = {
      x: -x / scale,
      y: (y + height - clientHeight) / scale,
      width: clientWidth / scale,
      height: clientHeight / scale,
    };
    fillWindow(view);
    this.bars.fit(view);
    this.bars.follow(coversInOrder());
    // Resizing clears the canvas; waiting for the next frame would flicker.
    this.draw();
    appState.emit('resize');
  }
}
