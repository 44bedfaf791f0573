import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { seatsInSight } from '@game/client/util/views/stage';
import { act, Animation, bind, Node, type Point } from '@game/engine';
import { ChengHaoGameAnim } from './ChengHaoGameAnim';

const FOLDER = 'fish/achievement/chenghao/';
const MOVE_SECONDS = 0.4;
const LAST_FRAME = 100;
/** The node stands in the middle of the screen, where a title makes its entrance; `end` counts from there. */
const PLACES: Record<'bottom' | 'top', { y: number; end: Point }> = {
  bottom: { y: 293, end: { x: -415.1, y: -239.3 } },
  top: { y: -293, end: { x: 400, y: 238 } },
};

/** The achievement title beside a seat's panel, and the frame that it puts round the head. */
export class CannonChengHao extends ResourceKeepComponent {
  p_bChBox = bind(Node);
  p_tChBox = bind(Node);
  hasTitle = false;
  /** Counts the changes: a title that waits for its entrance gives way to the next, or to none. */
  private changes = 0;

  /** A historic title is that of a player who sat there already: it makes no entrance. */
  async setTitleId(titleId: number, isBottom: boolean, hisTitleId = 0): Promise<void> {
    const change = ++this.changes;
    if (!hisTitleId) await seatsInSight();
    if (!this.isValid || change !== this.changes) return;
    const { y, end } = PLACES[isBottom ? 'bottom' : 'top'];
    this.node.y = y;
    const title = await this.spawn(`${FOLDER}node/${hisTitleId || titleId}`, {
      name: 'title',
      sameName: 'replace',
      setup: ({ children }) => children[0].addComponent(ChengHaoGameAnim).setEndPos(end, MOVE_SECONDS),
    });
    if (!title) return;
    this.hasTitle = true;
    if (hisTitleId) title.children[0].run(act.call(settle));
    await this.spawn(`${FOLDER}head_frame`, { parent: isBottom ? this.p_bChBox : this.p_tChBox, sameName: 'keep' });
  }

  takeOff(): void {
    this.changes++;
    this.hasTitle = false;
    this.node.destroyAllChildren();
    for (const box of [this.p_bChBox, this.p_tChBox]) box.destroyAllChildren();
  }
}

function settle(plate: Node): void {
  const entrance = plate.getComponent(Animation);
  const flight = plate.component(ChengHaoGameAnim);
  flight.dontRunActionSetPos();
  flight.destroy();
  if (entrance) entrance.time = LAST_FRAME;
}
