import { act, DESIGN, ease, type Node } from '@game/engine';
import { GodWarDataConfig } from './GodWarData';

const SLIDE_SECONDS = 0.5;
/** The widest screens show this much more than the design on either side. */
const OUTER_WIDTH = 125;

/** Slides a banner in from the left to the middle of the screen, and after a rest out to the right, where it ends. */
export function slideAcross(banner: Node, worldY: number): void {
  const { parent } = banner;
  if (!parent) return;
  const at = (x: number) => parent.fromWorld({ x, y: worldY });
  const outside = OUTER_WIDTH + banner.width / 2;
  banner.position = at(-outside);
  banner.run(
    act.sequence(
      act.moveTo(SLIDE_SECONDS, at(DESIGN.width / 2), ease.backInOut),
      act.delay(GodWarDataConfig.ShowTime),
      act.moveTo(SLIDE_SECONDS, at(DESIGN.width + outside)),
      act.destroySelf(),
    ),
  );
}
