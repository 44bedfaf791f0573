/*
 * Runs the display of a match inside its room, driven by server messages and by timers on the
 * local clock. The start message fixes both ends of the match: a countdown leads to begin, begin
 * starts the tick, and the tick stops itself when the time is up. The player's fire is banned
 * until the start and again after the end. Seat totals are set by catch messages and by the
 * leaders' message, which also covers what was missed. The result stops all timers, closes the
 * game socket and opens the certificate.
 */
import { banOwnFire } from '@game/client/handle/Game/fishKinds/banOwnFire';
import { layers } from '@game/client/handle/Game/layers';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { WebSocketUtil } from '@game/client/net/WebSocketUtil';
import { GameUtil } from '@game/client/util/GameUtil';
import { cutStr } from '@game/client/util/math/text';
import { clockText } from '@game/client/util/math/time';
import { open } from '@game/client/util/shorthands';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import type * as Proto from '@game/common/proto';
import { act, bind, bindAll, clock, Label, Node, Sprite, SpriteFrame } from '@game/engine';

/**
 * The shown x also tells visibleClikc which way to slide, so the panel has to rest exactly on one
 * of these places.
 */
const PANEL = { folded: { x: 134, y: 0 }, shown: { x: -139, y: 0 } };
const ATLAS = '/fish/match/res/scoringboard';
const NAME_WIDTH = 8;
const RED_BELOW = 31;
/**
 * The count is rounded down, so a limit of 11 makes the tip begin with 10.
 */
const END_TIP_BELOW = 11;
const [RED, WHITE, YELLOW] = ['#ff0000', '#ffffff', '#ffff00'];
/** Red can be read on the light plate of the own row only. */
const OWN_RED = '#e0141e';
const OUTLINES = { own: WHITE, other: '#04204a' };

/** Rides on a match's room: the start, the time, the leaders and the end. */
export class MatchScoringBoardView extends WebsocketComponent {
  p_topOverTime = bind(Label);
  p_bottomOverTime = bind(Label);
  p_myRank = bind(Label);
  p_topkUserArrray = bindAll(Label);
  p_topkUserScoreArrray = bindAll(Label);
  /** Light plates under the leaders' rows. The player's own is shown. */
  ownPlates = bindAll(Node);
  selfBotName = bind(Label);
  otherBotName = bind(Label);
  /** The own seat's, then the other's. */
  p_bottomUserScoreArrray = bindAll(Label);
  p_infoNode = bind(Node);
  p_topTimeNode = bind(Node);
  p_btn = bind(Sprite);
  p_startTip = bind(Node);
  p_startLabel = bind(Label);
  p_endTip = bind(Node);
  p_endLabel = bind(Label);
  p_finalTip = bind(Node);
  p_startTimeTip = bind(Sprite);
  p_startTimeTipFrame = bindAll(SpriteFrame);

  /** By `clock.elapsed()`. */
  private startsAt = 0;
  private endsAt = 0;
  /**
   * Set while the panel moves; presses in that time are dropped.
   */
  private isSliding = false;
  /**
   * Zero while nobody sits opposite.
   */
  private otherId = 0;
  /** The leaders, and behind them any other player who sits here. */
  private standings: readonly Proto.MatchLeader[] = [];

  override onLoad(): void {
    const [own, other] = this.p_bottomUserScoreArrray;
    const [Catch, Seated] = [buildProto.GameServerFishCatchFishResp, buildProto.GameServerEnterRoomResp];
    const Sweep = buildProto.GameServerFishCatchSpecialFishDeathResp;
    this.listen(CmdCode.GAME_MATCH_QUERY_START_TIME, buildProto.GameServerQueryMatchStartResp, this.onStartTime);
    this.listen(CmdCode.GAME_SERVER_MATCH_WIN_SCORE, buildProto.GameServerMatchWinScoreResp, this.showLeaders);
    // Catch messages carry the seat's running total, so the label is overwritten and nothing is
    // added up. Own catches and the other player's come under separate commands, which decide the
    // label.
    const showOn =
      (label: Label) =>
      ({ fishwinscore }: { fishwinscore: number }) =>
        (label.string = `${fishwinscore}`);
    this.listen(CmdCode.GAMESERVER_FISHCATCHFISH, Catch, showOn(own));
    this.listen(CmdCode.GAMESERVER_FISHCATCHSPEFISH, Sweep, showOn(own));
    this.listen(CmdCode.GAMESERVER_FISHCATCHFISHOTHER, Catch, showOn(other));
    this.listen(CmdCode.GAMESERVER_FISHCATCHFISHSPEOTHER, Sweep, showOn(other));
    // The other player is announced in two ways, by coming in later or by sitting there already.
    // Both messages have the same form.
    this.listen(CmdCode.GAMESERVER_OTHERENTERROOM, Seated, this.showOtherPlayer);
    this.listen(CmdCode.GAMESERVER_CHAIRREQ, Seated, this.showOtherPlayer);
    this.listen(CmdCode.GAME_SERVER_MATCH_OVER_SCORE, buildProto.GameServerMatchOverScoreResp, this.onOver);
    this.listen(CmdCode.GAME_SERVER_GIVEUP, null, this.onGivenUp);
    own.string = '0';
    this.selfBotName.string = cutStr(GameUtil.userInfo.szNickName, NAME_WIDTH);
    // The ban can't be set before the own cannon has loaded, so this is tried again and again
    // until it can.
    this.schedule(this.banWhenLoaded, 0.01);
  }

  async visibleClikc(): Promise<void> {
    if (this.isSliding) return;
    // Read before the slide, as the position between the two ends would tell nothing.
    const folds = this.p_infoNode.x === PANEL.shown.x;
    this.isSliding = true;
    this.p_topTimeNode.active = false;
    await this.p_infoNode.perform(act.moveTo(0.3, folds ? PANEL.folded : PANEL.shown));
    this.isSliding = false;
    // The time at the top stands in for the panel, so it appears only once the panel is folded
    // away.
    this.p_topTimeNode.active = folds;
    void this.loadSpriteFrame(`${ATLAS}/${folds ? 'btn-zhankai-2' : 'btn-shousuo-2'}`, this.p_btn);
  }

  private banWhenLoaded(): void {
    if (layers.cannons()?.getCannonIsLoadOver(GameUtil.userInfo.chairId)) this.ban(true);
  }

  private ban(status: boolean): void {
    // Any decision about the ban ends the waiting for the cannon. Otherwise a cannon that loads
    // after the start would be banned by the late check.
    this.unschedule(this.banWhenLoaded);
    banOwnFire('match', status);
  }

  /** The start comes again after a reconnection, which builds a seat without a ban. */
  private onStartTime({ delay, sustain }: Proto.GameServerQueryMatchStartResp): void {
    // Clears the countdown or tick of an earlier start message, so that two of them never run side
    // by side.
    this.unscheduleAll();
    // A start that has passed counts as now, and the sustained time then runs from this moment: a
    // delay of -5 with 60 to go ends 60 seconds from now.
    this.startsAt = clock.elapsed() + Math.max(0, delay) * 1000;
    this.endsAt = this.startsAt + sustain * 1000;
    this.p_topOverTime.string = this.p_bottomOverTime.string = clockText(Math.max(0, sustain));
    if (delay <= 0) return this.begin();
    // The wait for the cannon was cleared above together with the other timers, so it has to be
    // started anew.
    this.schedule(this.banWhenLoaded, 0.01);
    this.schedule(this.countToStart, 1);
  }

  private countToStart(): void {
    // Rounding evens out timers that fire a little early or late: 2.98 and 3.02 seconds both count
    // as 3.
    const count = Math.round((this.startsAt - clock.elapsed()) / 1000);
    if (count < 1) return this.begin();
    // Counts above the number of figures are shown as text, the last ones as pictures. With three
    // figures, 4 is text and 3 takes the figure at index 2.
    this.p_startTip.active = count > this.p_startTimeTipFrame.length;
    this.p_startLabel.string = `${count}`;
    if (!this.p_startTip.active) void this.flash(this.p_startTimeTipFrame[count - 1]);
  }

  private async flash(figure: SpriteFrame): Promise<void> {
    const { node } = this.p_startTimeTip;
    this.p_startTimeTip.spriteFrame = figure;
    Object.assign(node, { active: true, scale: 1 });
    MusicManger.playEffectAt('fish/match/count');
    // The shrinking takes 0.9 seconds, just less than the countdown's step, so the figure is
    // hidden before the next one appears.
    await node.perform(act.scaleTo(0.9, 0.3));
    node.active = false;
  }

  /**
   * Reached from the countdown or straight from a start message whose delay is over, so it can't
   * rely on the countdown having run.
   */
  private begin(): void {
    this.unschedule(this.countToStart);
    this.p_startTip.active = false;
    // Twice a second, so a shown second is never skipped by a timer that runs slightly late.
    this.schedule(this.tick, 0.5);
    this.ban(false);
    MusicManger.playEffectAt('fish/match/whistle');
  }

  private tick(): void {
    const left = (this.endsAt - clock.elapsed()) / 1000;
    this.p_endTip.active = left >= 0 && left < END_TIP_BELOW;
    // The local end only stops the play and shows the final tip. The match is closed by the
    // server's result, which arrives in onOver.
    if (left < 0) {
      this.p_finalTip.active = true;
      this.ban(true);
      return this.unschedule(this.tick);
    }
    this.p_endLabel.string = `${Math.floor(left)}`;
    for (const label of [this.p_topOverTime, this.p_bottomOverTime]) {
      label.string = clockText(left);
      if (left < RED_BELOW) label.node.color = RED;
    }
  }

  private showLeaders({ NBperson, order }: Proto.GameServerMatchWinScoreResp): void {
    // Cut to the number of rows, because the list may go on behind the leaders. With fewer leaders
    // than rows, the remaining rows are left as they are.
    NBperson.slice(0, this.p_topkUserArrray.length).forEach(({ userName, winScore, userId }, place) => {
      const [name, score] = [this.p_topkUserArrray[place], this.p_topkUserScoreArrray[place]];
      const isOwn = userId === GameUtil.userInfo.dwUserID;
      name.string = GameUtil.maskName(userName);
      score.string = `${winScore}`;
      name.node.color = isOwn ? OWN_RED : WHITE;
      score.node.color = isOwn ? OWN_RED : YELLOW;
      name.outline = score.outline = OUTLINES[isOwn ? 'own' : 'other'];
      this.ownPlates[place].active = isOwn;
    });
    // Kept whole and not cut to the rows, so that a seat can find its total also when its player
    // isn't among the leaders.
    this.standings = NBperson;
    this.showTotals();
    // Reads like 1/6, with a dash for the headcount if no match data is at hand.
    this.p_myRank.string = `${order}/${GameUtil.globalDataInfo.matchData?.personCountToBegin ?? '-'}`;
  }

  private showTotals(): void {
    // The order matches the bound labels: seat 0 is the player, seat 1 the other.
    [GameUtil.userInfo.dwUserID, this.otherId].forEach((id, seat) => {
      const entry = this.standings.find(({ userId }) => userId === id);
      // A player missing from the standings keeps the total that his label shows.
      if (entry) this.p_bottomUserScoreArrray[seat].string = `${entry.winScore}`;
    });
  }

  private showOtherPlayer({ gameserver }: Proto.GameServerEnterRoomResp): void {
    this.otherId = gameserver?.dwUserID ?? 0;
    // Clears the score of whoever sat there before. It has to come before showTotals, which puts
    // back the total of a player who is already in the standings, as after a reconnection.
    this.p_bottomUserScoreArrray[1].string = '0';
    this.showTotals();
    // Without a player the name is empty. It is cut to width first and masked afterwards.
    this.otherBotName.string = GameUtil.maskName(cutStr(gameserver?.szNickName ?? '', NAME_WIDTH));
  }

  private onOver(result: Proto.GameServerMatchOverScoreResp): void {
    // Stops the tick too, which would otherwise bring back the tips hidden below.
    this.unscheduleAll();
    this.ban(true);
    WebSocketUtil.setGameConnection(false);
    WebSocketUtil.closeGameSocket();
    this.p_finalTip.active = this.p_endTip.active = false;
    open(Views.MATCHGAMEENDCERVIEW, result);
  }

  private onGivenUp(): void {
    GameUtil.globalDataInfo.bGetGameServerGiveUp = true;
    GameUtil.gameBackHall();
  }
}
