import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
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
  private readonly _popData = new Map<number, unknown>();

  override onLoad(): void {
    PAGES.forEach(([command, reply], page) => this.listen(command, reply, data => this.take(page, data)));
  }

  /** A hidden page asks anew when it is shown. */
  override wants(cmd: number): boolean {
    const page = PAGES.findIndex(([command]) => command === cmd);
    return super.wants(cmd) && this._nodeArrry.get(page)?.active !== false;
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
    // A claim may bring balls, and the kept page would refuse to kick them.
    this._serverData.delete(SupplyPage.penaltyKick);
    this.take(page, undefined);
  }

  /** Shows the reply or, without one, asks for it. The tabs' dots follow. */
  private take(page: SupplyPage, data: unknown): void {
    this._serverData.set(page, data);
    const node = this._nodeArrry.get(page);
    if (node) this.getSeverData(page, node);
    this.sendLoginMsg(CmdCode.XXLS_SUPPLY_MAIN_PAGE);
  }
}
