import { clock } from '../core/clock';
import { appState } from '../core/events';
import { distance, type Point } from '../core/geometry';
import type { Node } from '../core/Node';
import { stage } from '../core/stage';
import { BlockInput } from './BlockInput';
import { isControl, isWithinReach, nodesAt } from './hits';
import { haveTurned, marksOf, subjectOf } from './marks';
import { type Finger, TouchEvent, type TouchPhase } from './TouchEvent';

/** Nobody sees what has come, and answers it, in less time. */
const REACTION_MS = 250;
/** Two taps that lie no further apart are at one place. */
const SAME_PLACE_UNITS = 40;
/** Whoever taps again before that taps on, and hasn't looked. */
const PAUSE_MS = 500;

/** Brings fingers and the mouse to the nodes. A browser or a test feeds it, in world units. */
class Touch {
  /** The game's word on what a finger can't mean yet. Such a touch goes to whatever lies beneath. */
  overlooks: (node: Node) => boolean = () => false;
  private readonly fingers = new Map<number, Finger>();
  private hovered: Node | null = null;
  /** Until `seenAt`, another at its place is meant for what it has reached. */
  private lastTap: (Pick<Finger, 'point' | 'holders'> & { seenAt: number }) | null = null;
  /** The control that taps go on at, and what the first of them saw there. */
  private series: { point: Point; control: Node; marks: ReturnType<typeof marksOf>; until: number } | null = null;

  constructor() {
    appState.on('hide', () => this.cancelAll());
  }

  start(point: Point, id = 0): void {
    appState.emit('use');
    this.cancel(point, id);
    // One that reaches nothing goes on with the series, too.
    const isTappedOn = this.goesOnAtAnother(point);
    if (isTappedOn || this.isBlind(point)) return;
    const finger: Finger = { id, point, previousPoint: point, startPoint: point, holders: [], isDrag: false };
    this.fingers.set(id, finger);
    for (const node of nodesAt(stage.root, point)) {
      if (this.lastTap && this.overlooks(node)) continue;
      if (!node.takesOneFinger || !this.isHeld(node)) {
        finger.holders.push(node);
        deliver('touchStart', node, finger);
      }
      if (node.swallowsTouches) break;
    }
  }

  move(point: Point, id = 0): void {
    const finger = this.advance(point, id);
    if (!finger) return;
    finger.holders = finger.holders.map(node => {
      const { claimant } = deliver('touchMove', node, finger);
      if (!claimant || claimant === node) return node;
      finger.isDrag = true;
      deliver('touchCancel', node, finger, claimant);
      return claimant;
    });
  }

  end(point: Point, id = 0): void {
    const finger = this.fingers.get(id);
    if (!finger) return;
    this.lastTap = finger.isDrag ? null : { ...finger, point, seenAt: clock.elapsed() + REACTION_MS };
    if (finger.isDrag) this.series = null;
    const { series } = this;
    const subject = series && subjectOf(series.control);
    const turned = series && haveTurned(series.marks, marksOf(series.control)) ? series.control : null;
    this.lift(point, id, node => (isWithinReach(node, point) && node !== turned ? 'touchEnd' : 'touchCancel'));
    // What a press changes at once, as a switch does, the player has meant, but not that it acts on something else.
    const isSame = series?.control.isValid && !turned && subjectOf(series.control) === subject;
    if (isSame) series.marks = marksOf(series.control);
  }

  cancel(point: Point, id = 0): void {
    this.lift(point, id, () => 'touchCancel');
  }

  /** A mouse button that is let go over another page or window is never reported, and a held cannon would fire on and on. */
  cancelAll(): void {
    for (const { id, point } of [...this.fingers.values()]) this.cancel(point, id);
  }

  /** Something large has come. Whoever taps where he has tapped last can't have seen it yet. */
  noteArrival(): void {
    if (this.lastTap) this.lastTap.seenAt = clock.elapsed() + REACTION_MS;
  }

  /** The next touch is meant for whatever is there now. */
  noteSeen(): void {
    this.lastTap = this.series = null;
  }

  /** `delta` is the way that a finger would have dragged: turning the wheel towards oneself is a positive y. */
  wheel(point: Point, delta: Point): void {
    appState.emit('use');
    const target = this.topmostAt(point);
    if (!target) return;
    const previousPoint = { x: point.x - delta.x, y: point.y - delta.y };
    const event = new TouchEvent(target, { id: 0, point, previousPoint, startPoint: point });
    for (const node of lineage(target)) if (!event.stopped) node.emit('wheel', event);
  }

  /** The mouse moved with no button down. Answers whether it is over a control. */
  hover(point: Point): boolean {
    const [before, now] = [this.hovered, this.topmostAt(point)];
    this.hovered = now;
    if (now !== before) {
      before?.emit('hover', false);
      now?.emit('hover', true);
    }
    return now !== null && isControl(now);
  }

  isDown(id: number): boolean {
    return this.fingers.has(id);
  }

  /** No finger rests anywhere. */
  get isFree(): boolean {
    return this.fingers.size === 0;
  }

  /** The node that would keep a touch at that point for itself. */
  topmostAt(point: Point): Node | null {
    return nodesAt(stage.root, point).find(node => node.swallowsTouches) ?? null;
  }

  private isHeld(node: Node): boolean {
    return [...this.fingers.values()].some(({ holders }) => holders.includes(node));
  }

  /** The second touch of a double tap, under which something else has come or come to light. */
  private isBlind(point: Point): boolean {
    const { lastTap } = this;
    if (!lastTap || clock.elapsed() >= lastTap.seenAt) return false;
    const taker = this.topmostAt(lastTap.point);
    return distance(lastTap.point, point) < SAME_PLACE_UNITS && taker !== null && !lastTap.holders.includes(taker);
  }

  /** A row that is drawn anew turns "claim" into "leave for there" under the finger of a player who taps on. */
  private goesOnAtAnother(point: Point): boolean {
    const { series } = this;
    const until = clock.elapsed() + PAUSE_MS;
    const control = this.topmostAt(point);
    if (series && control?.getComponent(BlockInput)) {
      // Whoever taps on a shield waits for what he has pressed there to come back, however long ago that was.
      if (isWithinReach(series.control, point)) Object.assign(series, { point, until });
      return false;
    }
    if (series && clock.elapsed() < series.until && distance(series.point, point) < SAME_PLACE_UNITS) {
      series.until = until;
      const taker = this.topmostAt(series.point);
      return taker !== null && taker.parent === series.control.parent && haveTurned(series.marks, marksOf(taker));
    }
    this.series = control && isControl(control) ? { point, control, marks: marksOf(control), until } : null;
    return false;
  }

  private lift(point: Point, id: number, phaseFor: (node: Node) => TouchPhase): void {
    const finger = this.advance(point, id);
    if (!finger) return;
    this.fingers.delete(id);
    for (const node of finger.holders) deliver(phaseFor(node), node, finger);
  }

  private advance(point: Point, id: number): Finger | undefined {
    const finger = this.fingers.get(id);
    return finger && Object.assign(finger, { previousPoint: finger.point, point });
  }
}

/** Down to the target and up again, among the nodes below `limit`. */
function deliver(phase: TouchPhase, target: Node, finger: Finger, limit?: Node): TouchEvent {
  const event = new TouchEvent(target, finger);
  const path = lineage(target, limit).filter(node => node.isValid);
  for (const node of path.toReversed()) if (!event.stopped) node.emit(`${phase}Capture`, event);
  for (const node of path) if (!event.stopped) node.emit(phase, event);
  return event;
}

function lineage(node: Node | null, limit?: Node): Node[] {
  return node && node !== limit ? [node, ...lineage(node.parent, limit)] : [];
}

export const touch = new Touch();
