import { isInReach, isOnScreen, shownNodes } from '@game/app/screen';
import { DESIGN, EditBox, log, type Node, type Point, random, stage, touch } from '@game/engine';
import { middleOf } from '@game/engine/input/hits';
import { step } from '@game/engine/testing';

/** Twenty frames a second, as on a slow phone: an hour then takes a third of the work. */
const SLOW_FRAME_MS = 50;
const TEXTS = ['', ' ', '你好', 'tester', '13800138000', '-1', '<color=#ff0000>#1#99</c>', '🐟'.repeat(200)];

export const pass = (ms = SLOW_FRAME_MS): Promise<void> => step(ms, SLOW_FRAME_MS);

export const anyPoint = (): Point => ({ x: random.between(0, DESIGN.width), y: random.between(0, DESIGN.height) });

/** Everything that a touch can reach now. */
export function touchables(): Node[] {
  const listens = (node: Node) => node.hasListener('touchStart') || node.hasListener('touchEnd');
  return shownNodes(stage.root).filter(node => listens(node) && isOnScreen(node) && isInReach(node));
}

/** Puts a finger down, moves it through the points, and lifts it. */
export async function stroke(points: Point[], msAtEach = SLOW_FRAME_MS, finger = 0): Promise<void> {
  touch.start(points[0], finger);
  for (const point of points) {
    touch.move(point, finger);
    await pass(msAtEach);
  }
  touch.end(points[points.length - 1], finger);
}

/** Taps the node; an edit box gets a text as well. */
export async function press(node: Node): Promise<void> {
  log.info('🐒 presses', node.path);
  await stroke([middleOf(node)]);
  node.getComponent(EditBox)?.type(random.pick(TEXTS));
}
