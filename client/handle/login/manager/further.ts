/**
 * What only a player who logs in needs of the login manager. It comes with a script of its own, in time for the first
 * connection.
 */
import { accountPushes } from './accountPushes';
import { configPushes } from './configPushes';
import { errorPushes } from './errorPushes';
import { firstPopupReplies } from './firstPopups';
import { guidePushes } from './guidePushes';
import { levelPushes } from './levelPushes';
import { payPushes } from './payPushes';
import { playPushes } from './playPushes';
import type { Push } from './push';
import { sharePushes } from './sharePushes';

export { passDoor } from './doors';
export { onCheckNewPlayerGift, startFirstPop, startPlayerGuideOrPopSign } from './firstPopups';
export * from './guideDispatch';
export { checkCannonMultiple } from './levelPushes';
export { deliverPack } from './payPushes';
export { helperGlodReturn, shareReturn } from './sharePushes';

export const furtherPushes: Push[] = [
  ...firstPopupReplies,
  ...errorPushes,
  ...configPushes,
  ...accountPushes,
  ...levelPushes,
  ...payPushes,
  ...sharePushes,
  ...playPushes,
  ...guidePushes,
];
