import { clock } from '../core/clock';
import { appState } from '../core/events';
import { distance, type Point } from '../core/geometry';
import type { Node } from '../core/Node';
import { stage } from '../core/stage';
import { BlockInput } from './BlockInput';
import { isControl, isWithinReach, nodesAt } from './hits';
import { haveTurned, marksOf, subjectOf } from './marks';
import { type Finger, TouchEvent, type TouchPhase } from './TouchEvent';

/** A player needs at least this long to see something new and to answer it. */
const REACTION_MS = 250;
/** Two taps that lie no further apart are at one place. */
const SAME_PLACE_UNITS = 40;
/** A player who taps again within this time is tapping on, and hasn't looked. */
const PAUSE_MS = 500;

/** Brings fingers and the mouse to the nodes. A browser or a test feeds it, in world units. */
class Touch {
  /** The game tells here which nodes a finger can't mean yet. Such a touch goes to whatever lies beneath them. */
  overlooks: (node: Node) => boolean = () => false;
  private readonly fingers = new Map<number, Finger>();
  private hovered: Node | null = null;
  /** The last tap. Until `seenAt`, another tap at its place is meant for the nodes that the last one has reached. */
  private lastTap: (Pick<Finger, 'point' | 'holders'> & { seenAt: number }) | null = null;
  /** The control that the player taps again and again, and how it looked at his first tap. */
  private series: { point: Point; control: Node; marks: ReturnType<typeof marksOf>; until: number } | null = null;

  constructor() {
    appState.on('hide', () => this.cancelAll());
  }

  start(point: Point, id = 0): void {
    appState.emit('use');
    this.cancel(point, id);
    // A tap that reaches nothing goes on with the series, too.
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
    // A press may change what its control shows, as with a switch, but not what the control acts on.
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

  /** Call it when something large has come. A player who taps at the same place again can't have seen it yet. */
  noteArrival(): void {
    if (this.lastTap) this.lastTap.seenAt = clock.elapsed() + REACTION_MS;
  }

  /** Call it when the player has looked: his next touch is meant for whatever is there now. */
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

  /** Whether this is the second touch of a double tap, under which something else has appeared. */
  private isBlind(point: Point): boolean {
    const { lastTap } = this;
    if (!lastTap || clock.elapsed() >= lastTap.seenAt) return false;
    const taker = this.topmostAt(lastTap.point);
    return distance(lastTap.point, point) < SAME_PLACE_UNITS && taker !== null && !lastTap.holders.includes(taker);
  }

  /**
   * Whether a player taps on at a control that has become another: a new row may turn "claim" into "leave for there".
   */
  private goesOnAtAnother(point: Point): boolean {
    const { series } = this;
    const until = clock.elapsed() + PAUSE_MS;
    const control = this.topmostAt(point);
    if (series && control?.getComponent(BlockInput)) {
      // A player who taps on a shield waits for what he has pressed there to come back, however long ago that was.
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
