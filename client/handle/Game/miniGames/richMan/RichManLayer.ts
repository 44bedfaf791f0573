/*
 * Switches between the overview of the islands and one board, and makes the page, board and box
 * requests for them. The child layers ask through RICHMAN events, which onLoad ties to the methods
 * here, and the answers are handed down to them. queryMap opens a board, and backToOverview has to
 * clear it before another can be shown, because the map layer takes a new board only after a
 * clear.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { ACTIVITYNAME, ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { _levelAwardType } from '@game/common/data/diceBoards';
import { props } from '@game/common/props/activity240';
import { buildProto, CmdCode, type PlayGroundHomeResp } from '@game/common/proto';
import { bind, events, Node } from '@game/engine';
import { enterRecommendedRoom } from '../enterRecommendedRoom';
import type { BoxClaim, MapQuery } from './events';
import { RichManBackGounrdLayer } from './RichManBackGounrdLayer';
import { RichManGameLayer } from './RichManGameLayer';
import { RichManLevelShowLayer } from './RichManLevelShowLayer';

/** The dice board game: it shows either the overview of the islands or one board, and asks for what they need. */
export class RichManLayer extends WebsocketComponent {
  p_gameNode = bind(Node);
  p_mainNode = bind(Node);
  p_backGroundNode = bind(Node);

  private get game(): RichManGameLayer {
    return this.p_gameNode.component(RichManGameLayer);
  }

  private get overview(): RichManLevelShowLayer {
    return this.p_mainNode.component(RichManLevelShowLayer);
  }

  override onLoad(): void {
    this.listen(CmdCode.GAMEROOM_RECOMMEND, buildProto.RecommendRoomResp, enterRecommendedRoom);
    this.listen(CmdCode.PLAY_GROUND_HOME, buildProto.PlayGroundHomeResp, this.showHome);
    events.on(ConstantVals.RICHMAN_HOMEQUERY, this.queryHome, this);
    events.on(ConstantVals.RICHMAN_BACKMAIN, this.backToOverview, this);
    events.on(ConstantVals.RICHMAN_MAPINFOQUERY, this.queryMap, this);
    events.on(ConstantVals.RICHMAN_GETLEVELAWARD, this.claimBox, this);
    events.on(ConstantVals.RICHMAN_GOTONEXTLEVEL, this.goToLevel, this);
    // Comes last because the overview emits RICHMAN_HOMEQUERY in its own onLoad, and queryHome has
    // to be listening by then.
    this.showOverview();
  }

  override start(): void {
    GameUtil.sendNewRedPointReq(ACTIVITYNAME.RICHMAN);
    PlatformAPI.instance.fixUIOnStart(ViewConstantVals.RICHMAN.name, this);
  }

  override onDestroy(): void {
    GameUtil.sendQueryThinPackInfo();
    GameUtil.queryLoginScore();
  }

  closeClick(): void {
    closeViews(ViewConstantVals.RICHMAN);
  }

  private showOverview(): void {
    this.p_gameNode.active = false;
    this.p_mainNode.active = true;
    this.overview.playBookAnimation();
  }

  private backToOverview(): void {
    this.game.clearGameInfo();
    this.showOverview();
    events.emit(ConstantVals.RICHMAN_HOMEQUERY);
  }

  /**
   * Also serves to reload the board on show: the old state is cleared and the same id is asked for
   * again. Ids start at 1, so the falsy test leaves only a call without an id in the overview.
   */
  private goToLevel(mapId?: number): void {
    this.backToOverview();
    if (mapId) void this.queryMap({ level: mapId });
  }

  /** Nothing can be touched until the overview has come. Then a task that waits leads to its board. */
  private async queryHome(): Promise<void> {
    // The page itself reaches showHome through the listener from onLoad; the result here only
    // tells whether goToTask may run.
    if (await this.askLoginData(CmdCode.PLAY_GROUND_HOME, buildProto.PlayGroundHomeResp)) this.overview.goToTask();
  }

  /** With the first page of the day come its dice. */
  private showHome(home: PlayGroundHomeResp): void {
    BackpackManager.resetBackPackCountAndRefresh(props.DIE.id, home.diceCount);
    this.overview.setData(home);
    this.game.setFirstDiceNumAndRul(home.diceCount, home.playRule);
  }

  private async queryMap({ level, diceCount, rule = '' }: MapQuery): Promise<void> {
    // goToLevel sends no dice count, and the number set before then stays. The test is against
    // undefined so that a count of 0 is still passed on.
    if (diceCount !== undefined) this.game.setFirstDiceNumAndRul(diceCount, rule);
    const map = await this.askLoginData(
      CmdCode.PLAY_GROUND_MAP_INFO,
      buildProto.PlayGroundMapDetailResp,
      buildProto.PlayGroundMapDetailReq,
      { mapId: level },
    );
    // Without an answer the overview stays, as neither node has been switched yet.
    if (!map) return;
    this.p_mainNode.active = false;
    this.p_gameNode.active = true;
    this.game.initGameInfo(map);
    this.p_backGroundNode.component(RichManBackGounrdLayer).setBackGroundLayer(map.mapId);
  }

  private async claimBox(claim: BoxClaim): Promise<void> {
    const asked = request(
      CmdCode.PLAY_GROUND_GET_AWARD,
      buildProto.PlayGroundGetAwardResp,
      buildProto.PlayGroundGetAwardReq,
      claim,
    );
    const reply = await playTurn(this, asked, {
      present(awards, { totalScore }) {
        BackpackManager.refreshHallAllScore(totalScore);
        GameUtil.onShowAwardLayer(awards);
      },
    });
    // A claim of another type is followed by a new home page whether or not it was answered, so
    // the overview shows the server's state either way. An answered level award needs only the box
    // on the board refreshed.
    if (claim.awardType !== _levelAwardType) events.emit(ConstantVals.RICHMAN_HOMEQUERY);
    else if (reply) events.emit(ConstantVals.RICHMAN_REFRESHBOX);
    // Only the server knows whether the box is still shut.
    else this.goToLevel(claim.mapId);
  }
}
