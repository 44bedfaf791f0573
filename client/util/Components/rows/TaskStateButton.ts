import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { TaskState } from '@game/client/util/ConstantVals';
import {
  bindAll,
  bindOptional,
  Button,
  type Component,
  Handler,
  type MethodName,
  Node,
  Sprite,
  SpriteFrame,
} from '@game/engine';

/** A task's button: a caption for each state on its child, and perhaps a plate for each on itself. */
export class TaskStateButton extends ResourceKeepComponent {
  stateSpriteFrames = bindAll(SpriteFrame);
  stateParentSpriteFrames = bindAll(SpriteFrame);
  /** A highlight, shown with the pictures of index 1. */
  p_kljNode = bindOptional(Node);

  /** The node is a button, with a plate, only while there is something to collect. */
  setTaskState(state: TaskState): void {
    this.button.enabled = this.plate.enabled = state === TaskState.Collectable;
    this.showCaption(state);
  }

  /** For a `GameTaskCommonState`, the index is the state less 1. */
  setTaskSpirteFrame(index: number): void {
    if (this.stateParentSpriteFrames.length > 0) this.plate.spriteFrame = this.stateParentSpriteFrames[index] ?? null;
    this.showCaption(index);
  }

  /** Replaces all of the button's handlers. */
  setClick<T extends Component>(component: T, method: MethodName<T>, customData?: string): void {
    this.button.onClick = Handler.of(component, method, customData);
  }

  setAnim(index: number): void {
    if (this.p_kljNode) this.p_kljNode.active = index === TaskState.Collectable;
  }

  getChildSp(): Sprite | null {
    const [first, second] = this.node.children;
    return first?.getComponent(Sprite) ?? second?.getComponent(Sprite) ?? null;
  }

  private get button(): Button {
    return this.node.getOrAddComponent(Button);
  }

  private get plate(): Sprite {
    return this.node.getOrAddComponent(Sprite);
  }

  private showCaption(index: number): void {
    const caption = this.getChildSp();
    if (caption) caption.spriteFrame = this.stateSpriteFrames[index] ?? null;
    this.setAnim(index);
  }
}
