import { HandleMsgPack } from '@game/client/mesgutil/HandleMsgPack';
import { LONGEST_WAIT_SECONDS } from '@game/client/util/tips/LoadDataLayer';
import { buildProto, CmdCode } from '@game/common/proto';
import { clock } from '@game/engine';

/** Acts when the server has neither answered nor refused a command in time. Call it as the command goes out. */
export function unlessAnswered(cmd: number, act: () => void, seconds = LONGEST_WAIT_SECONDS): void {
  const dispatcher = HandleMsgPack.getHandleMsgPack();
  const watch = {};
  const settle = () => {
    timeout.cancel();
    dispatcher.popRegCmdForTarget(watch);
  };
  const timeout = clock.setTimeout(() => {
    settle();
    act();
  }, seconds * 1000);
  dispatcher.regCmd(watch, cmd, settle);
  dispatcher.regCmd(watch, CmdCode.SERVER_ERROR, (_cmd, bytes) => {
    if (buildProto.ErrorMsg.decode(bytes).cmd === cmd) settle();
  });
}
