/*
 * Runs the god of wealth's play from the bar through the games to the collected pot. The server's
 * page decides what is shown, and refreshInfo turns it into hearts, pot and buttons. A start locks
 * further starts, fetches a game and hands its map to the board by an event; the board's end
 * event, or a missing reply, asks for a new page and lifts the lock. Once the page reports the pot
 * as ready, the collect buttons take the place of the start button, and a collected pot closes the
 * view.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { playLabelRollingComplement } from '@game/client/util/Components/animation/labelCounts';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { closeViews, open } from '@game/client/util/shorthands';
import { briefTip } from '@game/client/util/tips/briefTip';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { PotClaim } from '@game/common/data/godOfWealth';
import { buildProto, CmdCode, type XiaoXiaoLeMainPageResp } from '@game/common/proto';
import { Animation, bind, Button, events, Label, Node, ProgressBar } from '@game/engine';
import { WingMainSubContentIndex } from '../../wing/WingConstanVals';
import { CannonPlayerCaiShenData as Data } from './CannonPlayerCaiShenData';
import { FULL_SCHEDULE } from './CannonPlayerCaiShenEntrance';

const { PLAIN, DOUBLED } = PotClaim;
const POT_READY = 1;
const LEAVE_FOR_SHOP_SECONDS = 0.2;

/** The god of wealth's play: a match-3 game for each heart, and then the pot that they have filled. */
export class CannonPlayerCaiShenMain extends WebsocketComponent {
  p_progressBar = bind(ProgressBar);
  p_progressLb = bind(Label);
  p_scoreLb = bind(Label);
  p_getDoublePriceLb = bind(Label);
  /** Has a child for each heart. */
  p_heartLyNode = bind(Node);
  p_progressNode = bind(Node);
  p_heartNode = bind(Node);
  /** The collect buttons, and the start button. */
  p_getNode = bind(Node);
  p_openNode = bind(Node);
  openBtnAnim = bind(Animation);

  private _data?: XiaoXiaoLeMainPageResp;
  /**
   * The pot as last shown, before the multiplier; undefined until the first page.
   */
  private _lastScore?: number;
  private hasPlayed = false;

  override onLoad(): void {
    events.on(Data.CAISHEN_NOTIFYXXLEND, this.notifyXxlEnd, this);
    this.listen(CmdCode.CAI_SHEN_XXL_MAIN_PAGE, buildProto.XiaoXiaoLeMainPageResp, this.refreshInfo);
    this.askPage();
  }

  override onDestroy(): void {
    // Asks for the bar's state on leaving, so that the entrance in the room, which listens for
    // this answer, shows what the play has changed.
    this.sendGameMsg(CmdCode.CAI_SHEN_XXL_SCORE);
  }

  refreshInfo(page: XiaoXiaoLeMainPageResp): void {
    const { schedule, score, count } = page;
    const isReady = page.state === POT_READY;
    this.p_progressBar.progress = schedule / FULL_SCHEDULE;
    this.p_progressLb.string = `${schedule}/${FULL_SCHEDULE}`;
    this.p_getDoublePriceLb.string = String(page.ticketNeed);
    this.showPot(score);
    this.operationHeart(count);
    // The hearts stay in view while the pot waits to be collected, even if the bar is no longer
    // full.
    this.setVisibleHeartNode(schedule >= FULL_SCHEDULE || isReady);
    this.p_getNode.active = isReady;
    this.p_openNode.active = !isReady;
    this.setOpenBtnsLight(count > 0);
    this._data = page;
  }

  operationHeart(count: number): void {
    // With a count of 2 the children 0 and 1 are shown and the rest hidden; a count beyond the
    // number of children just shows them all.
    this.p_heartLyNode.children.forEach((heart, index) => (heart.active = index < count));
  }

  /** Before the first game the button works unlit too, so that it can say what is missing. */
  setOpenBtnsLight(isLit = false): void {
    this.openBtnAnim.node.active = isLit;
    this.p_openNode.component(Button).interactable = isLit || !this.hasPlayed;
  }

  setVisibleHeartNode(isShown: boolean): void {
    this.p_heartNode.active = isShown;
    this.p_progressNode.active = !isShown;
  }

  /**
   * Also called directly when no game came, since the lock must be lifted on that way too.
   */
  notifyXxlEnd(): void {
    this.askPage();
    this.setBankClick(false);
  }

  onClickStart(): void {
    const page = this._data;
    // The lock holds from the press until the game's end, so a second press does not spend another
    // heart.
    if (!page || this.getBankClick()) return;
    // Missing stars are named before a missing bar, as the play is not open at all without them.
    if (page.starOk > 0) this.offerStars(page.starOk);
    else if (page.schedule < FULL_SCHEDULE) briefTip('进度不足');
    else void this.play(page.count);
  }

  onClickGet(): void {
    this.checkTicket(PLAIN);
  }

  onClickGetDouble(): void {
    this.checkTicket(DOUBLED);
  }

  checkTicket(type: number): void {
    if (!this._data) return;
    const { ticketHave, ticketNeed } = this._data;
    // The plain claim costs nothing and goes straight through; the doubled one needs enough
    // tickets and the player's consent.
    if (type === PLAIN) return this.collect(type);
    if (ticketHave < ticketNeed) return GameUtil.ticketInsufficientTips();
    const str = `是否消耗${ticketNeed}点券获得双倍奖励?`;
    void ResourceLoadUtil.openCustomTipsTwo({ str, okCall: () => this.collect(type) });
  }

  onClickRule(): void {
    open(Data.CAISHENXXLRULE, this._data?.rule ?? '');
  }

  onClickClose(): void {
    closeViews(ViewConstantVals.CANNONPLAYER_CAISHENMAIN);
  }

  private askPage(): void {
    this.sendGameMsg(CmdCode.CAI_SHEN_XXL_MAIN_PAGE);
  }

  private showPot(score: number): void {
    // A renewed page with the same pot must not start the rolling again.
    if (score === this._lastScore) return;
    const { MultRate } = PropmultManager;
    // Rolls only upwards: from 300 to 500 it starts at 300 and adds 200, while from 500 to 0 it
    // starts at 0 and adds nothing. The first page starts at its own score, so it is shown at
    // once.
    const from = Math.min(score, this._lastScore ?? score);
    playLabelRollingComplement(this.p_scoreLb, from * MultRate, (score - from) * MultRate, {
      animTime: 1,
      isSplit: true,
    });
    this._lastScore = score;
  }

  private offerStars(stars: number): void {
    void ResourceLoadUtil.openTipsTwo({
      str: `欢喜财神达到${stars}星，可激活此功能`,
      okCall: () => {
        open(ViewConstantVals.CANNONSELECT, WingMainSubContentIndex.UPLEVEL);
        this.scheduleOnce(this.onClickClose, LEAVE_FOR_SHOP_SECONDS);
      },
    });
  }

  private async play(hearts: number): Promise<void> {
    // Set before the wait for the reply, otherwise a quick second press would send another
    // request.
    this.setBankClick(true);
    const game = await this.askGameData(CmdCode.CAI_SHEN_XXL_PLAY, buildProto.XiaoXiaoLePlayResp);
    // Without a game the board will not tell an end, so the play is ended here.
    if (!game) return this.notifyXxlEnd();
    // Takes one heart away at once; the page that follows the game brings the server's count.
    if (hearts > 0) this.operationHeart(hearts - 1);
    events.emit(Data.CAISHEN_NOTIFYXXLCREATEMAP, game.mapData);
    // Has to come before the light is put out, since the button stays pressable as long as nothing
    // has been played.
    this.hasPlayed = true;
    this.setOpenBtnsLight(false);
  }

  private collect(type: number): void {
    const claim = request(
      CmdCode.CAI_SHEN_XXL_AWARD,
      buildProto.XiaoXiaoLeAwardResp,
      buildProto.XiaoXiaoLeAwardReq,
      { type },
      { onGameChannel: true },
    );
    void playTurn(this, claim, {
      present: (_, { score }) => {
        // The result is opened with the score from the reply, so it does not depend on this view,
        // which closes right after.
        open(Data.CAISHENXXLRESULT, score);
        this.onClickClose();
      },
      refresh: () => this.askPage(),
    });
  }
}
