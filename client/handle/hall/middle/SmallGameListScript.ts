/*
 * Carries a tap on a small game through two server replies into the game's scene. The tap stores
 * the scene and asks for the game's room, the room reply starts a login on that room's server, and
 * the login reply marks the connection and opens the stored scene. `chosenScene` is what links the
 * tap to the last step, so it has to be set before the request goes out.
 */
import { waitForAnswer } from '@game/client/net/waitForAnswer';
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { WebSocketUtil } from '@game/client/net/WebSocketUtil';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import type { LoginServerGetGameRoomResp } from '@game/common/proto';
import { log } from '@game/engine';

const SCENE_KEYS = { saiyu: 'MATCHFISHGAMESCENENAME', shuiguoji: 'SGJSCENENAME' } as const;

/** Lists the small games, and takes the player through a game's server into its scene. */
export class SmallGameListScript extends WebsocketComponent {
  private chosenScene = '';

  override onLoad(): void {
    this.listen(CmdCode.GAMEROOMINFO_LIST_OTHER, buildProto.LoginServerGetGameRoomResp, this.logIn);
    this.listen(CmdCode.LITTLE_GAME_LOGIN, null, this.enterScene);
  }

  onClickFish(): void {
    this.choose('saiyu');
  }

  onClickSGJ(): void {
    this.choose('shuiguoji');
  }

  onClickClose(): void {
    PopDataLayer.of(this).close();
  }

  private choose(game: keyof typeof SCENE_KEYS): void {
    this.chosenScene = ConstantVals[SCENE_KEYS[game]];
    const kinds = PopDataLayer.of(this, ViewConstantVals.SMLGAMELISTNODE).data?.loginServerGameKindItem;
    // Where two entries share a `processname`, the later one gives the id. Without a list or a
    // match `gameid` is undefined, and the request still goes out.
    const gameid = kinds?.findLast(({ processname }) => processname === game)?.gameid;
    // A second choice meanwhile would open the one game's scene with a seat in the other.
    waitForAnswer(CmdCode.GAMEROOM_INFO_OTHER);
    this.sendLoginMsg(CmdCode.GAMEROOM_INFO_OTHER, buildProto.LoginServerGetGameRoomReq, { gameid });
  }

  private logIn({ loginServerGameServerRoom: [room] }: LoginServerGetGameRoomResp): void {
    // Of several rooms the first is taken. An empty list ends the attempt here, with no login and
    // no change of scene.
    if (room) LoginManger.sendGameLgin(room.gameServerId, null, null, true);
  }

  private enterScene(): void {
    log.info('小游戏登录成功!');
    WebSocketUtil.setGameConnection(true);
    if (this.chosenScene) GameUtil.gotoScene(this.chosenScene);
  }
}
