import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { serverNow } from '@game/client/util/math/serverTime';
import { CmdCode } from '@game/common/proto';
import { appState, log } from '@game/engine';
import { winRed100SharedData as shared } from './winRed100SharedData';

/**
 * The win-red-packet play in an ordinary room. It is switched off: the answer to its request is not read. To switch it
 * on, fill the shared record from that answer, place the status button and call `startTimer`.
 */
export class winRed100GameComponent extends WebsocketComponent {
  override onLoad(): void {
    shared.reset();
  }

  override start(): void {
    this.sendGameMsg(CmdCode.USER_REDENVELOPES_INFO);
  }

  override onDestroy(): void {
    shared.reset();
  }

  startTimer(): void {
    this.scheduleEnd();
    appState.on('show', this.onBackToFront, this);
  }

  /** Timers rest while the app is hidden. */
  private onBackToFront(): void {
    log.info('back to front');
    this.unscheduleAll();
    this.scheduleEnd();
  }

  private scheduleEnd(): void {
    this.scheduleOnce(() => shared.setActivityEnd(), Math.max((shared.filled.endTime - serverNow()) / 1000, 0));
  }
}
