/*
 * Runs a throw on one board from the request to its result. The dice event starts roll, which asks
 * the server and plays the dice; a move-start event then starts walk, the map layer moves the
 * piece, and land deals with the square. A landed throw ends through RICHMAN_MOVEEND, sent either
 * by land or by the pop-up it opened. The move field carries the reply across these events, so it
 * has to be set before the walk and is dropped at the end.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { giveUp } from '@game/client/util/lostAnswers';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { _getFromeCell } from '@game/common/data/diceBoards';
import { buildProto, CmdCode, type PlayGroundMapDetailResp, type PlayGroundRollResp } from '@game/common/proto';
import { bind, events } from '@game/engine';
import { RichManMapLayer } from './RichManMapLayer';
import { RichManUiLayer } from './RichManUiLayer';

/** Plays a throw, from the touch on the die to the end of what its square brings. */
export class RichManGameLayer extends ResourceKeepComponent {
  p_uiLayer = bind(RichManUiLayer);
  p_mapLayer = bind(RichManMapLayer);

  private mapId = 0;
  /** The throw that is being shown. */
  private move?: { reply: PlayGroundRollResp; end(): void };

  override onLoad(): void {
    events.on(ConstantVals.RICHMAN_DICE, this.roll, this);
    events.on(ConstantVals.RICHMAN_MOVESTART, this.walk, this);
    events.on(ConstantVals.RICHMAN_MOVEEND, this.endMove, this);
    events.on(ConstantVals.RICHMAN_REFRESHBOX, () => this.p_uiLayer.setRightAwardDone(), this);
    events.on(ConstantVals.RICHMAN_SMALLMAPANIMPLAY, () => this.p_uiLayer.smallAnimPlaye(), this);
  }

  setFirstDiceNumAndRul(throws: number, rule: string): void {
    this.p_uiLayer.setFirstDiceNumAndRul(throws, rule);
  }

  /**
   * The server counts boards from 1 and the layers count from 0, so mapId 3 becomes level 2 for
   * both, while the field keeps 3 for a later RICHMAN_GOTONEXTLEVEL. A task still pending opens
   * its pop-up at once, without a throw.
   */
  initGameInfo(map: PlayGroundMapDetailResp): void {
    const { mapId, doneAwardCount, totalAwardCount, leftUnlockCount, mapAwardDone, passAwards, taskEvent } = map;
    this.mapId = mapId;
    this.p_uiLayer.setLevel(mapId - 1, doneAwardCount, totalAwardCount, leftUnlockCount, mapAwardDone, passAwards);
    this.p_mapLayer.initInfo(mapId - 1, map.cellList, map.userCellId);
    if (taskEvent) open(ViewConstantVals.RICHMANGAMEATTACKTASK, { eventType: _getFromeCell.task, resp: taskEvent });
  }

  clearGameInfo(): void {
    // With the move gone, a late RICHMAN_MOVESTART finds no reply in walk and moves no piece.
    this.move = undefined;
    this.p_uiLayer.clearInfo();
    this.p_mapLayer.clearInfo();
  }

  private async roll(): Promise<void> {
    const reply = await playTurn(this, request(CmdCode.PLAY_GROUND_ROLL, buildProto.PlayGroundRollResp), {
      show: shown => {
        this.p_uiLayer.playDiceAnim(shown.rollNum);
        // The turn stays in show until endMove calls end, so this promise spans the dice, the walk
        // and a pop-up.
        return new Promise<void>(end => (this.move = { reply: shown, end }));
      },
      // A landing credits its own award.
      credit: () => {},
      // A walk that was cut short never lands, and only the totals tell what its square has brought.
      present: () => giveUp([CmdCode.PLAY_GROUND_ROLL]),
      // Where the piece stands after a lost reply, only the server knows.
      refresh: wasAnswered => !wasAnswered && events.emit(ConstantVals.RICHMAN_GOTONEXTLEVEL, this.mapId),
    });
    if (!reply) this.p_uiLayer.playerMoveEnd();
  }

  private walk(points: number): void {
    const reply = this.move?.reply;
    if (reply) this.p_mapLayer.diceMove(points, reply.nowCellId, () => this.land(reply));
  }

  private land(reply: PlayGroundRollResp): void {
    const { getFromCell: eventType, propEvent, taskEvent } = reply;
    const isPropEvent = eventType === _getFromeCell.getProp || eventType === _getFromeCell.lost;
    // Returns without RICHMAN_MOVEEND, because the pop-up emits it when it is destroyed; sending
    // it here too would end the throw while the pop-up is still open.
    if (isPropEvent && propEvent) return open(ViewConstantVals.RICHMANGAMENORMALTASK, { eventType, resp: propEvent });
    if (eventType === _getFromeCell.task && taskEvent)
      return open(ViewConstantVals.RICHMANGAMEATTACKTASK, { eventType, resp: taskEvent });

    if (eventType === _getFromeCell.award) this.takeAward(reply.totalScore);
    if (eventType === _getFromeCell.unlock) this.p_mapLayer.unlockCurretnTiled();
    this.p_uiLayer.updateLevelProgress(reply.doneAwardCount);
    this.p_uiLayer.setLeftUnlockCount(reply.leftUnlockCount);
    events.emit(ConstantVals.RICHMAN_MOVEEND);
  }

  private takeAward(totalScore: number): void {
    const cell = this.p_mapLayer.clearCurrentAwardTiled();
    // No prop beside the square means its award was taken before, so neither the count nor the
    // score changes and no icon flies.
    if (!cell) return;
    BackpackManager.addBackPackCountAndRefresh(cell.awardId, cell.awardCount);
    BackpackManager.refreshHallAllScore(totalScore);
    void this.p_mapLayer.createAwardIcon(cell.awardId, cell.awardCount);
  }

  private endMove(): void {
    // A task opened by initGameInfo also ends here when its pop-up closes. There is no move then,
    // so the dice count passed on is undefined.
    this.p_uiLayer.playerMoveEnd(this.move?.reply.diceCount);
    this.move?.end();
    this.move = undefined;
  }
}
