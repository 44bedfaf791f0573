import type { Award } from '@game/common/data/props';
import type { Player } from '../accounts/Player';
import type { Kit } from '../feature';

interface Leftovers {
  /** When what is due lapses. */
  each: 'dayEnds' | 'weekEnds';
  title: string;
  due(player: Player): readonly Award[];
}

/** Mails what a player has earned and not claimed in time. */
export function mailLeftovers({ when, world }: Kit, { each, title, due }: Leftovers): void {
  when(each, () => {
    for (const player of world.accounts.players) {
      const awards = due(player);
      if (awards.length > 0) world.post.send(player, { title, content: ['您有未领取的奖励，请查收。'], awards });
    }
  });
}
