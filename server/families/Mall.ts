import { PropId, type Award } from '@game/common/data/props';
import { PACK_PREFIXES } from '@game/common/ids';
import type { Player } from '../accounts/Player';
import { Refusal } from '../core/Refusal';
import { multiplied } from './awards';

export interface Pack {
  cid: string;
  name: string;
  /** In tickets; a pack of tickets costs money. */
  price: number;
  awards: readonly Award[];
  /** Runs before the payment: throws a `Refusal` when the player may not have that many. */
  check?(player: Player, times: number): void;
  onBought?(player: Player, times: number): void;
}

/** The catalogue of packs. Every feature sells through it, since the client buys all packs with one command. */
export class Mall {
  /** What an order for money buys when it names no pack. */
  unnamed?: Pack;
  private readonly byId = new Map<string, Pack>();

  get packs(): Pack[] {
    return [...this.byId.values()];
  }

  offer(...packs: Pack[]): void {
    for (const pack of packs) {
      if (this.byId.has(pack.cid)) throw new Error(`The pack "${pack.cid}" is offered twice`);
      this.byId.set(pack.cid, pack);
    }
  }

  /** Sells for tickets and returns what the player got. */
  sell(player: Player, cid: string, times: number): Award[] {
    const pack = this.byId.get(cid);
    if (!pack || cid.includes(PACK_PREFIXES.CHARGE_GIFT_PREFIX)) throw new Refusal('商品不存在');
    const awards = multiplied(pack.awards, times);
    pack.check?.(player, times);
    player.wallet.take({ id: PropId.TICKET, count: pack.price * times });
    player.wallet.give(...awards);
    pack.onBought?.(player, times);
    return awards;
  }
}
