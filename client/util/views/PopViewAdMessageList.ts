import { WebSocketUtil } from '@game/client/net/WebSocketUtil';
import { GuideGlobalData } from '@game/client/handle/NewPlayerGuide/GuideGlobalData';
import { GameUtil } from '../GameUtil';
import type { PopViewEntry } from '../records/sessionShapes';
import { PopViewQueue } from './PopViewQueue';
import { topView } from './viewStack';

/** Runs the queue of adverts and offers that follow the login. */
export class PopViewAdMessageList extends PopViewQueue {
  protected readonly interval = 0.01;
  protected readonly unlockFlag = 'unLockPopViewAdList';

  protected get entries(): PopViewEntry[] {
    return GameUtil.globalDataInfo.popViewAdList;
  }

  protected get isUnlocked(): boolean {
    return GameUtil.getPopViewAdListUnlock();
  }

  /**
   * An offer doesn't slip in beneath a prize, news or a guide. Nor does it cover what the player has come for, as by
   * the advert before it. If he is on his way to a room, the offer would go with the hall.
   */
  protected override isDue(): boolean {
    const { bSendGameLgin, bShowModuleGuideLayer, popViewList: news } = GameUtil.globalDataInfo;
    const isLeaving = bSendGameLgin || WebSocketUtil.getWebSocketUil().isConnectGame;
    const isGuided = bShowModuleGuideLayer || GuideGlobalData.ins._propGuideList.length > 0;
    return !topView() && !isLeaving && !isGuided && news.length === 0;
  }

  protected unlock(): void {
    GameUtil.setPopViewAdListUnLock();
  }

  /** The lock comes first, so a call that opens nothing can unlock at once. */
  protected runStep(call: () => void): void {
    GameUtil.setPopViewAdListLock();
    call();
  }
}
