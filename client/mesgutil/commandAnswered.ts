import { buildProto, CmdCode } from '@game/common/proto';
import type { FBMessage } from './FBMessage';

/** Answers with a command of their own, each with the question that it may settle. */
const OTHER_ANSWERS = new Map([
  [CmdCode.GAMEROOMINFO_LIST_OTHER, CmdCode.GAMEROOM_INFO_OTHER],
  [CmdCode.REFINE_TREASURE_ONGOING_TASK, CmdCode.REFINE_TREASURE_GET_TASK_DETAIL],
]);

/** The commands of the answers that a question may get, refusals left out. */
export const answersTo = (question: number): number[] => [
  question,
  ...[...OTHER_ANSWERS.keys()].filter(answer => OTHER_ANSWERS.get(answer) === question),
];

/** A refusal answers the command that it names. A damaged one is reported when its listeners read it. */
export function commandAnswered({ code, bytes }: FBMessage): number {
  if (code !== CmdCode.SERVER_ERROR) return OTHER_ANSWERS.get(code) ?? code;
  try {
    return buildProto.ErrorMsg.decode(bytes).cmd;
  } catch {
    return code;
  }
}
