import { type Award, PropId, score } from '@game/common/data/props';
import { PACK_PREFIXES } from '@game/common/ids';
import { props } from '@game/common/props/coupons';
import type { Player } from '../accounts/Player';

export const sellsBeans = (cid: string): boolean => cid.startsWith(PACK_PREFIXES.CHARGE_SCORE_PREFIX);

/** The prop id of a card that the player could use on the pack, or 0. */
export function doubleCardFor({ wallet }: Player, cid: string): number {
  const { id } = props.DOUBLE_CARD;
  return sellsBeans(cid) && wallet.count(id) > 0 ? id : 0;
}

/** Makes the beans of a purchase more, so that they stay one award. */
export function addBeans(awards: Award[], beans: number): void {
  const index = awards.findIndex(({ id }) => id === PropId.SCORE);
  awards[index] = score(awards[index].count + Math.floor(beans));
}
