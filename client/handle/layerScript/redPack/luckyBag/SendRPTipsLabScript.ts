/*
 * Passes a tap on a wish on as a global event with its text and index. Whoever creates the row
 * sets both, and the event's payload type is declared here.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { bind, events, Label } from '@game/engine';

/** A wish that can go with a lucky bag. */
export class SendRPTipsLabScript extends ResourceKeepComponent {
  lab = bind(Label);
  index = 0;

  onClickLab(): void {
    events.emit(ConstantVals.CLICKSENDRPTIPS, { str: this.lab.string, index: this.index });
  }
}

declare module '@game/engine' {
  interface GlobalEvents {
    CLICKSENDRPTIPS: [{ str: string; index: number }];
  }
}
