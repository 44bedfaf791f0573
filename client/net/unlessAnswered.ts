import { answersTo } from '@game/client/mesgutil/commandAnswered';
import { HandleMsgPack } from '@game/client/mesgutil/HandleMsgPack';
import { LONGEST_WAIT_SECONDS } from './longestWait';
import { buildProto, CmdCode } from '@game/common/proto';
import { clock } from '@game/engine';

/**
 * Calls back when the server answers or refuses a command, or when the time is up. It hears an answer before all other
 * listeners do. Call it as the command goes out. A caller that learns the outcome elsewhere settles it with the
 * returned function.
 */
export function onceSettled(
  cmd: number,
  seconds: number,
  callback: (isAnswered: boolean) => void,
): (isAnswered: boolean) => void {
  const dispatcher = HandleMsgPack.getHandleMsgPack();
  const watch = {};
  const settle = (isAnswered: boolean) => {
    timeout.cancel();
    dispatcher.popRegCmdForTarget(watch);
    callback(isAnswered);
  };
  const timeout = clock.setTimeout(() => settle(false), seconds * 1000);
  for (const answer of answersTo(cmd)) dispatcher.regCmd(watch, answer, () => settle(true), true);
  dispatcher.regCmd(watch, CmdCode.SERVER_ERROR, (_cmd, bytes) => {
    if (buildProto.ErrorMsg.decode(bytes).cmd === cmd) settle(true);
  });
  return settle;
}

/** Acts when the server has neither answered nor refused a command in time. Call it as the command goes out. */
export function unlessAnswered(cmd: number, act: () => void, seconds = LONGEST_WAIT_SECONDS): void {
  onceSettled(cmd, seconds, isAnswered => isAnswered || act());
}
