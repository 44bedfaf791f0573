import { buildProto, CmdCode } from '@game/common/proto';
import type { FBMessage } from './FBMessage';

/** A refusal answers the command that it names. One that is damaged is reported when its hearers read it. */
export function commandAnswered({ code, bytes }: FBMessage): number {
  if (code !== CmdCode.SERVER_ERROR) return code;
  try {
    return buildProto.ErrorMsg.decode(bytes).cmd;
  } catch {
    return code;
  }
}
