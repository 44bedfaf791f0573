import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { bind, events, Node } from '@game/engine';

/** A base with a decoration that shows while the skin's bond buff is in force. */
export class CannonBaseSkin11 extends ResourceKeepComponent {
  jiban_buff = bind(Node);
  jiban_buffid = 1;

  override onLoad(): void {
    events.on(ConstantVals.SHOW_CANNON_SKIN_BUFF, this.followBuff, this);
  }

  protected showBuff(isShown: boolean): void {
    this.jiban_buff.active = isShown;
  }

  private followBuff(buff?: { isshow: boolean; buffid: number }): void {
    if (buff?.buffid === this.jiban_buffid) this.showBuff(buff.isshow);
  }
}
