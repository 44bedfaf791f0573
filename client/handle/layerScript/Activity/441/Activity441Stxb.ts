/*
 * Fits the shared dumpling page to the treasure hunt of activity 441. The base gets the commands
 * for drawing, tasks and awards, the picture and the track, and asks this class for its texts and
 * button faces. The one addition of its own is a tip that follows the state of the pack.
 */
import { showOnly } from '@game/client/util/Components/showOnly';
import { SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { CmdCode, type XiangZongPage } from '@game/common/proto';
import { bind, Node } from '@game/engine';
import { DumplingPage } from '../dragonBoats/stagePages';
import type { CountedTask } from '../kit/MilestonePage';
import { Activity441RedType, Activity441SubMsgMap, Activity441ViewEnum } from './Activity441Data';
import { faceOf } from './taskFaces';

/** A treasure hunt: every dumpling hides something. */
export class Activity441Stxb extends DumplingPage {
  /** Shown until the pack is bought. */
  getAwardTips = bind(Node);

  protected page = Activity441SubMsgMap[Activity441ViewEnum.STXB];
  protected commands = {
    draw: CmdCode.DWZB_ZONG_LOTTERY,
    task: CmdCode.DWZB_ZONG_TASK,
    award: CmdCode.DWZB_ZONG_AWARD,
  };
  protected redPoint = Activity441RedType[Activity441ViewEnum.STXB];
  protected picture = SPECIALSHOPICONPATH.activity441;
  protected track = { start: 5, length: 300 };
  protected override afterTurn = [CmdCode.DWZB_ZONG_PAGE, CmdCode.DWZB_MAIN_PAGE];

  /**
   * With 2 draws left and 5 made it reads "剩余次数:2,已寻次数:5".
   */
  protected countsText(leftTimes: number, lotTimes: number) {
    return `剩余次数:${leftTimes},已寻次数:${lotTimes}`;
  }

  /**
   * For these tasks "other" is the number of hunts that a task gives: 3 reads "获得 3 次寻宝".
   */
  protected infoOf({ other }: CountedTask) {
    return `获得 ${other} 次寻宝`;
  }

  protected showState(button: Node, status: number): void {
    showOnly(button, faceOf(status));
  }

  protected override initView(data: XiangZongPage): void {
    super.initView(data);
    // Set on every page, so the tip goes as soon as a page reports a non-zero lbState.
    this.getAwardTips.active = !data.lbState;
  }
}
