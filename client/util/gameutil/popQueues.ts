import { clock } from '@game/engine';
import { POPVIEW_MESSAGE_LIST_ENUM as Kind } from '../constants/enums';
import type { PopViewEntry } from '../records/sessionShapes';
import { sessionState } from '../sessionState';
import { gameState } from './gameState';

/** Long enough for a closing view to be gone before the next one opens. */
const UNLOCK_DELAY_MS = 200;

/** Only the scene that has queued these can use them. The others tell what the player has got, which is told once. */
const OF_ONE_SCENE: readonly number[] = [Kind.BINDPHONE, Kind.REDPACK, Kind.AWAITED];

function queueControl(list: 'popViewList' | 'popViewAdList') {
  const lock = `_${list}Lock` as const;
  return {
    push(type: PopViewEntry['type'], call: PopViewEntry['call'], endsWithScene = OF_ONE_SCENE.includes(type)): void {
      gameState.globalDataInfo[list].push({ type, call, since: clock.elapsed(), endsWithScene });
    },
    lock(): void {
      gameState.globalDataInfo[lock] = true;
    },
    unlock(): void {
      gameState.globalDataInfo[lock] = false;
    },
    unlockSoon(): void {
      // A view that closes on the way to the login scene must not unlock the next session's queue.
      const session = gameState.globalDataInfo;
      clock.setTimeout(() => (session[lock] = false), UNLOCK_DELAY_MS);
    },
    isUnlocked: () => !gameState.globalDataInfo[lock],
  };
}

export const {
  push: pushViewToList,
  lock: setPopViewListLock,
  unlock: setPopViewListUnLock,
  unlockSoon: setPopViewListDelayUnLock,
  isUnlocked: getPopViewListUnlock,
} = queueControl('popViewList');

export const {
  push: pushAdViewToList,
  lock: setPopViewAdListLock,
  unlock: setPopViewAdListUnLock,
  unlockSoon: setPopViewAdListDelayUnLock,
  isUnlocked: getPopViewAdListUnlock,
} = queueControl('popViewAdList');

/** For a scene that begins: drops what belongs to the one before. The lock stays as it is. */
export function clearViewList(): void {
  const session = gameState.globalDataInfo;
  session.popViewList = session.popViewList.filter(entry => !entry.endsWithScene);
}

const shown = sessionState(() => ({ news: new Set<Promise<unknown>>() }));

/** Whether news is up, which came by itself. The next news waits for its end, but an answer to the player doesn't. */
export const isNewsUp = (): boolean => shown.news.size > 0;

export async function noteNews(news: Promise<unknown>): Promise<void> {
  const { news: all } = shown;
  all.add(news);
  await news.finally(() => all.delete(news));
}

export function onRemovePopView(name: string): void {
  const session = gameState.globalDataInfo;
  session._sCurrLayerName = session._sCurrLayerName.filter(view => view.name !== name);
}

/** True while the club chat is minimised and still running. */
export function setClubChatState(isRunning: boolean): void {
  gameState.globalDataInfo.bClubChatIsRuning = isRunning;
}
