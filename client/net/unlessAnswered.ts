import { HandleMsgPack } from '@game/client/mesgutil/HandleMsgPack';
import { LONGEST_WAIT_SECONDS } from '@game/client/util/tips/LoadDataLayer';
import { buildProto, CmdCode } from '@game/common/proto';
import { clock } from '@game/engine';

/** Tells whether the server has answered or refused a command in time. Call it as the command goes out. */
export function isAnswered(cmd: number, seconds = LONGEST_WAIT_SECONDS): Promise<boolean> {
  return new Promise(resolve => {
    const dispatcher = HandleMsgPack.getHandleMsgPack();
    const watch = {};
    const settle = (hasAnswer: boolean) => {
      timeout.cancel();
      dispatcher.popRegCmdForTarget(watch);
      resolve(hasAnswer);
    };
    const timeout = clock.setTimeout(() => settle(false), seconds * 1000);
    dispatcher.regCmd(watch, cmd, () => settle(true));
    dispatcher.regCmd(watch, CmdCode.SERVER_ERROR, (_cmd, bytes) => {
      if (buildProto.ErrorMsg.decode(bytes).cmd === cmd) settle(true);
    });
  });
}

export async function unlessAnswered(cmd: number, act: () => void, seconds?: number): Promise<void> {
  if (!(await isAnswered(cmd, seconds))) act();
}
