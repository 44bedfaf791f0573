/*
 * Gives the new-year day pages what they have in common: the request for the day, the claim of a
 * task and the making of something. Task claims and makes both go out as an `awardRequest` with
 * the day's id, taken from the last reply, and run through `play`. After a turn the page is asked
 * for again, so counts on it come from the server rather than from local sums.
 */
import type { ShowAwardPanel } from '@game/client/util/Components/awards/ShowAwardPanel';
import type { Course } from '@game/client/util/Components/turn/playTurn';
import type { Request } from '@game/client/util/Components/turn/request';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import type { AwardItem } from '@game/client/util/records/sessionShapes';
import { buildProto, CmdCode, type YingDaNianAwardResp, type YingDaNianDayPage } from '@game/common/proto';
import { events } from '@game/engine';
import { type Task, TaskPage } from '../kit/TaskPage';
import { Activity339SubMsgMap, Activity339ViewConstanVals as Config } from './Activity339ConstanVals';
import { awardRequest } from './awardRequest';

/** A day of the new-year days: something to make, tasks and packs. */
export abstract class NewYearDayPage extends TaskPage<YingDaNianDayPage> {
  /**
   * The day pages share one command and reply type, so the first entry stands for them all.
   */
  protected page = Activity339SubMsgMap[0];

  protected rowsOf({ taskList }: YingDaNianDayPage) {
    return taskList;
  }

  protected claimOf({ taskId }: Task) {
    return awardRequest(this.dayId, taskId);
  }

  protected get dayId(): number {
    return this.data?.dayId ?? 0;
  }

  protected override refresh(): void {
    // Before the first reply there is no day id to ask with, and a hidden page needs no news.
    if (this.data && this.node.active)
      this.sendLoginMsg(CmdCode.YING_DA_NIAN_DAY_PAGE, buildProto.YingDaNianDayReq, { dayId: this.dayId });
  }

  protected override play<Reply>(request: Request<Reply>, course: Course<NoInfer<Reply>> = {}): Promise<Reply | null> {
    // `course` is spread last, so a caller can still put in a refresh of its own.
    return super.play(request, { refresh: () => this.refresh(), ...course });
  }

  /** The hub's blocker keeps all else from being touched until the show has ended. */
  protected async make(awardType: number, show?: () => unknown): Promise<void> {
    events.emit(Config.banClick, true);
    await this.play(awardRequest(this.dayId, awardType), {
      show,
      present: (awards, reply) => {
        // Only the real awards are credited; the food joins them just for the pop-up.
        GameUtil.creditAwards(awards);
        const items: AwardItem[] = awards.map(({ id, count }) => ({ id, cnt: count }));
        GameUtil.onShowAwardLayer([...items, ...this.foodOf(reply)]);
      },
    });
    // Reached with or without a reply, as `play` gives null for a turn that failed.
    events.emit(Config.banClick, false);
  }

  /** What was made is no prop, and only shown. It is weighed in tenths. */
  protected foodOf({ dayId, awardType, awardValue }: YingDaNianAwardResp): AwardItem[] {
    // A value of 15 is shown as 1.5.
    return foodItem(dayId, awardType, (awardValue / 10).toFixed(1));
  }

  protected toggleAwards(panel: ShowAwardPanel, packId: string): void {
    const pack = GameUtil.getGiftPackPropInfo(packId);
    if (!pack) return;
    panel.setData(pack.awards);
    panel.node.active = !panel.node.active;
  }
}

/** Nothing on a day without such a food. */
export function foodItem(dayId: number, awardType: number, cnt: string): AwardItem[] {
  // Type 1 takes the first food. Type 0 would become -1, which `at` reads as the last one, hence
  // the check for a positive type below.
  const food = Config.awardIcon[dayId]?.at(awardType - 1);
  return food && awardType > 0 ? [{ id: ConstantVals.PROPDATA_339ACT + dayId + awardType, cnt, ...food }] : [];
}
