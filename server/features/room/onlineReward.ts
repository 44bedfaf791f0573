import { ONLINE_AWARD_SOURCE } from '@game/common/data/artifacts';
import { type Award, PropId, score } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { beanGainOf } from '../../families/beanPacks';
import { feature } from '../../feature';
import type { Seat } from '../../room/Seat';

const STEPS: [minutes: number, award: Award][] = [
  [1, score(1000)],
  [5, score(3000)],
  [15, { id: PropId.TICKET, count: 30 }],
  [30, { id: PropId.LUCKY_CHEST, count: 1 }],
  [60, { id: PropId.DIAMOND, count: 15 }],
  [90, score(30_000)],
];

/** The tally books time second by second, so it may be that far behind the client's count-down. */
const LAG_SECONDS = 1;

/** Rewards for the time that a player spends in rooms each day. */
export const onlineReward = feature('onlineReward', ({ onSeat, when, state, world }) => {
  const dayOf = state(() => ({ claimed: 0 }), { per: 'day' });

  function leftSecondsOf(player: Player): number {
    const [minutes] = STEPS.at(dayOf(player).claimed) ?? [0];
    return Math.max(0, Math.ceil(minutes * 60 - world.tally.count(player, 'day', 'playedMs') / 1000));
  }

  function pushPage(seat: Seat): void {
    const { claimed } = dayOf(seat.player);
    seat.push(CmdCode.ONLINE_AWARD_PAGE, buildProto.OnlineAwardPageInfoResp, {
      leftSeconds: leftSecondsOf(seat.player),
      itemList: STEPS.map(([minutes, { id, count }], index) => ({
        minutes,
        status: Number(index < claimed),
        itemId: id,
        itemCount: count,
      })),
    });
  }

  // The reward's button lies in the room's activity list.
  when('configure', config => (config.feature_room_huodong = 1));
  when('enterRoom', pushPage);

  const messages = { request: buildProto.OnlineAwardPrizeReq, reply: buildProto.OnlineAwardPrizeResp };
  onSeat(CmdCode.ONLINE_AWARD_PRIZE, messages, ({ seat, player, request, reply }) => {
    const [minutes, listed] = STEPS.at(dayOf(player).claimed) ?? [];
    if (!listed || minutes !== request.minutes || leftSecondsOf(player) > LAG_SECONDS) {
      reply({ errMsg: '该奖励现在不能领取' });
      return pushPage(seat);
    }
    dayOf(player).claimed++;
    const gain = listed.id === PropId.SCORE ? beanGainOf(world, player, ONLINE_AWARD_SOURCE) : 0;
    const award = { id: listed.id, count: Math.round(listed.count * (1 + gain)) };
    player.wallet.give(award);
    reply({ award, totalScore: player.wallet.score, leftSeconds: leftSecondsOf(player) });
    if (award.id === PropId.TICKET) player.pushBackpack();
  });
});
