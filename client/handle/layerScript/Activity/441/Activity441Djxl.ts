/*
 * Fits the shared training page to activity 441. It hands the base class its page entry, its task
 * and award commands, its red point and its track, and supplies the wording and button faces. It
 * keeps no state that changes.
 */
import { showOnly } from '@game/client/util/Components/showOnly';
import { CmdCode } from '@game/common/proto';
import type { Node } from '@game/engine';
import { TrainingPage } from '../dragonBoats/stagePages';
import { Activity441RedType, Activity441SubMsgMap, Activity441ViewEnum } from './Activity441Data';
import { faceOf } from './taskFaces';

/** The training of the fishing skill. */
export class Activity441Djxl extends TrainingPage {
  protected page = Activity441SubMsgMap[Activity441ViewEnum.DJXL];
  protected commands = { task: CmdCode.DWZB_TRAIN_TASK, award: CmdCode.DWZB_TRAIN_AWARD };
  protected redPoint = Activity441RedType[Activity441ViewEnum.DJXL];
  protected track = { start: -357, length: 315, margin: 30 };
  protected override afterTurn = [CmdCode.DWZB_TRAIN_PAGE, CmdCode.DWZB_MAIN_PAGE];

  /**
   * A skill of 5 reads "钓技+5".
   */
  protected gainText(skill: number) {
    return `钓技+${skill}`;
  }

  /**
   * The faces come from faceOf, so a status that is neither KLJ nor WWC shows "already".
   */
  protected showState(button: Node, status: number): void {
    showOnly(button, faceOf(status));
  }
}
