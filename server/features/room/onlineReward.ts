import { ONLINE_AWARD_SOURCE } from '@game/common/data/artifacts';
import { type Award, PropId, score } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { beanGainOf } from '../../families/beanPacks';
import { mailLeftovers } from '../../families/leftovers';
import { feature, Refusal } from '../../feature';
import type { Seat } from '../../room/Seat';

const STEPS: [minutes: number, award: Award][] = [
  [1, score(1000)],
  [5, score(3000)],
  [15, { id: PropId.TICKET, count: 30 }],
  [30, { id: PropId.LUCKY_CHEST, count: 1 }],
  [60, { id: PropId.DIAMOND, count: 15 }],
  [90, score(30_000)],
];

/** How far the tally may be behind the client's count-down, since it books time second by second. */
const LAG_SECONDS = 1;

/** Rewards for the time that a player spends in rooms each day. */
export const onlineReward = feature('onlineReward', kit => {
  const { onSeat, when, state, world } = kit;
  const dayOf = state(() => ({ claimed: 0 }), { per: 'day' });

  function leftSecondsOf(player: Player): number {
    const [minutes] = STEPS.at(dayOf(player).claimed) ?? [0];
    return Math.max(0, Math.ceil(minutes * 60 - world.tally.count(player, 'day', 'playedMs') / 1000));
  }

  /** Each step's award as the player reads it. The page itself adds what his artifacts bring. */
  function awardsFor(player: Player): Award[] {
    const terms = { times: 1 };
    world.hooks.emit('onlineAward', terms, player);
    return STEPS.map(([, award]) => (award.id === PropId.SCORE ? score(award.count * terms.times) : award));
  }

  /** Takes the next step's award and returns it. The caller hands it to the player. */
  function take(player: Player): Award {
    const award = awardsFor(player)[dayOf(player).claimed++];
    if (award.id !== PropId.SCORE) return award;
    return score(Math.round(award.count * (1 + beanGainOf(world, player, ONLINE_AWARD_SOURCE))));
  }

  function pushPage(seat: Seat): void {
    const { claimed } = dayOf(seat.player);
    const awards = awardsFor(seat.player);
    seat.push(CmdCode.ONLINE_AWARD_PAGE, buildProto.OnlineAwardPageInfoResp, {
      leftSeconds: leftSecondsOf(seat.player),
      itemList: STEPS.map(([minutes], index) => ({
        minutes,
        status: Number(index < claimed),
        itemId: awards[index].id,
        itemCount: awards[index].count,
      })),
    });
  }

  // The reward's button lies in the room's activity list.
  when('configure', config => (config.feature_room_huodong = 1));
  when('enterRoom', pushPage);
  when('dayBegins', () => [...world.rooms.seated].forEach(pushPage));
  mailLeftovers(kit, 'day', player => {
    const awards = [];
    while (dayOf(player).claimed < STEPS.length && leftSecondsOf(player) === 0) awards.push(take(player));
    return awards;
  });

  const messages = { request: buildProto.OnlineAwardPrizeReq, reply: buildProto.OnlineAwardPrizeResp };
  onSeat(CmdCode.ONLINE_AWARD_PRIZE, messages, ({ seat, player, request, reply }) => {
    const [minutes] = STEPS.at(dayOf(player).claimed) ?? [];
    if (minutes !== request.minutes || leftSecondsOf(player) > LAG_SECONDS) {
      reply({ errMsg: Refusal.NOT_DUE_OR_MAILED });
      return pushPage(seat);
    }
    const award = take(player);
    player.wallet.give(award);
    reply({ award, totalScore: player.wallet.score, leftSeconds: leftSecondsOf(player) });
    if (award.id === PropId.TICKET) player.pushBackpack();
  });
});
