import { GuideKind } from '@game/common/data/guides';
import type { Award } from '@game/common/data/props';
import type { Player } from '../accounts/Player';
import type { GuideRecord } from '../accounts/PlayerRecord';

export const FINISHED = -1;
/** The main-list guide goes on after the recorded step, so it needs one before its first. */
const BEFORE_MAIN_GUIDE = 200;

export const freshGuide = (type: number): GuideRecord => ({
  type,
  step: type === GuideKind.mainList ? BEFORE_MAIN_GUIDE : 0,
  done: [],
});

export const guideTypeOf = ({ record }: Player) => record.guide?.type ?? GuideKind.itemList;

/** The last step of the new-player guide that he has reported. */
export const stepOf = ({ record }: Player) => record.guide?.step ?? FINISHED;

/** He has still to finish the new-player guide. Whether it leads him in a room, his seat knows. */
export const isGuided = (player: Player) => stepOf(player) !== FINISHED;

/** `id` is that of a group of module steps or of a prop guide. */
export const isGuideDue = ({ record }: Player, id: number) => record.guide?.done.includes(id) === false;

export function finishGuide(player: Player, id: number): void {
  if (isGuideDue(player, id)) player.record.guide?.done.push(id);
}

/** A guide that has the player pay for something gives him what he lacks of the price. */
export function grantPrice(player: Player, { id, count }: Award): void {
  const lack = count - player.wallet.count(id);
  if (lack <= 0) return;
  player.wallet.give({ id, count: lack });
  player.pushBelongings();
}
