import { PropId, type Award } from '@game/common/data/props';
import type { Draft, TicketMallExchangeResp } from '@game/common/proto';
import type { Player } from '../accounts/Player';
import type { Period } from '../calendar/Calendar';
import type { Occasion } from '../calendar/Occasion';
import { Refusal, refusalOf } from '../core/Refusal';
import type { World } from '../core/World';
import { areUseless, checkUse } from './ofUse';
import { isOfferedTickets, moneyFor, sellsTickets, TICKETS_PER_YUAN } from './prices';

const MOST_AT_ONCE = 999;

export interface Pack {
  /** "SC_" and its price for beans, "ticket_…" for tickets, "DJ_…" for all else. */
  cid: string;
  name: string;
  /** In tickets. A pack of tickets is always paid in money: its price is in yuan. */
  price: number;
  /** The first award is what players buy the pack for: a player who can't use it is not sold the pack. */
  awards: readonly Award[];
  limit?: { times: number; per: Period };
  /** It is sold only while this runs. */
  during?: Occasion;
  /** The feature sells it for tickets by a command of its own, on every channel. The common command refuses it. */
  hasOwnCommand?: boolean;
  /** Runs before the payment, and throws a `Refusal` when the player may not have that many. */
  check?(player: Player, times: number): void;
  onBought?(player: Player, purchase: Purchase): void;
}

const purposeOf = ({ awards }: Pack) => awards.slice(0, 1);

export interface Purchase {
  readonly pack: Pack;
  readonly times: number;
  /** What was paid in money; 0 when it was tickets. */
  readonly money: number;
  /** The prop id of the double card that the buyer wants to use, if any. */
  readonly doubleCard?: number;
  /** What the buyer gets. The hook `buying` may add to it. */
  readonly awards: Award[];
  /** More fields of the reply to a purchase for tickets. */
  readonly receipt: Draft<TicketMallExchangeResp>;
}

interface Charge {
  goods: readonly Award[];
  costs: readonly Award[];
  times?: number;
}

/** The catalogue of packs. Every feature sells through it, since the client buys all packs with one command. */
export class Mall {
  /** Some orders for money name no pack. The packs in this list are told by their price. */
  readonly unnamed: Pack[] = [];
  private readonly byId = new Map<string, Pack>();

  constructor(private readonly world: World) {}

  get packs(): Pack[] {
    return [...this.byId.values()];
  }

  offer(...packs: Pack[]): void {
    for (const pack of packs) {
      if (this.byId.has(pack.cid)) throw new Error(`The pack "${pack.cid}" is offered twice`);
      this.byId.set(pack.cid, pack);
    }
  }

  get(cid: string): Pack {
    const pack = this.byId.get(cid);
    if (!pack) throw new Refusal('商品不存在');
    return pack;
  }

  /** How many the player has bought within the period of its limit, or else within the run that sells it, or ever. */
  bought(player: Player, cid: string): number {
    const pack = this.byId.get(cid);
    return this.world.tally.count(player, pack?.limit?.per ?? pack?.during ?? 'life', 'packs', { kinds: [cid] });
  }

  isOfUse(player: Player, cid: string): boolean {
    return !areUseless(this.world, player, purposeOf(this.get(cid)));
  }

  /** Whether the player could buy one now, if he had the price. A page that offers a pack asks this. */
  sells(player: Player, cid: string): boolean {
    return refusalOf(() => this.check(player, this.get(cid), 1)) === undefined;
  }

  /** How many more the player may buy, as the pages show it: none of a pack that he can't use. */
  left(player: Player, cid: string): number {
    return this.isOfUse(player, cid) ? this.withinLimit(player, this.get(cid)) : 0;
  }

  /** Sells for tickets and returns what the player got. */
  sell(player: Player, cid: string, times: number, doubleCard?: number, receipt = {}): Award[] {
    const pack = this.get(cid);
    if (sellsTickets(pack)) throw new Refusal('商品不存在');
    this.check(player, pack, times);
    player.wallet.take({ id: PropId.TICKET, count: pack.price * times });
    return this.deliver(player, { pack, times, money: 0, doubleCard, receipt });
  }

  /**
   * Sells, for tickets, a pack whose contents its feature has drawn or let the player choose. Returns what the player
   * got, with all bonuses.
   */
  sellFilled(player: Player, { cid, price }: Pick<Pack, 'cid' | 'price'>, awards: readonly Award[]): Award[] {
    player.wallet.take({ id: PropId.TICKET, count: price });
    return this.deliver(player, { pack: { cid, name: '', price, awards }, times: 1, money: 0, receipt: {} });
  }

  /**
   * Takes the price of goods that the feature hands out itself. A player who can't use the goods is refused, so a page
   * must ask `areUseless` before it offers them. Goods that cost tickets count as a pack for the tasks.
   */
  charge(player: Player, kind: string, { goods, costs, times = 1 }: Charge): void {
    checkUse(this.world, player, goods);
    player.wallet.take(...costs);
    if (costs.some(({ id }) => id === PropId.TICKET)) this.world.tally.add(player, 'packs', times, { kind });
  }

  /** Sells a pack for money that has been paid, and returns what the player got. */
  sellForMoney(player: Player, pack: Pack, money: number): Award[] {
    this.checkCommand(pack);
    if (money !== moneyFor(pack)) throw new Refusal('支付金额有误');
    this.check(player, pack, 1);
    // Players on a channel without tickets must be able to reach the awards for spent tickets, too.
    if (!sellsTickets(pack) && !isOfferedTickets(this.world, player))
      this.world.tally.add(player, 'spent', money * TICKETS_PER_YUAN, { kind: PropId.TICKET });
    return this.deliver(player, { pack, times: 1, money, receipt: {} });
  }

  /** Refuses a pack that has a command of its own. The commands that all packs share call this. */
  checkCommand({ hasOwnCommand }: Pack): void {
    if (hasOwnCommand) throw new Refusal('请在活动中购买该商品');
  }

  private withinLimit(player: Player, { cid, limit }: Pack): number {
    return (limit?.times ?? Infinity) - this.bought(player, cid);
  }

  private check(player: Player, pack: Pack, times: number): void {
    if (!Number.isInteger(times) || times < 1 || times > MOST_AT_ONCE) throw new Refusal('数量有误');
    pack.during?.check(player);
    if (times > this.withinLimit(player, pack)) throw new Refusal('已达购买上限');
    pack.check?.(player, times);
    checkUse(this.world, player, purposeOf(pack));
  }

  private deliver(player: Player, order: Omit<Purchase, 'awards'>): Award[] {
    const { hooks, tally } = this.world;
    const { pack, times } = order;
    const purchase = { ...order, awards: pack.awards.map(({ id, count }) => ({ id, count: count * times })) };
    hooks.emit('buying', player, purchase);
    player.wallet.give(...purchase.awards);
    tally.add(player, 'packs', times, { kind: pack.cid });
    pack.onBought?.(player, purchase);
    hooks.emit('bought', player, purchase);
    return purchase.awards;
  }
}
