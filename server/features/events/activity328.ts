/*
 * Offers six supplies a day, each from its own hour until the next one arrives. The clock decides
 * which supply is present, and a list per player and day holds the positions of those taken. The
 * dot, the page and the award command share these two sources, so they agree on what can be
 * claimed.
 */
import { SupplyStatus } from '@game/common/data/activity328';
import { type Award, score } from '@game/common/data/props';
import { HOUR_MS, startOfDay } from '@game/common/days';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { event } from '../../families/event';
import { diamonds, freezes, lamps, locks } from '../../families/goods';
import { Refusal } from '../../feature';

/** The hour at which each supply arrives. A supply waits until the next one arrives. */
const SUPPLIES: [hour: number, award: Award][] = [
  [0, locks(2)],
  [7, score(3000)],
  [11, freezes(3)],
  [14, diamonds(5)],
  [18, score(6000)],
  [21, lamps(3)],
];

const hourText = (hour: number): string => `${hour}`.padStart(2, '0') + ':00';

/** The voyage supply station, a page of the activity centre. */
export const activity328 = event({ type: 328, name: '航海补给站', centre: true }, kit => {
  const { clock } = kit.world;
  const takenBy = kit.state((): number[] => [], { per: 'day' });
  // At 12:30 the hour is 12.5 and the last start not after it is 11, so the result is 2. The first
  // supply starts at hour 0, so there is a match from midnight on.
  const present = () => {
    const hour = (clock.now() - startOfDay(kit.world.today())) / HOUR_MS;
    return SUPPLIES.findLastIndex(([from]) => hour >= from);
  };
  const isDue = (player: Player) => !takenBy(player).includes(present());

  // A supply that was taken and one that was missed both count as over.
  function statusOf(player: Player, supply: number): number {
    if (supply > present()) return SupplyStatus.TO_COME;
    return supply === present() && isDue(player) ? SupplyStatus.DUE : SupplyStatus.OVER;
  }

  kit.dots([isDue]);
  // A supply ends where the next begins, as in 11:00-14:00, so SUPPLIES must stay in order of
  // hours. The last has no successor and ends at 24:00.
  kit.page(CmdCode.HANG_HAI_BU_JI_ZHAN_PAGE, buildProto.BuJiZhanPageResp, player => ({
    itemList: SUPPLIES.map(([from, award], supply) => ({
      timeDesc: `${hourText(from)}-${hourText(SUPPLIES[supply + 1]?.[0] ?? 24)}`,
      status: statusOf(player, supply),
      awards: [award],
    })),
  }));
  kit.onPlayer(CmdCode.HANG_HAI_BU_JI_ZHAN_AWARD, { reply: buildProto.TreasureUpdate }, ({ player, reply }) => {
    // The request names no supply: it can claim the present one, and an earlier one is lost.
    if (!isDue(player)) throw new Refusal('下一份补给还未到达');
    const [, award] = SUPPLIES[present()];
    takenBy(player).push(present());
    player.wallet.give(award);
    reply({ toolsChange: [award] });
  });
});
