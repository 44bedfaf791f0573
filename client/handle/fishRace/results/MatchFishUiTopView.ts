/*
 * Keeps the jackpot's total and this race's payout on the screen. The seat response and
 * NOTIFY_STARTBET both feed takePool, which leads to the badge, the visibility and the amounts;
 * payOut takes the payout off the total once the result is shown. NOTIFY_AWARDPOOLWAR holds the
 * payout back while an introduction runs. The button methods just emit events, call GameUtil or
 * toggle a node.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { buildProto, CmdCode } from '@game/common/proto';
import { bind, bindAll, events, Label, Node, Sprite, SpriteFrame } from '@game/engine';
import { type BetStart, RaceEvent } from '../events';
import { inTenThousands, shortAmount } from './amounts';

/** The jackpot, the kind of race, and the buttons around them. */
export class MatchFishUiTopView extends WebsocketComponent {
  p_awardPool_Num = bind(Label);
  /** What the jackpot pays in this race. Its parent takes turns with the badge. */
  p_awardPool_lb = bind(Label);
  p_awardPool_sp = bind(Sprite);
  p_awardMatchNode = bind(Node);
  /** The badge of an ordinary race, and that of a jackpot race. */
  badges = bindAll(SpriteFrame);

  /**
   * Both amounts are kept as received and converted only for the labels, so payOut subtracts like
   * from like.
   */
  private _awardPooTotallNum = 0;
  private _awardPoolFunedNum = 0;
  private isIntroducing = false;

  override onLoad(): void {
    this.listen(CmdCode.SAI_YU_SITDOWN_REQ, buildProto.SaiYuSitDownResp, resp => {
      // Has to come before takePool, which leads to a check of it: left true, it would keep a
      // jackpot race's payout hidden behind the badge.
      this.isIntroducing = false;
      this.takePool(resp);
    });
    events.on(RaceEvent.NOTIFY_STARTBET, ({ resp }) => this.takePool(resp), this);
    events.on(RaceEvent.NOTIFY_AWARDPOOLWAR, this.followIntroduction, this);
    events.on(RaceEvent.NOTIFY_PLAYSCOREANIMATION, this.payOut, this);
  }

  goBack(): void {
    GameUtil.gameBackHall();
  }

  toggleExplanation(): void {
    this.p_awardMatchNode.active = !this.p_awardMatchNode.active;
  }

  openHistory(): void {
    events.emit(RaceEvent.NOTIFY_VISIBLEHISTORY, true);
  }

  openHelp(): void {
    events.emit(RaceEvent.NOTIFY_VISIBLEREADME, true);
  }

  openShop(): void {
    GameUtil.openMall();
  }

  private takePool({ awardPoolInfo: pool }: BetStart['resp']): void {
    if (pool) this.setAwardPoolData(pool.isAwardPoolRace, pool.awardPoolLeft, pool.awardScore);
  }

  private setAwardPoolData(isJackpotRace: boolean, total: number, payout: number): void {
    this.p_awardPool_sp.spriteFrame = this.badges[Number(isJackpotRace)];
    this.showPayout(isJackpotRace && !this.isIntroducing);
    this.setAmounts(total, payout);
  }

  private followIntroduction(isRunning: boolean): void {
    this.isIntroducing = isRunning;
    // The kind of race is not checked here: the false that MatchFishAwardPoolNodeView emits comes
    // only after a jackpot introduction.
    this.showPayout(!isRunning);
  }

  private showPayout(isShown: boolean): void {
    this.p_awardPool_lb.node.parent!.active = isShown;
    this.p_awardPool_sp.node.active = !isShown;
  }

  private payOut(): void {
    // A total of 50000 with a payout of 8000 becomes 42000 and 0, so a repeated event takes
    // nothing more.
    this.setAmounts(this._awardPooTotallNum - this._awardPoolFunedNum, 0);
  }

  private setAmounts(total: number, payout: number): void {
    this._awardPooTotallNum = total;
    this._awardPoolFunedNum = payout;
    this.p_awardPool_Num.string = inTenThousands(PropmultManager.convertNumberByMultRate(total));
    this.p_awardPool_lb.string = shortAmount(PropmultManager.convertNumberByMultRate(payout));
  }
}
