import { SLOWEST_ANSWER_SECONDS } from '@game/client/net/slowestAnswer';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { WebSocketUtil } from '@game/client/net/WebSocketUtil';
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { GameUtil } from '@game/client/util/GameUtil';
import { CmdCode } from '@game/common/proto';
import { appState, stage } from '@game/engine';

/** The scene of a small game. It runs at the room's pace, and asks for a seat until it has one. */
export class SmallGameScene extends WebsocketComponent {
  override start(): void {
    stage.frameRate = PlatformAPI.instance.getGameFPS();
    // As after a room, the way back is no arrival: the hall's welcome isn't shown again.
    GameUtil.globalDataInfo.hallBackLogin = false;
    appState.on('keydown', GameUtil.onKeyDown, this);
    this.schedule(this.askAgain, SLOWEST_ANSWER_SECONDS);
    this.sendGameMsg(CmdCode.LITTLE_GAME_SITDOWN);
  }

  /** To be called when the game's own state has come. */
  protected markSeated(): void {
    this.unschedule(this.askAgain);
  }

  /** The reply may be lost, and nobody has reported a connection that broke while the scene loaded. */
  private askAgain(): void {
    const socket = WebSocketUtil.getWebSocketUil();
    if (socket.isLoggedIn) this.sendGameMsg(CmdCode.LITTLE_GAME_SITDOWN);
    else socket.reportLoss();
  }
}
