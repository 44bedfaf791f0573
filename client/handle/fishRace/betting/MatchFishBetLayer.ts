import { Pending } from '@game/client/net/Pending';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { Effect, MusicManger } from '@game/client/util/sound/MusicManger';
import { isStray, noteSeaTouch } from '@game/client/util/views/strayTaps';
import { RaceResult } from '@game/common/data/fishRace';
import { buildProto, CmdCode, type SaiYuBetInfo, type SaiYuBetResp, type SaiYuSitDownResp } from '@game/common/proto';
import { act, bind, bindAll, clock, ease, events, log, Node } from '@game/engine';
import { type BetStart, RaceEvent } from '../events';
import { MatchFishData } from '../MatchFishData';
import { type Bet, MatchFishBetItemView } from './MatchFishBetItemView';

const SLIDE_SECONDS = 0.5;

/** The panel of the four blocks. While betting is closed it can still be opened to look at. */
export class MatchFishBetLayer extends WebsocketComponent {
  /** The dark backdrop. The blocks, their chips and the mask button lie in it. */
  p_blackMask = bind(Node);
  p_betArrayNode = bindAll(MatchFishBetItemView);
  /** The chips of each block, which lie above all blocks. */
  p_betIconArrayNode = bindAll(Node);
  /** Lies over the blocks while betting is closed, and closes the panel. */
  p_maskBtn = bind(Node);

  private readonly _betInfoCacha = new Pending<Bet>();
  private _awardPoolAnimRun = false;
  /** The betting begins by itself, maybe under the finger of a player who taps on the track. */
  private openedAt = -Infinity;

  private get places(): { node: Node; chips: Node }[] {
    return this.p_betArrayNode.map(({ node }, index) => ({ node, chips: this.p_betIconArrayNode[index] }));
  }

  override onLoad(): void {
    this.listen(CmdCode.SAI_YU_BET_REQ, buildProto.SaiYuBetResp, this.showBet);
    this.listen(CmdCode.SAI_YU_PUSH_OTHER_BET, buildProto.SaiYuPushOtherBet, ({ list }) => {
      for (const bets of list) this.p_betArrayNode[bets.id - 1]?.showOthers(bets);
    });
    this._betInfoCacha.hearFailures(this, CmdCode.SAI_YU_BET_REQ);
    events.on(RaceEvent.NOTIFY_STARTBET, this.startBetting, this);
    events.on(RaceEvent.NOTIFY_STOPBET, this.stopBetting, this);
    events.on(RaceEvent.NOTIFY_SENDBET, this.sendBet, this);
    events.on(RaceEvent.NOTIFY_SHOWBETVIEW, this.showBets, this);
    events.on(RaceEvent.NOTIFY_EXISTBETINFO, this.takeState, this);
    events.on(RaceEvent.NOTIFY_AWARDPOOLWAR, this.giveWay, this);
  }

  /** The panel is shown until now, so that the blocks in it load with the scene. */
  override start(): void {
    this.hide();
  }

  hide(): void {
    this.p_blackMask.active = false;
  }

  clickMask(): void {
    noteSeaTouch();
    this.hide();
  }

  private show(): void {
    this.unschedule(this.hide);
    this.p_blackMask.active = true;
    for (const { node, chips } of this.places) {
      for (const part of [node, chips]) part.stopAllActions();
      node.setPosition(0, 0);
      node.scale = 1;
      chips.position = node.parent!.position;
      chips.opacity = 255;
    }
  }

  private startBetting({ resp }: BetStart): void {
    if (!this._awardPoolAnimRun) this.setBetStartOperation('list' in resp ? resp.list : []);
    events.emit(RaceEvent.NOTIFY_BANBET, true);
  }

  /** The jackpot's introduction comes before the betting. */
  private giveWay(isRunning: boolean): void {
    this._awardPoolAnimRun = isRunning;
    if (isRunning) this.hide();
    else this.setBetStartOperation([]);
  }

  private setBetStartOperation(earlierBets: SaiYuBetInfo[]): void {
    MusicManger.playEffectById(Effect.LTGAMESYBET);
    this.p_maskBtn.active = false;
    this.openedAt = clock.elapsed();
    this.startFrom(earlierBets);
    this.show();
    this.places.forEach(({ node, chips }, index) => {
      node.scale = chips.opacity = 0;
      const grow = act.scaleTo(0.5, 1, ease.sineOut);
      node.run(
        act.sequence(
          act.delay(0.2 * index),
          grow,
          act.call(() => (chips.opacity = 255)),
        ),
      );
    });
  }

  private startFrom(earlierBets: SaiYuBetInfo[]): void {
    for (const block of this.p_betArrayNode) block.clear();
    this._betInfoCacha.clear();
    events.emit(RaceEvent.NOTIFY_LOCKBETBLOCK, false);
    for (const bets of earlierBets) {
      this.p_betArrayNode[bets.id - 1]?.showEarlier(bets);
      this.keepTo(bets.id - 1);
    }
  }

  /** In a jackpot race a player backs one fish only. */
  private keepTo(fish: number): void {
    if (MatchFishData.instance.isAwardPollRace) events.emit(RaceEvent.NOTIFY_LOCKBETBLOCK, true, fish);
  }

  private takeState({ list }: SaiYuSitDownResp): void {
    this._awardPoolAnimRun = false;
    this.p_maskBtn.active = true;
    this.startFrom(list);
    this.hide();
  }

  /** A bet of the last moment still waits for its reply. */
  private stopBetting(): void {
    this.p_maskBtn.active = true;
    const way = 0.75 * ConstantVals.SCREENWIDTH + 20;
    this.places.forEach(({ node, chips }, index) => {
      const slide = act.moveBy(SLIDE_SECONDS, { x: index < 2 ? -way : way, y: 0 }, ease.backIn);
      for (const part of [node, chips]) part.run(slide);
    });
    this.scheduleOnce(this.hide, SLIDE_SECONDS);
  }

  private showBets(toggles?: boolean, then?: () => void): void {
    if (toggles && this.p_blackMask.active) this.hide();
    else this.show();
    then?.();
  }

  private sendBet(fish: number): void {
    // A stray tap goes through the mask, which may have come as suddenly.
    if (this.p_maskBtn.active || isStray(this.openedAt)) return noteSeaTouch();
    const { betType: type, betSelectLevel: level, BETTYPE_SCORE_NUMBER: stakes } = MatchFishData;
    const count = stakes[type][level];
    const request = { fetchOnly: false, id: fish + 1, useCount: count, useType: type };
    this.sendGameMsg(CmdCode.SAI_YU_BET_REQ, buildProto.SaiYuBetReq, request);
    this._betInfoCacha.add({ id: fish, type, level, count });
  }

  private showBet({ result, tr }: SaiYuBetResp): void {
    const bet = this._betInfoCacha.take();
    if (result !== RaceResult.DONE) {
      log.info('下注失败', result);
      return MatchFishData.tellIfTooPoor(result, bet?.type === MatchFishData.BETTYPE_SCORE ? bet.count : 0);
    }
    BackpackManager.refreshTreasureUpdate(tr);
    if (!bet) return;
    this.keepTo(bet.id);
    this.p_betArrayNode[bet.id].myBet(bet);
  }
}
