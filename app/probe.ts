import { services } from '@game/client/util/services';
import { viewForKey } from '@game/client/util/views/ViewConstantVals';
import * as engine from '@game/engine';
import { assets, clock, type Point, SpriteFrame, touch } from '@game/engine';
import type { Display } from '@game/engine/browser/Display';
import { middleOf } from '@game/engine/input/hits';
import { findShown, isInReach, outline, shownTexts } from './screen';

const MOST_FRAMES_TO_REST = 60;

/** A window into the running game for browser tests, and for developers in the console. */
export class Probe {
  readonly engine = engine;
  readonly services = services;
  readonly find = findShown;
  readonly texts = shownTexts;
  readonly tree = outline;
  readonly viewForKey = viewForKey;

  constructor(readonly display: Display) {}

  /** The target is shown, and nothing above it would take a touch. */
  reaches(target: string): boolean {
    const node = this.find(target);
    return node !== undefined && isInReach(node);
  }

  /** The sheets that are loaded, drawn or not, and whatever else lies on the graphics card, such as texts. */
  textures(): { name: string; bytes: number }[] {
    const frames = assets.cached.filter(asset => asset instanceof SpriteFrame);
    const names = new Map(frames.map(({ texture, path }) => [texture.source, path]));
    const sources = new Set([...names.keys(), ...this.display.renderer.texture.managedTextures.filter(Boolean)]);
    return [...sources].map(source => ({
      name: names.get(source) ?? source.label,
      bytes: source.pixelWidth * source.pixelHeight * 4 * (source.autoGenerateMipmaps ? 4 / 3 : 1),
    }));
  }

  /** The target's middle in the window, once it has stopped moving or a second has passed: by then it has been seen. */
  async restingPlaceOf(target: string): Promise<Point | undefined> {
    let place: Point | undefined;
    for (let frames = 0; frames < MOST_FRAMES_TO_REST; frames += 3) {
      const [before, node] = [place, this.find(target)];
      place = node && middleOf(node);
      if (before && place && Math.hypot(place.x - before.x, place.y - before.y) < 0.5) break;
      await clock.frames(3);
    }
    touch.noteSeen();
    return place && this.display.fromWorld(place);
  }
}
