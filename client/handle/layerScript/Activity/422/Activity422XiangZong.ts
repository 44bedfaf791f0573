/*
 * Fills in what DumplingPage leaves open for one page of activity 422: its page message, its three
 * commands, red point, picture and texts. The base class's initView runs first, and the override
 * then adds one thing to it, a tips node that follows the states of the awards.
 */
import { TaskStateButton } from '@game/client/util/Components/rows/TaskStateButton';
import { SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { CmdCode, type XiangZongPage } from '@game/common/proto';
import { bind, Node } from '@game/engine';
import { DumplingPage } from '../dragonBoats/stagePages';
import type { CountedTask } from '../kit/MilestonePage';
import { Activity422Config, Activity422RedType, Activity422SubMsgMap, Activity422ViewEnum } from './Activity422Data';

const REACHED_BUT_LOCKED = 4;

export class Activity422XiangZong extends DumplingPage {
  /** Shown while the pack would unlock an award. */
  p_tipsNode = bind(Node);

  protected page = Activity422SubMsgMap[Activity422ViewEnum.ZONG];
  protected commands = {
    draw: CmdCode.DW23_ZONG_LOTTERY,
    task: CmdCode.DW23_ZONG_TASK,
    award: CmdCode.DW23_ZONG_AWARD,
  };
  protected redPoint = Activity422RedType[Activity422ViewEnum.ZONG];
  protected picture = SPECIALSHOPICONPATH.zongzi;
  protected track = { start: 20, length: 316 };

  protected countsText(leftTimes: number, lotTimes: number) {
    return `剩余次数:${leftTimes},已吃次数:${lotTimes}`;
  }

  protected infoOf({ other }: CountedTask) {
    return `吃粽子次数+${other}`;
  }

  /**
   * The frames count from 0 while the status counts from 1, so status 1 picks frame 0. The
   * button's own look is set from the unshifted status.
   */
  protected showState(button: Node, status: number): void {
    button.component(TaskStateButton).setTaskSpirteFrame(status - 1);
    Activity422Config.setBtnStatus(button, status);
  }

  protected override initView(data: XiangZongPage): void {
    super.initView(data);
    // One award in state 4 is enough to show the node; an empty list hides it.
    this.p_tipsNode.active = data.awardInfo.some(({ state }) => state === REACHED_BUT_LOCKED);
  }
}
