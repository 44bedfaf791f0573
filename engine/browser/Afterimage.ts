import { RenderTexture, Sprite, Texture, type WebGLRenderer } from 'pixi.js';
import { phases, type Runner } from '../core/frame';
import { clamp } from '../core/geometry';
import { stage } from '../core/stage';

const FADE_SECONDS = 0.1;
/** The frame in which a large page is built takes long, and would otherwise be the whole fade. */
const LONGEST_STEP_SECONDS = 1 / 30;

/** A picture of the window as it was, which fades away over what is there now. */
export class Afterimage implements Runner {
  /** Lies over all else in the window, and takes no touch. */
  readonly picture = new Sprite({ visible: false });
  private secondsLeft = 0;
  private seconds = 0;

  constructor(private readonly renderer: WebGLRenderer) {}

  /** A picture that is taken during a fade holds what is left of the one before, and takes its place. */
  take(heldSeconds = 0): void {
    const { renderer, picture } = this;
    const seconds = heldSeconds + FADE_SECONDS;
    // Nothing has been drawn since the last picture was taken.
    if (this.secondsLeft > 0 && this.secondsLeft === this.seconds) {
      this.secondsLeft = this.seconds = Math.max(this.seconds, seconds);
      return;
    }
    const { width, height } = renderer.screen;
    const texture = RenderTexture.create({ width, height, resolution: renderer.resolution });
    renderer.render({ container: stage.world, target: texture, clearColor: renderer.background.colorRgba });
    if (this.secondsLeft > 0) this.forget();
    else phases.actions.add(this);
    const { pivot, position } = stage.world;
    picture.position.set(pivot.x - position.x, pivot.y - position.y);
    Object.assign(picture, { texture, alpha: 1, visible: true });
    this.secondsLeft = this.seconds = seconds;
  }

  tick(dt: number): boolean {
    this.secondsLeft -= Math.min(dt, LONGEST_STEP_SECONDS);
    // Steep at first, so that what is new can be read from its first frame on.
    this.picture.alpha = clamp(this.secondsLeft / FADE_SECONDS, 0, 1) ** 3;
    if (this.secondsLeft > 0) return true;
    this.secondsLeft = 0;
    this.picture.visible = false;
    this.forget();
    return false;
  }

  private forget(): void {
    const { texture } = this.picture;
    this.picture.texture = Texture.EMPTY;
    texture.destroy(true);
  }
}
