import type { HallActIconListScript } from '@game/client/handle/hall/icons/HallActIconListScript';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { bindOptional, Button, events, Node, Sprite } from '@game/engine';

/** An activity's icon in a room: it asks for the activity by type, mirrors its red point and goes when its time is up. */
export class ActivityIconItemScript extends ResourceKeepComponent {
  iconBtn = bindOptional(Button);
  iconSp = bindOptional(Sprite);
  redPointNode = bindOptional(Node);
  type = 0;

  override onLoad(): void {
    events.on(ConstantVals.CHANGEACTRP, ({ type, rp }) => Number(type) === this.type && this.setRedPoint(rp), this);
    events.on(ConstantVals.ACTIVITYICON_TIMEDOWN, type => type === this.type && this.node.destroy(), this);
  }

  /** Adopts the button and the red point of an icon that the hall uses too. */
  setGameSpecialNode(node: Node): void {
    const icon = node.getComponent<HallActIconListScript>('HallActIconListScript');
    if (!icon) return;
    this.redPointNode = icon.redPointNode;
    GameUtil.setButtonClickEvent<ActivityIconItemScript>(icon.iconBtn, this, 'onClickIcon');
  }

  setRedPoint(isShown: boolean): void {
    if (this.redPointNode) this.redPointNode.active = isShown;
  }

  onClickIcon(): void {
    events.emit(ConstantVals.OPENACTIVITYBYTYPE, this.type);
  }
}
