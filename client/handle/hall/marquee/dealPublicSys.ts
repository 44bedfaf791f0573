/*
 * Turns a system message into a short tip or a dialog according to its type; other types show
 * nothing.
 */
import { briefTip } from '@game/client/util/tips/briefTip';
import { SystemMessage } from '@game/common/data/news';
import type { SystemMessageResp } from '@game/common/proto';
import { GameUtil } from '@game/client/util/GameUtil';
import { tell } from '@game/client/util/shorthands';

/** Shows a system message; the confirmation of a payment only once. */
export function dealPublicSys({ source, type, message }: SystemMessageResp): void {
  // The first confirmation sets the flag whatever its type, and later ones return early while it
  // stays set.
  if (source === 'pay_ok') {
    if (GameUtil.globalDataInfo.bGetTipsSmlPayOK) return;
    GameUtil.globalDataInfo.bGetTipsSmlPayOK = true;
  }
  if (type === SystemMessage.shortTip) briefTip(message);
  if (type === SystemMessage.dialog) tell(message);
}
