import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { Animation, bind, events, Label, Node } from '@game/engine';

/** Announces the bond between a skin and its wing, then lets the seat show it. */
export class JiBanBuffScript extends ResourceKeepComponent {
  lb_plus = bind(Label);
  jiban_node = bind(Node);
  private _buffid = 1;

  setData({ buffid, gain }: { buffid: number; gain: number }): void {
    this._buffid = buffid;
    this.lb_plus.string = String(gain);
  }

  override async start(): Promise<void> {
    await this.jiban_node.component(Animation).perform();
    events.emit(ConstantVals.SHOW_CANNON_SKIN_BUFF, { isshow: true, buffid: this._buffid });
    this.node.destroy();
  }
}
