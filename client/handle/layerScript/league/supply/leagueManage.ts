import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { whenBought } from '@game/client/util/Components/buy/whenBought';
import { buildProto, CmdCode, type MessageType } from '@game/common/proto';
import type { Node } from '@game/engine';
import { leagueProto, SupplyPage } from './leagueProto';

export const ticketsPop = 0;

/** By page: its command, and the reply. */
const PAGES: readonly [command: number, reply: MessageType<unknown>][] = [
  [CmdCode.XXLS_SUPPLY_PAGE, buildProto.LeagueSupplyPage],
  [CmdCode.XXLS_GIFTS_PAGE, buildProto.LeagueGiftsPage],
  [CmdCode.XXLS_CHALLENGE_PAGE, buildProto.LeagueChallengePage],
  [CmdCode.XXLS_DUO_BAO_PAGE, buildProto.LeagueDuoBaoPage],
  [CmdCode.XXLS_EXCHANGE_PAGE, buildProto.LeagueExchangePage],
  [CmdCode.XXLS_SUPPLY_GIFT, buildProto.LeagueSupplyLibaoPage],
];

/** Asks for the supply's pages, and hands out the replies. */
export class leagueManage extends WebsocketComponent {
  /** Replies that wait to be shown. Only the penalty kick's is kept afterwards. */
  private readonly _serverData = new Map<SupplyPage, unknown>();
  private readonly _nodeArrry = new Map<SupplyPage, Node>();
  /** The page that sells each pack. */
  private readonly _chargePoint = new Map<string, SupplyPage>();
  private readonly _popData = new Map<number, unknown>();

  override onLoad(): void {
    this.listen(CmdCode.XXLS_SUPPLY_PAGE, buildProto.LeagueSupplyPage, ({ giftList }) => {
      for (const { jfd } of giftList) this._chargePoint.set(jfd, SupplyPage.tickets);
    });
    this.listen(CmdCode.XXLS_SUPPLY_GIFT, buildProto.LeagueSupplyLibaoPage, ({ libaos }) => {
      for (const { lbId } of libaos) this._chargePoint.set(lbId, SupplyPage.gift);
    });
    PAGES.forEach(([command, reply], page) => this.listen(command, reply, data => this.take(page, data)));
    whenBought(this, cid => {
      this.forgetKicks();
      const page = this._chargePoint.get(cid);
      if (page !== undefined) this.renewal(page);
    });
  }

  getSeverData(page: SupplyPage, node: Node): void {
    this._nodeArrry.set(page, node);
    const data = this._serverData.get(page);
    if (!data) return this.sendLoginMsg(PAGES[page][0]);
    node.component(leagueProto).refreshPage(data);
    if (page === SupplyPage.tickets) this._popData.set(ticketsPop, data);
    if (page !== SupplyPage.penaltyKick) this._serverData.delete(page);
  }

  getPopData(pop: number, node: Node): void {
    const data = this._popData.get(pop);
    if (!data) return;
    node.active = true;
    node.component(leagueProto).refreshPage(data);
  }

  renewal(page: SupplyPage): void {
    this.forgetKicks();
    this.take(page, undefined);
  }

  /** A claim or a purchase may bring balls, and the kept page would refuse to kick them. */
  private forgetKicks(): void {
    this._serverData.delete(SupplyPage.penaltyKick);
  }

  /** Shows the reply or, without one, asks for it. The tabs' dots follow. */
  private take(page: SupplyPage, data: unknown): void {
    this._serverData.set(page, data);
    const node = this._nodeArrry.get(page);
    if (node) this.getSeverData(page, node);
    this.sendLoginMsg(CmdCode.XXLS_SUPPLY_MAIN_PAGE);
  }
}
