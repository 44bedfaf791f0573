import { findShown, outline, shownTexts } from '@game/app/screen';
import { type Component, type ComponentType, EditBox, type Node, type Point, stage, touch } from '@game/engine';
import { middleOf } from '@game/engine/input/hits';
import { FRAME_MS, step } from '@game/engine/testing';
import { LogWatch } from './LogWatch';

const PATIENCE_MS = 10_000;
const MOST_FRAMES_TO_REST = 60;

/** A node's name, the end of its path or a label's text; or the node itself. */
export type Target = string | Node;

/** A player's eyes and finger, and the passing of time. */
export class Screen {
  readonly log = new LogWatch();
  /** Lets that many milliseconds pass; one frame by default. */
  readonly step = step;
  /** The topmost shown node that fits, if any. */
  readonly find = findShown;
  /** What is shown, as an outline to print while writing a test. */
  readonly tree = outline;

  /** Every text that is shown, or those below one node. */
  texts(within?: Target): string[] {
    return shownTexts(within === undefined ? stage.root : this.get(within));
  }

  /** The topmost shown node that fits, or the first running component of a class. Throws when there is none. */
  get(target: Target): Node;
  get<T extends Component>(type: ComponentType<T>): T;
  get(wanted: Target | ComponentType): Node | Component {
    const found = this.lookUp(wanted);
    if (!found) throw new Error(`Nothing on the screen is "${typeof wanted === 'string' ? wanted : wanted.name}"`);
    return found;
  }

  /** Lets time pass until the condition gives something, or until a target is shown. */
  until(target: string, withinMs?: number): Promise<Node>;
  until<T>(condition: () => T, withinMs?: number): Promise<NonNullable<T>>;
  async until(wanted: string | (() => unknown), withinMs = PATIENCE_MS): Promise<unknown> {
    for (let waited = 0; waited <= withinMs; waited += FRAME_MS) {
      const result = typeof wanted === 'string' ? findShown(wanted) : wanted();
      if (result) return result;
      await step();
    }
    this.log.check();
    throw new Error(`Waited ${withinMs} ms in vain for ${wanted}\nOn the screen: ${shownTexts().join(' | ')}`);
  }

  /**
   * A real touch, once the target is there and at rest: whatever lies above the target takes it instead. A player who
   * taps a target has seen it. A point is tapped blindly, so the second tap of two presses nothing that has come with
   * the first.
   */
  async tap(target: Target | Point): Promise<void> {
    const point = isPoint(target) ? target : await this.restingPlaceOf(target);
    if (!isPoint(target)) touch.noteSeen();
    touch.start(point);
    await step();
    touch.end(point);
    await step();
  }

  /** Puts a text into an edit box, as typing it would. */
  async type(target: Target, text: string): Promise<void> {
    const node = await this.appearanceOf(target);
    const box = node.getComponent(EditBox);
    if (!box) throw new Error(`${node.path} is no edit box`);
    box.type(text);
    await step();
  }

  private lookUp(wanted: Target | ComponentType): Node | Component | null | undefined {
    if (typeof wanted === 'function') return stage.root.getComponentInChildren(wanted);
    return typeof wanted === 'string' ? findShown(wanted) : wanted;
  }

  private async appearanceOf(target: Target): Promise<Node> {
    return typeof target === 'string' ? this.until(target) : target;
  }

  private async restingPlaceOf(target: Target): Promise<Point> {
    const node = await this.appearanceOf(target);
    for (let frames = 0; frames < MOST_FRAMES_TO_REST; frames++) {
      const before = middleOf(node);
      await step();
      const now = middleOf(node);
      if (Math.hypot(now.x - before.x, now.y - before.y) < 0.1) break;
    }
    return middleOf(node);
  }
}

function isPoint(target: Target | Point): target is Point {
  return typeof target === 'object' && !('children' in target);
}
