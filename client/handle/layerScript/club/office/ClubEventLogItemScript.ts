/*
 * Writes one log entry into its labels; the name goes through `maskName`, while message and time
 * appear just as the entry holds them.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import type { LabourUnionEventLogItem } from '@game/common/proto';
import { bind, Component, Label } from '@game/engine';

/** One entry of the event log. */
export class ClubEventLogItemScript extends Component {
  nameLab = bind(Label);
  eventLab = bind(Label);
  timeLab = bind(Label);

  show({ nickname, msg, time }: LabourUnionEventLogItem): void {
    this.nameLab.string = GameUtil.maskName(nickname);
    this.eventLab.string = msg;
    this.timeLab.string = time;
  }
}
