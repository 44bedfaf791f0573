import { SLOWEST_ANSWER_SECONDS } from '@game/common/slowestAnswer';
import { WebSocketUtil } from '@game/client/net/WebSocketUtil';
import { PlayScene } from '@game/client/util/PlayScene';
import { buildProto, CmdCode } from '@game/common/proto';

/** The scene of a small game. It asks for a seat until it has one, or is refused. */
export class SmallGameScene extends PlayScene {
  override start(): void {
    super.start();
    this.schedule(this.askAgain, SLOWEST_ANSWER_SECONDS);
    this.listen(CmdCode.SERVER_ERROR, buildProto.ErrorMsg, ({ cmd }) => {
      if (cmd === CmdCode.LITTLE_GAME_SITDOWN) this.unschedule(this.askAgain);
    });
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
