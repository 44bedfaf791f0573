import { CmdCode } from '@game/common/proto';

/** What only the hall tells, or what leads from there into a room. Whoever is in a room hears it when he is back. */
export const FOR_THE_HALL: readonly number[] = [
  CmdCode.SEND_APPLY_INFO_RESP,
  CmdCode.LABOUR_UNION_CHECK_RESULT,
  CmdCode.LABOUR_UNION_KICK_PUSH,
];
