import { act, Button, clock, type Node, type Prefab, type ProgressBar } from '@game/engine';
import { QQLAnimalScript } from './QQLAnimalScript';

const ANIMAL_SCALE = 0.7;
const MOVE_SECONDS = 1;
/** A risen animal stays this far inside its hole. */
const SUNKEN = 10;

/** One hole of the field, with its blood bar. Its animal rises, stays, and ducks or dies. */
export class Hole {
  private animal: QQLAnimalScript | null = null;
  private totalBlood = 0;
  private goneAt = 0;

  constructor(
    readonly node: Node,
    private readonly blood: ProgressBar,
  ) {}

  /** An animal whose time has run out behind a hidden page makes way for the next. */
  get isFree(): boolean {
    return clock.elapsed() > this.goneAt || !this.node.children.some(child => child.isValid);
  }

  /** The button of the animal that lives in it. */
  get target(): Node | null {
    return this.animal?.isValid ? this.animal.btnNode : null;
  }

  admit(prefab: Prefab, holeID: number, totalBlood: number, seconds: number): void {
    this.node.destroyAllChildren();
    const leavesAt = clock.elapsed() + seconds * 1000;
    this.goneAt = leavesAt + MOVE_SECONDS * 1000;
    const node = this.node.addChild(prefab.instantiate());
    const animal = Object.assign(node.component(QQLAnimalScript), { holeID });
    const { height } = animal.btnNode;
    Object.assign(node, { scale: ANIMAL_SCALE, y: -height });
    this.animal = animal;
    this.totalBlood = totalBlood;
    this.blood.progress = 1;
    this.expose(false);
    node.run(
      act.sequence(
        act.moveBy(MOVE_SECONDS, { x: 0, y: height - SUNKEN }),
        act.call(() => this.expose(true)),
        act.until(leavesAt),
        act.call(() => this.expose(false)),
        this.sinking(height),
      ),
    );
  }

  showBlood(left: number): void {
    this.blood.progress = left / this.totalBlood;
  }

  /** The dead animal takes the place of the living one. */
  kill(dead: Prefab): void {
    if (!this.animal?.isValid) return;
    const { node, btnNode } = this.animal;
    const corpse = Object.assign(this.node.addChild(dead.instantiate()), { scale: ANIMAL_SCALE, y: node.y });
    corpse.run(act.sequence(act.delay(MOVE_SECONDS), this.sinking(btnNode.height)));
    this.expose(false);
    node.destroy();
  }

  private sinking(height: number) {
    return act.sequence(
      act.moveBy(MOVE_SECONDS, { x: 0, y: -height }),
      act.call(() => this.node.destroyAllChildren()),
    );
  }

  private expose(isUp: boolean): void {
    if (this.target) this.target.component(Button).interactable = isUp;
    if (this.blood.node.parent) this.blood.node.parent.active = isUp;
  }
}
