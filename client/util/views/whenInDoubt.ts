import { HandleMsgPack } from '@game/client/mesgutil/HandleMsgPack';
import { WebSocketUtil } from '@game/client/net/WebSocketUtil';
import type { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { serverNow } from '@game/client/util/math/serverTime';
import { CmdCode } from '@game/common/proto';
import { appState, type Component, events } from '@game/engine';
import { GAINED } from './turns';
import { isAnyViewUp } from './viewStack';

/** How often a view looks whether the player has caught anything, since auto fire goes on under it, or what time it is. */
const LOOK_SECONDS = 3;
/** Sales, rounds and visits begin and end at such times of the day. */
const ROUND_MS = 10 * 60_000;

const CHANGES = [ConstantVals.TODAYEND, ConstantVals.RECONNECT_RUN, ConstantVals.PURCHASE_UNANSWERED] as const;
/** The player's own catches, what fell out of them, and what lay in a bag. */
const YIELDS = [
  CmdCode.GAMESERVER_FISHCATCHFISH,
  CmdCode.GAMESERVER_FISHCATCHSPEFISH,
  CmdCode.GAMESERVER_PROPDROP,
  CmdCode.LOGIN_PACK_ITEM_OPT,
];

/** Calls back after anything that may have changed what the server has told; after a turn, with the turn's owner. */
export function whenInDoubt(owner: Component, doubt: (by?: Component) => void): void {
  for (const change of CHANGES) events.on(change, () => doubt(), owner);
  events.on(GAINED, by => doubt(by), owner);
  appState.on('show', () => doubt(), owner);
  followTime(owner, doubt);
}

const roundNow = () => Math.floor(serverNow() / ROUND_MS);

function followTime(owner: Component, doubt: () => void): void {
  let hasPlayed = false;
  let round = roundNow();
  // A press on the owner waits for whatever its components hear, so none of them may listen here.
  const [dispatcher, ear] = [HandleMsgPack.getHandleMsgPack(), {}];
  for (const cmd of YIELDS) dispatcher.regCmd(ear, cmd, () => (hasPlayed = true));
  owner.whenDestroyed(() => dispatcher.popRegCmdForTarget(ear));
  owner.schedule(() => {
    if (hasPlayed || round !== roundNow()) doubt();
    hasPlayed = false;
    round = roundNow();
  }, LOOK_SECONDS);
}

/**
 * Asks the room's server now, and once more after anything that may have changed the answer. For what is no view, such
 * as a panel or an icon: under an open view it waits. The player isn't told when its event has ended meanwhile.
 */
export function keepAsking(owner: WebsocketComponent, cmd: number): void {
  const ext = { check: { concerns: () => true } };
  let isDoubtful = false;
  owner.sendGameMsg(cmd);
  whenInDoubt(owner, () => (isDoubtful = true));
  owner.schedule(() => {
    if (!isDoubtful || isAnyViewUp() || !WebSocketUtil.getWebSocketUil().hasStay) return;
    isDoubtful = false;
    WebSocketUtil.sendGameMsg(cmd, null, ext);
  }, 1);
}
