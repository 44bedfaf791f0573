import { score } from '@game/common/data/props';
import { canLiveOnBank, RELIEF_TIERS, reliefAt, ShareResult } from '@game/common/data/relief';
import { ROOM_KINDS } from '@game/common/data/rooms';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { feature } from '../../feature';
import type { Seat } from '../../room/Seat';
import { leadWhereItLasts, recommendAffordable } from '../hall/roomAdvice';
import { offersTaken } from './giftPacks';

/** The seconds before the day's first relief, its second, and so on. */
const WAIT_SECONDS = [5, 10, 20, 30, 45];
const NONE = -1;

const tierOf = ({ record }: Player) => reliefAt(record.vip);
const isBroke = ({ player: { wallet }, multiple }: Seat) =>
  wallet.score < multiple && !canLiveOnBank(wallet.score, wallet.bank);

/** Free gold for a player who can't pay his next shot, each time after a short wait. */
export const relief = feature('relief', ({ onPlayer, onSeat, state, world: { clock }, world }) => {
  const dayOf = state(() => ({ done: 0, hasShared: false, isLed: false }), { per: 'day' });
  /** Midnight doesn't end a wait, so a player who has waited gets his relief. */
  const waitOf = state(() => ({ readyAt: 0 }), { key: 'wait' });

  /** The wait begins when the player first asks, and asking again doesn't prolong it. */
  function secondsToWait(player: Player): number {
    const wait = waitOf(player);
    wait.readyAt ||= clock.now() + 1000 * WAIT_SECONDS[Math.min(dayOf(player).done, WAIT_SECONDS.length - 1)];
    return Math.max(0, Math.ceil((wait.readyAt - clock.now()) / 1000));
  }

  const hasTakeLeft = (player: Player) => dayOf(player).done < tierOf(player).takes;

  /** Recommends a cheaper room. A player who has declined isn't asked again that day. */
  function leadOnce(seat: Seat): void {
    const day = dayOf(seat.player);
    day.isLed ||= recommendAffordable(seat);
  }

  const told = new WeakSet<Seat>();
  /** Recommends the room with the cheapest shots when there is no more relief today, since the rest may last there. */
  function leadWithRest(seat: Seat): void {
    const [{ multiples }] = ROOM_KINDS;
    if (told.has(seat) || hasTakeLeft(seat.player) || seat.player.wallet.score < multiples[0]) return;
    told.add(seat);
    leadWhereItLasts(seat);
  }

  onSeat(CmdCode.RELIEF_QUERY, { reply: buildProto.TakeGoldUserInfoResp }, ({ player, seat, reply }) => {
    const { wallet } = player;
    const hasSavings = canLiveOnBank(wallet.score, wallet.bank);
    const description = {
      // At the end of a wait the client expects relief, so without relief there is no wait.
      nextTakeSeconds: hasTakeLeft(player) && !hasSavings ? secondsToWait(player) : 0,
      reliefDoneCount: dayOf(player).done,
      reliefTotalCount: tierOf(player).takes,
      bankScore: wallet.bank,
      ...offersTaken(world, player),
    };
    // This may start an offer, which a player who has come by gold meanwhile isn't shown.
    if (isBroke(seat)) world.hooks.emit('describeRelief', description, player);
    reply(description);
    if (isBroke(seat) && !hasSavings) leadWithRest(seat);
  });

  onPlayer(CmdCode.GET_RELIEF_GOLD_INFO, { reply: buildProto.GetReliefGoldInfoResp }, ({ player, reply }) => {
    const tier = tierOf(player);
    const next = RELIEF_TIERS.find(({ vip }) => vip > tier.vip);
    reply({
      doneCount: dayOf(player).done,
      totalCount: tier.takes,
      canTakeScoreCount: tier.gold,
      nextVip: next?.vip ?? NONE,
      nextVipTotalCount: next?.takes,
      nextVipCanTakeScoreCount: next?.gold,
    });
  });

  onSeat(CmdCode.TAKE_GOLD, { reply: buildProto.TakeGoldResp }, ({ player, seat, reply }) => {
    const { wallet } = player;
    const { takes, gold } = tierOf(player);
    const isDue = isBroke(seat) && hasTakeLeft(player) && secondsToWait(player) === 0;
    if (!isDue) return reply({ totalCount: takes, takeCount: NONE, goldless: wallet.score });
    const day = dayOf(player);
    day.done++;
    waitOf(player).readyAt = 0;
    wallet.give(score(gold));
    reply({ totalCount: takes, takeCount: day.done, goldless: wallet.score, takescore: gold });
    seat.holds.afterPlay(leadOnce);
  });

  // Once a day, a share brings relief without a wait. It doesn't count as one of the day's.
  onSeat(CmdCode.SHARE_FROM_RELIEF, { reply: buildProto.CodeAndMessageResp }, ({ player, seat, reply }) => {
    const [day, { gold }] = [dayOf(player), tierOf(player)];
    if (!isBroke(seat) || day.hasShared) return reply({ code: ShareResult.nothing });
    day.hasShared = true;
    player.wallet.give(score(gold));
    reply({ code: ShareResult.gold, message: `${gold}` });
    seat.holds.afterPlay(leadOnce);
  });
});
