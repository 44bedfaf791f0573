/*
 * Sets up every play in PLAYS and joins them into one, with a page that lists their states. Set-up
 * happens for all plays at once, whatever the day, and the opening day is checked for each player
 * when a turn or a red dot is asked for.
 */
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../../accounts/Player';
import type { EventKit } from '../../../families/event';
import { Refusal } from '../../../feature';
import type { Play, Turn } from './Play';
import { isOpen, PLAYS, statusOf } from './plays';

/** The seven plays, each of which opens on its day. */
export function playCalendar(kit: EventKit): Play {
  const plays = PLAYS.map((plan, index) => ({ plan, type: index + 1, play: plan.setUp(kit) }));
  const isDue = (player: Player, { plan, play }: (typeof plays)[number]) =>
    isOpen(kit, player, plan) && play.isDue(player);

  kit.page(CmdCode.DRAGON_PARTY_PAGE, buildProto.DragonNewYearPartyPage, player => ({
    party: plays.map(play => ({
      type: play.type,
      name: play.plan.name,
      status: statusOf(kit, player, play.plan),
      rp: isDue(player, play),
    })),
  }));
  // All turns end up in one table keyed by option, so two plays must not share an option, or the
  // later one would replace the earlier.
  const turns = plays.flatMap(({ plan, play }) =>
    Object.entries(play.turns).map(([option, turn]): [string, Turn] => [
      option,
      (player, param) => {
        if (!isOpen(kit, player, plan)) throw new Refusal('玩法暂未开启');
        return turn(player, param);
      },
    ]),
  );
  return { isDue: player => plays.some(play => isDue(player, play)), turns: Object.fromEntries(turns) };
}
