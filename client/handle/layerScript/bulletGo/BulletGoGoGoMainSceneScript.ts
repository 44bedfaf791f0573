/*
 * Runs the page on which tickets buy draws from a ring of prizes. The last reply to the page
 * request is kept in `page`, and the costs, the counts and the route of a press are read from it.
 * A press goes through routeOf: it leads to a purchase or a refusal, or else to a turn, in which
 * the server draws, the ring shows the prizes, they are credited, and the page is asked for again.
 * The draw's own reply also updates the counts in `page`, so they are right before the new page
 * arrives.
 */
import { BackpackManager } from '@game/client/util/BackpackManager';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { open, tell } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { Outcome } from '@game/common/data/bulletGo';
import { buildProto, type BulletGo2DrawResp, type BulletGo2PageResp, CmdCode } from '@game/common/proto';
import { bind, Label } from '@game/engine';
import { Payout } from '../DragonTreasure/Payout';
import { type Drawn, RingDraw } from '../DragonTreasure/RingDraw';

/**
 * Serves both the refusals the server sends and the one found here before a request is made.
 */
const REFUSALS: Record<number, string> = { [Outcome.noTickets]: '奖券不足', [Outcome.noDraws]: '抽奖次数不足' };

type Route = 'score' | 'exchange' | 'vip';

const ticketsFor = (draws: number, page: BulletGo2PageResp): number =>
  draws === 1 ? page.oneTimeTickets : page.tenTimeTickets;

/** What a draw press leads to when it can't draw: beans, the purchase of tickets, or the VIP levels that bring more draws. */
export function routeOf(count: number, page: BulletGo2PageResp): Route | undefined {
  const { leftCount, tickets, userScore, ticketPrice } = page;
  const cost = ticketsFor(count, page);
  // Checked before the tickets, since buying more of them can't help a player who has too few
  // draws left.
  if (leftCount < count) return 'vip';
  if (tickets >= cost) return undefined;
  // Only the missing tickets have to be paid for. With 5 of 10 tickets at 1000 each, 5000 beans
  // lead to the exchange and 4999 to the offer of beans.
  return userScore >= (cost - tickets) * ticketPrice ? 'exchange' : 'score';
}

/** Activity 230: a ring of prizes that is drawn for tickets. */
export class BulletGoGoGoMainSceneScript extends RingDraw {
  todayLeftDrawCnt = bind(Label);

  /**
   * An empty page until the first reply, so that the methods always have an object to read.
   */
  private page = buildProto.BulletGo2PageResp.create({});

  /** The tickets that the score would buy. */
  private get _exchangeCnt(): number {
    // Rounded down, as only whole tickets are sold: 5999 beans at 1000 each buy 5.
    return Math.floor(this.page.userScore / this.page.ticketPrice);
  }

  override start(): void {
    // The listener has to be in place before the page is asked for below.
    this.listen(CmdCode.BULLET_GO2_PAGE, buildProto.BulletGo2PageResp, this.showPage);
    this.resetAfterResult();
    this.askPage();
  }

  async onClickDraw(_event: unknown, count: string): Promise<void> {
    const drawCount = Number(count);
    // The same node is the shield of the running turn, so a press during a turn is dropped and no
    // second draw is sent.
    if (this.maskNode.active) return;
    const route = routeOf(drawCount, this.page);
    if (route === 'vip') {
      // The top-up opens only for a player whose VIP level can still rise, but the reason is told
      // in either case.
      if (GameUtil.canRaiseVip()) GameUtil.openTopUp();
      return tell(REFUSALS[Outcome.noDraws]);
    }
    // Offers the beans for the missing tickets only, not for the whole cost.
    if (route === 'score') return this.offerBeans(ticketsFor(drawCount, this.page) - this.page.tickets);
    if (route) return this.onClickAdd(null, route);

    // Held for the whole turn, because a new page replaces `this.page` and the indexes in the
    // reply would then point into another list.
    const { itemList } = this.page;
    const prizesOf = ({ indexList }: BulletGo2DrawResp) => indexList.map(index => ({ ...itemList[index], index }));
    // One payout serves both the show and the presentation, which asks it to pay up to the last
    // prize.
    const payout = new Payout(prize => BackpackManager.addBackPackCountAndRefresh(prize.itemId, prize.itemCount));
    const draw = request(CmdCode.BULLET_GO2_DRAW, buildProto.BulletGo2DrawResp, buildProto.BulletGo2DrawReq, {
      drawCount,
    });
    this.enableDraws(this.infoNode, false);
    await playTurn(this, draw, {
      shield: this.maskNode,
      // A refused draw skips the ring; `present` then tells the reason.
      show: reply => reply.succ === Outcome.drawn && this.runDraw(reply, prizesOf(reply), payout),
      present: (_, reply) => {
        if (reply.succ !== Outcome.drawn) return tell(REFUSALS[reply.succ]);
        const prizes = prizesOf(reply);
        payout.payUpTo(prizes.length, prizes);
        this.presentPrizes(prizes, prizes.length === 1);
      },
      // The beans that were won buy more tickets.
      refresh: () => this.askPage(),
    });
    // Undoes the locks set before the turn and in runDraw, once playTurn has finished, whether or
    // not the draw was granted.
    this.enableDraws(this.infoNode, true);
    this.enableFunctions(true);
  }

  onClickAdd(_event: unknown, route: Route): void {
    const [cnt, price] = [this._exchangeCnt, this.page.ticketPrice];
    if (route !== 'exchange') return GameUtil.openMall();
    // Less than one ticket's worth of beans: the exchange would have nothing to sell, so the beans
    // for one ticket are offered.
    if (cnt <= 0) return this.offerBeans(1);
    const leftToday = `今日还可抽奖${this.page.leftCount}次`;
    open(Views.BULLETEGOGOGOEXCHANGELAYER, { type: 'bulletGo', cnt, price, leftToday });
  }

  onClickFrame(_event: unknown, view: 'rule' | 'record'): void {
    open(Views.DRAGONTREASUREFRAME, { view, rule: this.page.playRule, lottery: this.page.probDesc, layer: 'bullet' });
  }

  onClickClose(): void {
    PopDataLayer.of(this).close();
  }

  private offerBeans(tickets: number): void {
    GameUtil.offerBeans(tickets * this.page.ticketPrice, GameUtil.openMall);
  }

  protected drawOnce(): void {
    void this.onClickDraw(null, '1');
  }

  private askPage(): void {
    this.sendLoginMsg(CmdCode.BULLET_GO2_PAGE);
  }

  private showPage(page: BulletGo2PageResp): void {
    this.page = page;
    this.showCosts(page.oneTimeTickets, page.tenTimeTickets);
    this.showCounts(page.tickets, page.leftCount);
    BackpackManager.refreshHallAllScore(page.userScore);
    this.tips.string = 'VIP等级越高,今日抽奖次数越多 ';
    // Cells beyond the end of the prize list are left as they are.
    this.cells.forEach((cell, index) => page.itemList[index] && cell.show(page.itemList[index]));
    this.tellOfWins(page.pmdList);
  }

  private showCounts(tickets: number, leftCount: number): void {
    // Written into the page as well as the labels, since routeOf judges the next press by these
    // values.
    Object.assign(this.page, { tickets, leftCount });
    this.cardCntLab.string = `${tickets} `;
    this.todayLeftDrawCnt.string = `今日剩余次数:${leftCount} `;
  }

  private async runDraw(reply: BulletGo2DrawResp, drawn: readonly Drawn[], payout: Payout): Promise<void> {
    if (drawn.length > 1) this.showSlotPanel();
    this.enableFunctions(false);
    // The cost shows as soon as the reply is in, before the ring starts to run.
    this.showCounts(reply.ticketCount, reply.leftDrawCount);
    await this.showDraw(drawn, payout);
    if (drawn.length > 1) await this.wait(0.25);
  }
}
