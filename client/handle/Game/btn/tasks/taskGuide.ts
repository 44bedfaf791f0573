import { LoginManger } from '@game/client/handle/login/LoginManger';
import { GuideGlobalData } from '@game/client/handle/NewPlayerGuide/GuideGlobalData';
import { GameUtil } from '@game/client/util/GameUtil';
import { GuideKind } from '@game/common/data/guides';

const NO_STEP = -1;
const NEW_PLAYER_STEP = 1;
/** The steps of the main-list guide at which it has the player claim a task. */
const CLAIM_STEPS = [209, 213, 217, 222, 225, 227, 229, 231];
const LAST_CLAIM_STEP = 231;
/** The steps of the item-list guide, by the task that they belong to. */
const STEPS_AT_TARGET: Partial<Record<number, { done: number; next: number }>> = {
  1001: { done: 3, next: 3 },
  1002: { done: 5, next: 6 },
  1003: { done: 7, next: 8 },
  1004: { done: 10, next: 11 },
};

const step = () => GameUtil.globalDataInfo.nNewPlayerGuideTypeID;

/** Connects the newbie tasks with the two new-player guides. */
export const taskGuide = {
  isMainList: () => GameUtil.getCurGuideType() === GuideKind.mainList,
  isItemList: () => GameUtil.getCurGuideType() === GuideKind.itemList,
  isOn: () => GameUtil.globalDataInfo.bNewPlayerGuide,
  hasStep: () => step() !== NO_STEP,
  isAtClaim: () => CLAIM_STEPS.includes(step()),
  /** Up to its last claim, the main-list guide starts each task itself. */
  startsTasks: () => step() !== NO_STEP && step() < LAST_CLAIM_STEP,

  claimable(): void {
    if (this.isAtClaim()) LoginManger.onDealNewPlayerGuide(step(), true);
  },

  targetReached(taskId: number): void {
    const steps = STEPS_AT_TARGET[taskId];
    if (!steps || !this.isItemList() || !this.isOn()) return;
    GameUtil.onSendNewPlayerGuideDone(NEW_PLAYER_STEP, steps.done);
    LoginManger.onDealNewPlayerGuide(steps.next);
  },

  /**
   * Goes on with the next task for a player who has claimed one and left before the guide spoke of it. Without the
   * guide he would never reach the next task's target.
   */
  resume(): void {
    if (!this.isItemList() || !this.isOn()) return;
    const missed = Object.entries(STEPS_AT_TARGET).find(([, steps]) => steps?.done === step());
    if (missed?.[1] && GuideGlobalData.ins.hasClaimed(Number(missed[0])))
      LoginManger.onDealNewPlayerGuide(missed[1].next);
  },

  onDealGuide(): void {
    if (this.isAtClaim()) LoginManger.onDealNewPlayerGuide(step() + 1);
  },
};
