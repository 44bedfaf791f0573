/** The way of a received message to the dispatcher. */
import { commandAnswered } from '@game/client/mesgutil/commandAnswered';
import type { FBMessage } from '@game/client/mesgutil/FBMessage';
import { HandleMsgPack } from '@game/client/mesgutil/HandleMsgPack';
import { MessageUtil } from '@game/client/mesgutil/MessageUtil';
import { clock, log } from '@game/engine';
import { GetLastReqData, GetRespCacheAndSetLastReq, RespToReqMap, SetRespCache } from './CachedRequest';
import {
  IMMEDIATE_COMMANDS,
  MOMENTARY_COMMANDS,
  OTHER_SEAT_CATCHES,
  PASSING_NEWS,
  UNLOGGED_COMMANDS,
} from './commandLists';
import { noteAnswer } from './questions';
import { sameBytes } from './sameBytes';

/** Null, with a warning, for what is no frame of this protocol. */
export function readFrame(message: Uint8Array, url: string): FBMessage | null {
  const frame = MessageUtil.read(message);
  if (!frame) {
    log.warn(`Dropped a message of ${message.length} bytes: too short for a frame`);
    return null;
  }
  const name = MessageUtil.nameOf(frame.code);
  if (!name) {
    log.warn(`Dropped a frame with the unknown command ${frame.code}`);
    return null;
  }
  if (!UNLOGGED_COMMANDS.has(frame.code)) log.info(url, '数据接收:', frame.code, name);
  return frame;
}

/**
 * Delivers or queues the frame, unless the reply cache has no use for it. A hidden page hears everything except what is
 * over by the time it shows, so a player who comes back has missed nothing. Whatever the page opens or plays while it
 * is hidden waits for its first frame.
 */
export function admit(frame: FBMessage, message: Uint8Array, inBackground: boolean): void {
  if (inBackground && (MOMENTARY_COMMANDS.has(frame.code) || PASSING_NEWS.has(frame.code))) return;
  frame.question = noteAnswer(commandAnswered(frame)) ?? null;
  frame.ext = frame.question?.ext ?? null;
  if (inBackground && OTHER_SEAT_CATCHES.has(frame.code)) frame.ext = { offLineMsg: true };
  if (!updateCache(frame.code, message)) return;
  if (IMMEDIATE_COMMANDS.has(frame.code)) HandleMsgPack.getHandleMsgPack().fire(frame);
  else HandleMsgPack.getHandleMsgPack().pushMsg(frame);
}

/** Queues the stored reply to this request, if there is one, so that a page fills before the server answers. */
export function replayCachedReply(request: FBMessage): void {
  const stored = GetRespCacheAndSetLastReq(request.code, request.bytes);
  const reply = stored && MessageUtil.read(stored);
  if (!reply) return;
  log.info('有缓存:', request.code, clock.now());
  Object.assign(reply, { question: request, ext: request.ext });
  HandleMsgPack.getHandleMsgPack().pushMsg(reply);
}

/** False when the message only repeats the stored reply, which the listeners have had. */
function updateCache(cmd: number, message: Uint8Array): boolean {
  const requestCmd = RespToReqMap.get(cmd);
  if (requestCmd === undefined) return true;
  const stored = GetLastReqData(requestCmd);
  const isRepeat = sameBytes(stored, message);
  log.info(isRepeat ? '缓存命中:' : '更新缓存:', requestCmd, cmd, clock.now());
  if (!isRepeat) SetRespCache(requestCmd, message);
  return !isRepeat;
}
