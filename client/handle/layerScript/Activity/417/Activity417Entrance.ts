/*
 * Runs the countdown on the offer's icon and destroys the icon at the end. The seconds come from
 * the hall's list when the icon loads, or later through `initEntranceData`; both go through
 * `count`, which restarts the one timer of the node. A purchase or a server time of zero removes
 * the icon at once, while a countdown that runs out shows its last text first.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { TimerUtile } from '@game/client/util/Components/time/TimerUtile';
import { addZeor } from '@game/client/util/math/amounts';
import { splitDuration } from '@game/client/util/math/time';
import { closeViews } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode, type GuiXiangTimeResp } from '@game/common/proto';
import { bind, Label, Node } from '@game/engine';
import { leftSecondsOf } from '../leftSecondsOf';

const TYPE = 417;
const SIDE_IN_ROOM = 80;
const FAREWELL_SECONDS = 0.5;

/** On the offer's icon: counts down, and takes the icon away when the offer is over or taken. */
export class Activity417Entrance extends WebsocketComponent {
  actTime = bind(Label);
  rp = bind(Node);

  /** Whole days are not shown. */
  set ActTime(seconds: number) {
    // 3725 seconds give 01:02:05, and 90000, a day and an hour, give 01:00:00.
    const { h, m, s } = splitDuration(seconds);
    this.actTime.string = seconds > 0 ? [h, m, s].map(addZeor).join(':') : '活动结束';
    // The icon stays for half a second more, so that the closing text can be read.
    if (seconds <= 0) this.scheduleOnce(this.leave, FAREWELL_SECONDS);
  }

  private get timer(): TimerUtile {
    return this.node.getOrAddComponent(TimerUtile);
  }

  /** In a room it takes no place until `initEntranceData`. The hall's list tells the time that is left. */
  override onLoad(): void {
    const seconds = leftSecondsOf(TYPE);
    this.timer.secondCallBack = left => (this.ActTime = left);
    this.timer.timeOverCallBack = () => {
      this.ActTime = 0;
      closeViews(ViewConstantVals.ACTIVITY_417);
    };
    this.listen(CmdCode.GUI_XIANG_BUY, null, this.leave);
    this.listen(CmdCode.GUI_XIANG_TIME, buildProto.GuiXiangTimeResp, ({ showTime }) => {
      if (showTime <= 0) this.leave();
    });
    // The callbacks are set by now, so the timer may start.
    if (seconds > 0) this.count(seconds);
    else this.node.setSize(0, 0);
  }

  initEntranceData({ showTime }: Pick<GuiXiangTimeResp, 'showTime'>): void {
    this.rp.active = showTime > 0;
    this.node.setSize(SIDE_IN_ROOM, SIDE_IN_ROOM);
    this.count(showTime);
  }

  private count(seconds: number): void {
    this.ActTime = seconds;
    // Stopped first, so that a new time replaces the running count instead of adding a second one.
    this.timer.stopTimer();
    this.timer.startTimer(seconds);
  }

  private leave(): void {
    this.node.destroy();
  }
}

declare module '@game/engine' {
  interface NamedComponents {
    Activity417Entrance: Activity417Entrance;
  }
}
