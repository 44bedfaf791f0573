/*
 * Shows a private room's number and counts its time down between messages from the server. Room
 * info and renewal messages both restart the count from their own figure. When it runs out, the
 * owner's side gets an event that the time is over. Another event later makes this view check
 * again, and it leaves for the hall only if no new time has arrived meanwhile.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { Stopwatch } from '@game/client/util/math/Stopwatch';
import { clockText } from '@game/client/util/math/time';
import { buildProto, CmdCode } from '@game/common/proto';
import type * as Proto from '@game/common/proto';
import { bind, events, Label } from '@game/engine';
import { ownHouse } from './houses';

const RED_BELOW = 11;

/** The room's number and the time that it has left. */
export class PrivateHouseIdInfoView extends WebsocketComponent {
  roomId = bind(Label);
  time = bind(Label);

  private readonly watch = new Stopwatch();
  private remaining = 0;

  override onLoad(): void {
    this.listen(CmdCode.PRIVATE_ROOM_INFO, buildProto.PrivQueryRoomInfoResp, this.countFrom);
    this.listen(CmdCode.SEND_RENEW_INFO, buildProto.PrivSendRenewInfoResp, this.countFrom);
    events.on(ConstantVals.PRIVATE_HOUSE_CHECK_TIME_IS_OVER, this.leaveIfOver, this);
    this.sendGameMsg(CmdCode.PRIVATE_ROOM_INFO);
  }

  private countFrom({ roomNumber, remainTime }: Proto.PrivQueryRoomInfoResp): void {
    this.roomId.string = `${roomNumber}`;
    this.remaining = remainTime;
    this.showTime();
    this.watch.restart();
    // A tick may still run from an earlier message or have stopped at the end; removing it first
    // leaves one running in either case.
    this.unschedule(this.tick);
    this.schedule(this.tick, 1);
  }

  private tick(): void {
    // Takes off the measured time, not a fixed 1, so a late tick catches up: 20 with a lap of 5
    // becomes 15.
    this.remaining = Math.max(0, this.remaining - this.watch.lap());
    this.showTime();
    // The rest can be a fraction, so 0.4 already counts as over, here and in leaveIfOver.
    if (this.remaining >= 1) return;
    this.unschedule(this.tick);
    if (ownHouse()) events.emit(ConstantVals.PRIVATE_HOUSE_GMAE_TIPS_TIME);
  }

  private showTime(): void {
    this.time.string = clockText(Math.max(0, this.remaining));
    this.time.node.color = this.remaining < RED_BELOW ? '#ff0000' : '#ffffff';
  }

  private leaveIfOver(): void {
    if (this.remaining < 1) GameUtil.gameBackHall();
  }
}
