/*
 * Fits the shared training page to this activity: its commands, red dot, track measures, distances
 * in metres and the look of its task buttons.
 */
import { TaskStateButton } from '@game/client/util/Components/rows/TaskStateButton';
import { CmdCode } from '@game/common/proto';
import type { Node } from '@game/engine';
import { TrainingPage } from '../dragonBoats/stagePages';
import { Activity422Config, Activity422RedType, Activity422SubMsgMap, Activity422ViewEnum } from './Activity422Data';

export class Activity422LongZhouXunLian extends TrainingPage {
  protected page = Activity422SubMsgMap[Activity422ViewEnum.TRAIN];
  protected commands = { task: CmdCode.DW23_TRAIN_TASK, award: CmdCode.DW23_TRAIN_AWARD };
  protected redPoint = Activity422RedType[Activity422ViewEnum.TRAIN];
  protected track = { start: -357, length: 346, margin: 30 };
  protected override unit = '米';

  protected gainText(metres: number) {
    return `前进+${metres}米`;
  }

  protected showState(button: Node, status: number): void {
    // The button's pictures count from 0, so status 1 takes picture 0; the shared look below gets
    // the status unchanged.
    button.component(TaskStateButton).setTaskSpirteFrame(status - 1);
    Activity422Config.setBtnStatus(button, status);
  }
}
