import { act, type Node, type Point, type Prefab } from '@game/engine';

const REACH_SECONDS = 0.2;

/** The lines of one kind: each shoots out, holds, draws back and waits for its next use. */
export class LinePool {
  private readonly idle: Node[] = [];

  constructor(private readonly prefab: Prefab) {}

  /** The angle is clockwise, in degrees. */
  draw(parent: Node, from: Point, stretch: number, angle: number, holdSeconds: number): void {
    const line = this.idle.pop() ?? parent.addChild(this.prefab.instantiate());
    line.position = from;
    line.scale = 0;
    line.angle = -angle;
    line.active = true;
    line.run(
      act.sequence(
        act.scaleTo(REACH_SECONDS, { x: stretch, y: 1 }),
        act.delay(holdSeconds),
        act.scaleTo(REACH_SECONDS, { x: 0, y: 1 }),
        act.call(() => this.rest(line)),
      ),
    );
  }

  private rest(line: Node): void {
    line.active = false;
    this.idle.push(line);
  }
}
