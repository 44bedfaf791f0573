import type { WebGLRenderer } from 'pixi.js';

/**
 * Nearly every frame is drawn into the window right after another one, so the window only has to be cleared. PixiJS
 * would set it up anew, which took a slow phone a fiftieth of the frame.
 */
export function keepWindowBound({ renderTarget: targets }: WebGLRenderer): void {
  const bind = targets.renderStart.bind(targets);
  let resolution = 0;
  targets.renderStart = options => {
    const { renderSurface, renderTarget: bound, viewport } = targets;
    const isSize = () => viewport.width === bound.pixelWidth && viewport.height === bound.pixelHeight;
    if (options.target === renderSurface && bound.isRoot && bound.resolution === resolution && isSize())
      return targets.clear(undefined, options.clear, options.clearColor);
    bind(options);
    resolution = targets.renderTarget.resolution;
  };
}
