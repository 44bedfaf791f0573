/**
 * The answer to a draw may be lost, or come when no view listens any more. The play is paid then, and its prize lies in
 * the backpack, but the player doesn't know. So he is told as soon as the server shows the backpack again.
 */
import { isAskedAgain, LOGIN_COMMANDS, PAYS_UNASKED, ROOM_LOGIN_COMMANDS } from '@game/client/net/commandLists';
import { ConnectionManger } from '@game/client/net/ConnectionManger';
import { firstEvent } from '@game/client/net/firstEvent';
import { WebSocketUtil } from '@game/client/net/WebSocketUtil';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { userItemInfoMap } from '@game/client/util/backpack/holdings';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { hasLoggedOut } from '@game/client/util/gameutil/account';
import { ANSWERS_LOST } from '@game/client/util/lostAnswers';
import type { PopViewEntry } from '@game/client/util/records/sessionShapes';
import { sessionState } from '@game/client/util/sessionState';
import { holdLoadLayer } from '@game/client/util/tips/waitLayers';
import { score } from '@game/common/data/props';
import { events } from '@game/engine';

const SEAT_WAIT_MS = 10_000;

/** The bank counts, too. Otherwise a player who fetches beans from there would be told that he has won them. */
const beansOwned = () => GameUtil.userInfo.serverScore + GameUtil.userInfo.lUserInsure;

const mayPay = (cmd: number) =>
  PAYS_UNASKED.has(cmd) || !(isAskedAgain(cmd) || LOGIN_COMMANDS.has(cmd) || ROOM_LOGIN_COMMANDS.has(cmd));

/** What a player has yet to be told. */
interface Untold {
  userId: number;
  beans: number | null;
  props: [id: number, count: number][];
  news: PopViewEntry[];
}

const loss = sessionState(() => ({
  /**
   * The beans that the player knew of when an answer was lost, until the backpack comes. NaN if nobody can tell how
   * many he has won since.
   */
  beans: null as number | null,
  /** The player doesn't know whether he has paid. */
  isUnknown: false,
  endWait: () => {},
  /** What was still untold when the session before this one ended against the player's will. */
  left: null as Untold | null,
}));

/**
 * Keeps the player from pressing again, and paying twice, before he is told what the first press has brought. While the
 * line is down, the view that says so keeps him from it.
 */
function keepWaiting(isBack = false): void {
  if (!loss.isUnknown || (!isBack && ConnectionManger.instance.getReConnectPopIsExist())) return;
  loss.endWait();
  loss.endWait = holdLoadLayer();
}

events.on(ConstantVals.RECONNECT_RUN, () => keepWaiting());
events.on(ConstantVals.LOGINSCUESS, () => {
  const { left } = loss;
  loss.left = null;
  if (left?.userId === GameUtil.userInfo.dwUserID) {
    loss.beans = left.beans;
    for (const prop of left.props) BackpackManager.setUserItemInfo(...prop);
    GameUtil.globalDataInfo.popViewList.push(...left.news);
  }
  keepWaiting(true);
});

/**
 * Keeps what is untold for the next login. Call it before the session is forgotten, and the function that it gives
 * afterwards. A player who logged out himself, or was logged out by the server, is told no more.
 */
export function keepUntold(): () => void {
  const { userInfo, globalDataInfo } = GameUtil;
  const props = [...userItemInfoMap].map(([id, { nCnt }]): [number, number] => [id, nCnt]);
  const left = { userId: userInfo.dwUserID, beans: loss.beans, props, news: globalDataInfo.popViewList };
  return () => void (loss.left = hasLoggedOut() || globalDataInfo.bLoginOther ? null : left);
}

events.on(ANSWERS_LOST, (commands, isUnknown) => {
  if (!commands.some(mayPay)) return;
  loss.beans ??= beansOwned();
  if (isUnknown) {
    loss.isUnknown = true;
    keepWaiting();
  }
  // After a new login the server tells both by itself. They are asked for in this order, since what the backpack brings
  // is told with the score that is known by then.
  if (!WebSocketUtil.getWebSocketUil().isLoggedIn) return;
  GameUtil.queryUserScore();
  GameUtil.sendQueryThinPackInfo();
});

/** The player knows of these beans. Without a number nobody knows how many they were, and he is told of props alone. */
export function leaveOutBeans(count = NaN): void {
  if (loss.beans !== null) loss.beans += count;
}

/** Tells of gains unseen. Call it with what the server says that the player owns, before the client takes that over. */
export async function tellUntoldGains(owned: readonly [id: number, count: number][]): Promise<void> {
  const { beans: known } = loss;
  loss.beans = null;
  loss.isUnknown = false;
  loss.endWait();
  // The backpack's view empties the map before it asks the server.
  if (known === null || userItemInfoMap.size === 0) return;
  const props = owned.map(([id, count]) => ({ id, count: count - (userItemInfoMap.get(id)?.nCnt ?? 0) }));
  // In a room that has to be entered again, the score comes with the seat.
  const hasScore =
    !GameUtil.getIsRoomScene() ||
    WebSocketUtil.getWebSocketUil().hasStay ||
    (await firstEvent({ [ConstantVals.NOTIFY_CREATECANNONSUCESS]: true }, SEAT_WAIT_MS, false));
  const beans = hasScore ? beansOwned() - known : 0;
  GameUtil.tellAwards([score(beans), ...props]);
}
