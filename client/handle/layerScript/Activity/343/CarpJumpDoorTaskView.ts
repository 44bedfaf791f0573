/*
 * Lists the event's tasks and, from the same answer, shows and sells the packs beside them. The
 * base class gets its rows from `rowsOf` and their claims from `claimOf`. The packs go by place:
 * one index joins a slot, its entry in `libaoList` and its picture.
 */
import { SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { buildProto, CmdCode, type YueLongMenTaskPageResp } from '@game/common/proto';
import { bind, type ClickEvent } from '@game/engine';
import { PackSlot } from '../kit/rows/PackSlot';
import { type Task, TaskPage } from '../kit/TaskPage';
import { CarpAwardType, claimOf } from './CarpJumpDoorData';

/**
 * Keeps the order of `gifts`, since `buyGift` uses the slot's index here too.
 */
const PICTURES = [SPECIALSHOPICONPATH.chujiJLGift, SPECIALSHOPICONPATH.gaojiJLGift];

/** The carp gate's tasks, beside two packs that are sold every day. */
export class CarpJumpDoorTaskView extends TaskPage<YueLongMenTaskPageResp> {
  primaryGift = bind(PackSlot);
  advancedGift = bind(PackSlot);

  protected page = { cmdCode: CmdCode.YUE_LONG_MEN_TASK_PAGE, resp: buildProto.YueLongMenTaskPageResp };
  /** The main view lies beneath. */
  protected override afterTurn = [this.page.cmdCode, CmdCode.YUE_LONG_MEN_PAGE];

  private get gifts() {
    return [this.primaryGift, this.advancedGift];
  }

  buyGift({ target }: ClickEvent): void {
    const slot = this.gifts.findIndex(({ node }) => target.isInside(node));
    const pack = this.data?.libaoList.at(slot);
    if (pack) GameUtil.buyTicketPackage(pack.liBaoId, PICTURES[slot]);
  }

  protected rowsOf({ taskList }: YueLongMenTaskPageResp) {
    return taskList;
  }

  protected claimOf({ taskId }: Task) {
    return claimOf(CarpAwardType.TASK, taskId);
  }

  protected override initView(data: YueLongMenTaskPageResp): void {
    super.initView(data);
    // The cut keeps `gifts[slot]` defined when the server lists more packs than there are slots.
    data.libaoList.slice(0, this.gifts.length).forEach(({ liBaoId, maxCount, doneCount }, slot) => {
      const pack = GameUtil.getGiftPackPropInfo(liBaoId);
      // With 2 of 5 bought this ends in (2/5), and the last argument of `show` turns true at 5/5.
      const limit = `每日限购${maxCount}次(${doneCount}/${maxCount})`;
      if (pack) this.gifts[slot].show(pack, limit, doneCount >= maxCount);
    });
  }
}
