/*
 * Runs the arena's entry view, whose contents come from two board requests sent on loading. One
 * answer fills the player's own figures, the state of the start buttons and the prize texts that
 * are kept for the award view. The other fills the week's champion and the day's best. Starting
 * leads either to the unlock check or to a sign-up, and the answer to the sign-up enters the
 * arena.
 */
import { waitForAnswer } from '@game/client/net/waitForAnswer';
import { GameUtil } from '@game/client/util/GameUtil';
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { closeViews, isOn, open } from '@game/client/util/shorthands';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { StartCode } from '@game/common/data/arena';
import { buildProto, CmdCode } from '@game/common/proto';
import type * as Proto from '@game/common/proto';
import { bind, bindAll, Button, Label, Node, Sprite } from '@game/engine';
import { ArenaFirstViewRankItem } from './ArenaFirstViewRankItem';
import { enterArena, isArenaUnlocked, rankText } from './arenaShared';

const GUIDE = 10701;

/** The arena's entry: the week's champion, today's best, the own figures and the way in. */
export class ArenaLayerScript extends WebsocketComponent {
  p_firstName = bind(Label);
  p_firstScore = bind(Label);
  p_firstVip = bind(Sprite);
  p_firstImg = bind(Sprite);
  p_toDayMaxScore = bind(Label);
  p_lastScore = bind(Label);
  p_myRank = bind(Label);
  p_toDayLastPlayer = bind(Label);
  p_playerNeedProp = bind(Label);
  p_startGame = bind(Button);
  p_continueGame = bind(Button);
  p_rankList = bindAll(Node);

  /**
   * Both prize texts stay unparsed here. The award view parses them when it opens.
   */
  private _weekAward = '';
  private _dayAward = '';

  override onLoad(): void {
    // The handlers are registered before the requests below go out, so no answer can arrive
    // unheard.
    this.listen(CmdCode.LOGIN_ARENA_QUERY_BOARD, buildProto.LoginServerArenaQueryBoardResp, this.setData);
    this.listen(
      CmdCode.LOGIN_ARENA_QUERY_UPPER_BOARD,
      buildProto.LoginServerArenaQueryBoardUpperResp,
      this.setRankData,
    );
    this.listen(CmdCode.LOGIN_ARENA_SIGN, buildProto.LoginServerArenaSignUpResp, this.reciveArenaSign);
    this.sendLoginMsg(CmdCode.LOGIN_ARENA_QUERY_BOARD);
    this.sendLoginMsg(CmdCode.LOGIN_ARENA_QUERY_UPPER_BOARD);
    // A locked arena is checked right on opening, and again when the player presses start.
    if (!isArenaUnlocked()) this.sendLoginMsg(CmdCode.LOGIN_ARENA_UNLOCK_CHECK);
    this.node.get('Button_2').active = isOn('feature_playerRankList');
  }

  override start(): void {
    LoginManger.onDealModuleGuide(GUIDE);
  }

  startGame(): void {
    // Once unlocked, starting and continuing are the same sign-up, so the client does not tell the
    // server which of the two it means.
    if (isArenaUnlocked()) this.continueGame();
    else this.sendLoginMsg(CmdCode.LOGIN_ARENA_UNLOCK_CHECK);
  }

  continueGame(): void {
    // The wait is set up before the request, so that it is in place whenever the answer comes.
    waitForAnswer(CmdCode.LOGIN_ARENA_SIGN);
    this.sendLoginMsg(CmdCode.LOGIN_ARENA_SIGN);
  }

  rankClick(): void {
    open(Views.ARENARANKVIEWMAIN);
  }

  awardClick(): void {
    open(Views.ARENAAWARDVIE, { week: this._weekAward, day: this._dayAward });
  }

  ruleClick(): void {
    open(Views.ARENARULEVIE);
  }

  close(): void {
    closeViews(Views.ARENAVIEWMAIN);
  }

  private reciveArenaSign(resp: Proto.LoginServerArenaSignUpResp): void {
    enterArena(resp);
  }

  private setData(board: Proto.LoginServerArenaQueryBoardResp): void {
    this.p_toDayMaxScore.string = `${board.dayrank?.highestScore ?? 0}`;
    this.p_lastScore.string = `${board.lastscore}`;
    // A player without an entry on the day's board has rank -1 for rankText, and a best score of 0
    // above.
    this.p_myRank.string = rankText(board.dayrank?.rank ?? -1);
    this.refreshOpenGameBtnStatus(board.button);
    this.p_toDayLastPlayer.string = `${board.remaincount}`;
    this.p_playerNeedProp.string = board.consume;
    this._weekAward = board.weekprize;
    this._dayAward = board.dayprize;
  }

  /**
   * Exactly one of the two buttons is visible. RESUME shows the continue button, START shows the
   * start button ready to press, and any other code shows the start button disabled with its
   * caption greyed.
   */
  private refreshOpenGameBtnStatus(code: number): void {
    this.p_continueGame.node.active = code === StartCode.RESUME;
    this.p_startGame.node.active = code !== StartCode.RESUME;
    this.p_startGame.interactable = code === StartCode.START;
    this.p_startGame.node.get('wz_bmcs', Sprite).grey = code !== StartCode.START;
  }

  private setRankData({ flag, weektop, dayrank }: Proto.LoginServerArenaQueryBoardUpperResp): void {
    // Without the flag the answer is dropped whole, and the champion and the list keep what they
    // show.
    if (!flag) return;
    if (weektop) {
      GameUtil.showVip(this, this.p_firstVip, GameUtil.checkVipLevel(weektop.vip));
      this.p_firstName.string = GameUtil.maskName(weektop.name);
      this.p_firstScore.string = `${weektop.score}`;
    }
    // The view has a fixed set of rows, so entries beyond them are cut off, which also keeps the
    // index below in range. With fewer entries, the remaining rows are not drawn.
    dayrank?.items.slice(0, this.p_rankList.length).forEach(({ name, highestScore, rank, vip }, index) => {
      const row = this.p_rankList[index];
      // Object.assign returns the component itself, so the fields are set before draw reads them.
      Object.assign(row.component(ArenaFirstViewRankItem), {
        nickName: name,
        score: highestScore,
        level: rank,
        vip,
      }).draw();
      row.get('wz_jf_Copy').active = true;
    });
  }
}
