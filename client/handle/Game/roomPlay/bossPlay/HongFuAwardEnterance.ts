/*
 * Shows the carnival's shared pool and the player's own bar, and lets a full bar be spent on a
 * draw. Server messages come in through the listeners set up in onLoad and meet in refreshInfo,
 * which writes the pool and the bar and swaps the icon. Whether the bar is full is worked out anew
 * from the last progress and the last page, so nothing counts as full until a page has come. A
 * draw runs from the request through the reveal to the award, and its refresh asks for the page
 * again.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { open } from '@game/client/util/shorthands';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { score } from '@game/common/data/props';
import { buildProto, type CaiShenFuKaMainPage, CmdCode, type KuangHuanAwardResp } from '@game/common/proto';
import { Animation, bind, events, Label, Node, ProgressBar } from '@game/engine';
import { RoomPlayEvent } from '../RoomPlayConfig';
import { CsFuKaConfig, onGameChannel } from './CsFuKaData';
import { AWARD_LEVELS, HongFuConstanVals } from './HongFuConstanVals';

/** The panel has no small form, so it makes way for a task panel like this. */
const BELOW_TASKS = { position: { x: 168, y: 517 }, scale: 0.75 };

/** The carnival room's panel: the shared pool, and the player's way to a draw from it. */
export class HongFuAwardEnterance extends WebsocketComponent {
  p_progress = bind(ProgressBar);
  p_scoreLb = bind(Label);
  /** These two take the place of the plain icon while the bar is full. */
  p_fireAnim = bind(Animation);
  p_kljAnim = bind(Animation);
  p_normalJbpIcon = bind(Node);
  panel = bind(Node);

  private _newData?: CaiShenFuKaMainPage;
  private _currentPorgress = 0;

  private get isFull(): boolean {
    // Without a page the maximum is Infinity, so the bar can't count as full before the server has
    // named its limit.
    return this._currentPorgress >= (this._newData?.maxProcess ?? Infinity);
  }

  override onLoad(): void {
    this.listen(CmdCode.KUANG_HUAN_POOL, buildProto.KuangHuanPoolResp, ({ nowPoolValue }) =>
      this.refreshInfo(nowPoolValue),
    );
    this.listen(CmdCode.KUANG_HUAN_PROCESS, buildProto.KuangHuanProcessResp, ({ nowProcess }) => {
      // The maximum is known from the page alone, so progress that arrives earlier is dropped; the
      // page then brings the progress itself.
      if (this._newData) this.refreshInfo(null, nowProcess, this._newData.maxProcess);
    });
    this.listen(CmdCode.CS_FUKA_MAIN_PAGE, buildProto.CaiShenFuKaMainPage, page => {
      // Kept before the refresh, because isFull reads the maximum from here.
      this._newData = page;
      CsFuKaConfig.RuleContent = page.rule;
      this.refreshInfo(page.poolValue, page.myProcess, page.maxProcess);
    });
    events.on(RoomPlayEvent.ToSml, () => Object.assign(this.panel, BELOW_TASKS), this);
    // The cannon is made anew when the player is back in his seat after a lost line.
    events.on(ConstantVals.NOTIFY_CREATECANNONSUCESS, (_, chair) => GameUtil.isMyChair(chair) && this.askPage(), this);
    this.askPage();
  }

  /**
   * A null pool leaves the label as it is and a missing progress leaves the bar, but the icon is
   * settled on every call.
   */
  refreshInfo(pool: number | null, progress?: number, maximum = 0): void {
    if (pool !== null) this.p_scoreLb.string = GameUtil.formatNumberThousands(pool * PropmultManager.MultRate);
    if (progress !== undefined) this.setProgress(progress, maximum);
    this.hideAnim(!this.isFull);
    if (this.isFull) this.p_fireAnim.play();
  }

  setProgress(progress: number, maximum: number): void {
    this._currentPorgress = progress;
    // With 30 of 120 the bar stands at 0.25; a maximum of 0 gives an empty bar instead of a
    // division by zero.
    this.p_progress.progress = maximum > 0 ? progress / maximum : 0;
  }

  hideAnim(isHidden: boolean): void {
    this.p_fireAnim.node.active = this.p_kljAnim.node.active = !isHidden;
    this.p_normalJbpIcon.active = isHidden;
  }

  onClickLottery(): void {
    if (this.isFull) this.draw();
    else if (this._newData?.open) open(ViewConstantVals.CS_FUKA);
  }

  onClickRule(): void {
    open(HongFuConstanVals.RULE);
  }

  private askPage(): void {
    this.sendGameMsg(CmdCode.CS_FUKA_MAIN_PAGE);
  }

  private draw(): void {
    void playTurn(
      this,
      request(CmdCode.KUANG_HUAN_AWARD, buildProto.KuangHuanAwardResp, null, undefined, onGameChannel),
      {
        // Award types count from 1 and the tokens from 0, so type 2 reveals the token at index 1.
        show: ({ awardType }) => PopLayerManger.popView(HongFuConstanVals.LOTTERY, { index: awardType - 1 }),
        // The player may leave the room during the reveal. This panel is then no longer valid, and
        // the win is told by the general award display instead.
        present: (_, award) => (this.isValid ? this.showAward(award) : GameUtil.showAward([score(award.addScore)])),
        refresh: () => this.askPage(),
      },
    );
  }

  private showAward({ awardType, addScore, totalUserScore }: KuangHuanAwardResp): void {
    open(HongFuConstanVals.AWARD, { score: addScore, type: AWARD_LEVELS[awardType - 1] });
    BackpackManager.refreshHallAllScore(totalUserScore);
  }
}
