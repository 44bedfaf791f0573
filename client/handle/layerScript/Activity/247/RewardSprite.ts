/*
 * Keeps a button's state and the look that goes with it. A write to `status` passes on to
 * `changeStatus`, which sets the state, the picture and the nodes together, so that the look
 * agrees with `isCanGet`.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { bind, bindAll, Button, type Component, log, type MethodName, Node, Sprite, SpriteFrame } from '@game/engine';
import { BtnState } from './XSHDDefine';

/** A button with a picture for each `BtnState`. Its lists are by state. */
export class RewardSprite extends ResourceKeepComponent {
  reward_sprite = bind(Sprite);
  spr_frame_list = bindAll(SpriteFrame);
  node_diff_list = bindAll(Node);
  /** Shown while it can be claimed. */
  spr_get = bind(Node);

  /**
   * Reads as NONE before the first write, though nothing has been drawn for it by then.
   */
  private _status: number = BtnState.NONE;

  get status(): number {
    return this._status;
  }

  get isCanGet(): boolean {
    return this._status === BtnState.CANGET;
  }

  set status(status: number) {
    // A negative status is logged and dropped, and the former state stays.
    if (status >= 0) this.changeStatus(status);
    else log.error('the number set the wrong::', status);
  }

  /** Replaces all of the button's handlers. */
  setClick<T extends Component>(target: T, method: MethodName<T>, customData?: string): void {
    GameUtil.setButtonClickEvent(this.reward_sprite.node.component(Button), target, method, customData);
  }

  private changeStatus(status: number): void {
    this._status = status;
    this.spr_get.active = this.isCanGet;
    // A state without a picture of its own keeps the present one. The nodes below have no such
    // fallback: status 2 shows the third and hides the others.
    this.reward_sprite.spriteFrame = this.spr_frame_list[status] ?? this.reward_sprite.spriteFrame;
    this.node_diff_list.forEach((node, index) => (node.active = index === status));
  }
}
