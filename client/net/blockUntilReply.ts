import { buildProto, CmdCode, type MessageType } from '@game/common/proto';
import { HandleMsgPack } from '@game/client/mesgutil/HandleMsgPack';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { awaitAnswer } from '@game/client/util/lostAnswers';
import { LONGEST_WAIT_MS } from './longestWait';
import { holdLoadLayer } from '@game/client/util/tips/waitLayers';
import { clock, type Component, events } from '@game/engine';

interface WaitOptions<Resp> {
  /** Tells the awaited reply from others of the same command. */
  isOwn?(reply: Resp): boolean;
  /** Called after a refusal, when nothing has changed, but not when the reply was lost. */
  onRefused?(): void;
}

/**
 * Keeps the wait layer up until the command is answered, and gives the reply. The layer goes in every case: after a
 * refusal, a lost connection or too long a wait the result is null, and once the owner is destroyed there is none.
 */
export function blockUntilReply<Resp>(
  owner: Component,
  cmd: number,
  type: MessageType<Resp>,
  { isOwn, onRefused }: WaitOptions<Resp> = {},
): Promise<Resp | null> {
  return new Promise(resolve => {
    const dispatcher = HandleMsgPack.getHandleMsgPack();
    const wait = { isOver: false, owner };
    const timeout = clock.setTimeout(() => end(null), LONGEST_WAIT_MS);
    awaitAnswer(cmd);

    function end(reply: Resp | null): void {
      if (wait.isOver) return;
      wait.isOver = true;
      timeout.cancel();
      dispatcher.popRegCmdForTarget(wait);
      events.targetOff(wait);
      release();
      if (owner.isValid) resolve(reply);
    }

    const release = holdLoadLayer();
    dispatcher.regCmd(wait, cmd, (_cmd, bytes) => {
      const reply = type.decode(bytes);
      if (isOwn?.(reply) ?? true) end(reply);
    });
    dispatcher.regCmd(wait, CmdCode.SERVER_ERROR, (_cmd, bytes) => {
      if (buildProto.ErrorMsg.decode(bytes).cmd !== cmd) return;
      onRefused?.();
      end(null);
    });
    events.on(ConstantVals.RECONNECT_RUN, () => end(null), wait);
    owner.whenDestroyed(() => end(null));
  });
}
