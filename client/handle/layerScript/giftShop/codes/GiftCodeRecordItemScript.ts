/*
 * Holds the labels of one used-code row, into which showRecords writes.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { bind, Label } from '@game/engine';

export class GiftCodeRecordItemScript extends ResourceKeepComponent {
  timeLab = bind(Label);
  codeLab = bind(Label);
  statusLab = bind(Label);
}
