import { propRecordOf } from '@game/common/data/catalogue';
import { type Award, USE_OPERATION } from '@game/common/data/props';
import type { Player } from '../accounts/Player';

/** A prop as the backpack lists it. */
export function packageItemOf({ id, count }: Award) {
  const { quality = 0, type, stackable, canCompose } = propRecordOf(id) ?? {};
  return { id, count, quantity: `${quality}`, type, stackable, compose: Boolean(canCompose) };
}

/** The reply to the use of a prop: what it has brought besides beans, and how much the player has now. */
export function useReply({ wallet }: Player, itemid: number, gains: readonly Award[] = []) {
  return {
    type: USE_OPERATION,
    itemid,
    score: wallet.score,
    items: gains.map(packageItemOf),
    treasureUpdate: wallet.totalsOf({ id: itemid }, ...gains),
  };
}
