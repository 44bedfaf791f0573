/*
 * Passes the typed code on to the shared gift code helpers, and swaps between the entry panel and
 * the record panel, whose list is asked for anew at each opening.
 */
import { tell } from '@game/client/util/shorthands';
import { bind, EditBox, Node, Prefab } from '@game/engine';
import { listUsedCodes, redeemCode } from '../../giftShop/codes/giftCodes';
import { CentrePage } from '../centre/CentrePage';

/** Redeems a gift code, and lists the last ones. */
export class Activity111 extends CentrePage {
  mainNode = bind(Node);
  codeEdit = bind(EditBox);
  recordNode = bind(Node);
  recordLay = bind(Node);
  recordItemPre = bind(Prefab);
  noRecordNode = bind(Node);

  onClickExchange(): void {
    // An empty box gets a message and sends nothing; a code of blanks still counts as text and is
    // passed on.
    if (this.codeEdit.string) redeemCode(this, this.codeEdit.string);
    else tell('礼包码不能为空!');
  }

  onClickRecord(): void {
    this.mainNode.active = false;
    this.recordNode.active = true;
    void listUsedCodes(this);
  }

  onClickBack(): void {
    this.mainNode.active = true;
    this.recordNode.active = false;
  }
}
