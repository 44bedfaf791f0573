import type { Point } from '../core/geometry';
import type { Node } from '../core/Node';

export type TouchPhase = 'touchStart' | 'touchMove' | 'touchEnd' | 'touchCancel';

/**
 * A touch goes down to its target through the ancestors' "…Capture" listeners, then up again through the plain ones.
 * It ends in "touchEnd" when the finger lifts on the target, else in "touchCancel".
 */
export interface TouchEvents extends Record<TouchPhase | `${TouchPhase}Capture`, [event: TouchEvent]> {
  /** Goes up from the node under the mouse. Its `delta` is the way that a finger would have dragged. */
  wheel: [event: TouchEvent];
  /** The mouse came or went. */
  hover: [isOver: boolean];
}

/** A finger on the screen, or the pressed mouse. Points are in world units. */
export interface Finger {
  readonly id: number;
  readonly startPoint: Point;
  point: Point;
  previousPoint: Point;
  /** The nodes that took its start, topmost first. */
  holders: Node[];
  /** Another node has claimed it. */
  isDrag: boolean;
}

/** One step of a finger, on its way to one node. */
export class TouchEvent {
  readonly id: number;
  readonly point: Point;
  readonly previousPoint: Point;
  readonly startPoint: Point;
  stopped = false;
  /** The node that asked for the rest of this touch. */
  claimant: Node | null = null;

  constructor(
    readonly target: Node,
    finger: Omit<Finger, 'holders' | 'isDrag'>,
  ) {
    this.id = finger.id;
    this.point = finger.point;
    this.previousPoint = finger.previousPoint;
    this.startPoint = finger.startPoint;
  }

  get delta(): Point {
    return { x: this.point.x - this.previousPoint.x, y: this.point.y - this.previousPoint.y };
  }

  /** No further node hears of this step. */
  stopPropagation(): void {
    this.stopped = true;
  }

  /** Call it during a move: the target gets a cancel, and `node` the rest of the touch. */
  claim(node: Node): void {
    this.claimant = node;
    this.stopPropagation();
  }
}
