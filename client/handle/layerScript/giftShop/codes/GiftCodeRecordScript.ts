/*
 * Shows the player's used codes in a closable list. On start it passes itself to listUsedCodes,
 * which fetches the records and fills the three bound fields, so their names must match
 * RecordList.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { closeViews } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { bind, Node, Prefab } from '@game/engine';
import { listUsedCodes } from './giftCodes';

/** The latest codes that the player has used. */
export class GiftCodeRecordScript extends ResourceKeepComponent {
  recordLay = bind(Node);
  recordItemPre = bind(Prefab);
  noRecordNode = bind(Node);

  override start(): void {
    void listUsedCodes(this);
  }

  onClickClose(): void {
    closeViews(ViewConstantVals.GIFTCODERECORD);
  }
}
