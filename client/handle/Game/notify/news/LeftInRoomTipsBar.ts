/*
 * Turns pushed title messages into entries of the sliding panel's queue, and fills the panel with
 * the name and title picture of an entry. Messages that yield no title above 0 are dropped before
 * they reach the queue.
 */
import { ChengJiuConstanVals } from '@game/client/handle/layerScript/achievement/ChengJiuConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { withoutMarks } from '@game/client/util/PropmultManager';
import { buildProto, type ChengJiuPushTitleResp, CmdCode } from '@game/common/proto';
import { bind, Sprite } from '@game/engine';
import { SlidingPanel } from './SlidingPanel';

interface TitledPlayer {
  nickname: string;
  titleId: number;
}

/** Introduces a player who bears an achievement's title. */
export class LeftInRoomTipsBar extends SlidingPanel<TitledPlayer> {
  p_titleIcon = bind(Sprite);

  protected readonly places = { hiddenX: -436, shownX: -66 };

  override onLoad(): void {
    super.onLoad();
    this.listen(CmdCode.CHENG_JIU_PUSH_TITLE, buildProto.ChengJiuPushTitleResp, push => {
      const titleId = titleToShow(push);
      if (titleId > 0) this.queue.push({ nickname: push.nickname, titleId });
    });
  }

  protected fill({ nickname, titleId }: TitledPlayer): void {
    this.p_nameLb.string = withoutMarks(nickname);
    void this.loadSpriteFrame(ChengJiuConstanVals.getTitleSpPath(titleId), this.p_titleIcon);
  }
}

/**
 * The player's own chair shows `titleId` if there is one. For somebody else `hisTitleId` goes
 * first: 7 with a `titleId` of 3 gives 7, while 0 falls back to 3. A nickname equal to the
 * player's own also leads to `titleId`.
 */
function titleToShow({ chairId, nickname, titleId, hisTitleId }: ChengJiuPushTitleResp): number {
  if (GameUtil.isMyChair(chairId) && titleId > 0) return titleId;
  return hisTitleId > 0 && nickname !== GameUtil.userInfo.szNickName ? hisTitleId : titleId;
}
