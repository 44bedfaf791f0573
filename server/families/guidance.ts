import { GuideKind } from '@game/common/data/guides';
import type { Award } from '@game/common/data/props';
import type { Player } from '../accounts/Player';
import type { GuideRecord } from '../accounts/PlayerRecord';

export const FINISHED = -1;
/** The main-list guide goes on after the recorded step. This step lies before its first one. */
const BEFORE_MAIN_GUIDE = 200;

export const freshGuide = (type: number): GuideRecord => ({
  type,
  step: type === GuideKind.mainList ? BEFORE_MAIN_GUIDE : 0,
  done: [],
});

export const guideTypeOf = ({ record }: Player) => record.guide?.type ?? GuideKind.itemList;

/** The last step of the new-player guide that the client has reported for the player. */
export const stepOf = ({ record }: Player) => record.guide?.step ?? FINISHED;

/** Whether the player has still to finish the new-player guide. His seat knows whether it leads him in a room. */
export const isGuided = (player: Player) => stepOf(player) !== FINISHED;

/** Whether the player has still to see a guide. `id` is that of a group of module steps or of a prop guide. */
export const isGuideDue = ({ record }: Player, id: number) => record.guide?.done.includes(id) === false;

export function finishGuide(player: Player, id: number): void {
  if (isGuideDue(player, id)) player.record.guide?.done.push(id);
}

/** When a guide has the player pay for something, this gives him what he lacks of the price. */
export function grantPrice(player: Player, { id, count }: Award): void {
  const lack = count - player.wallet.count(id);
  if (lack <= 0) return;
  player.wallet.give({ id, count: lack });
  player.pushBelongings();
}
