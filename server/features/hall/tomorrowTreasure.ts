/*
 * Grants a one-time gift at a newcomer's first hall request and holds a larger treasure until a
 * later day. The handlers share one record per player: the day that the promise counts from, and
 * whether the gift and the treasure have been given. Every request derives its answer from that
 * record and today's date, so no timer is needed.
 */
import { TreasureDay } from '@game/common/data/offers';
import { score } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { brassMissiles, diamonds, freezes, locks } from '../../families/goods';
import { feature, Refusal } from '../../feature';

const WELCOME_GIFT = [score(10_000), diamonds(10), locks(3)];
const TREASURE = [score(50_000), diamonds(20), locks(5), freezes(5), brassMissiles(1)];

/** A newcomer's gift on his first day in the hall, and a treasure that it promises him for a later day. */
export const tomorrowTreasure = feature('tomorrowTreasure', ({ onPlayer, when, state, scenario, world }) => {
  const promiseOf = state((): { day: number; isKept: boolean; isWelcomed?: boolean } => ({
    day: world.today(),
    isKept: false,
  }));
  // One switch for all players, set by the scenarios below. While greets() is false, nobody gets a
  // gift and dayOf() says NONE.
  let isAskedFor = false;
  const greets = () => isAskedFor || world.scenarios.isEveryday;

  // A player welcomed on day 10 gets TOMORROW on day 10 and TODAY from day 11 on, until the
  // treasure is kept.
  function dayOf(player: Player): number {
    const { day, isKept, isWelcomed } = promiseOf(player);
    if (isKept || !greets()) return TreasureDay.NONE;
    if (day < world.today()) return TreasureDay.TODAY;
    return isWelcomed ? TreasureDay.TOMORROW : TreasureDay.NONE;
  }

  // Creates the record at registration, so that its day equals joinedDay. A record first created
  // on a later day fails that comparison in awaitsGift().
  when('register', promiseOf);

  /** Whether the newcomer's gift still waits for him, however late he comes to the hall. Older accounts get none. */
  function awaitsGift(player: Player): boolean {
    const { day, isKept, isWelcomed } = promiseOf(player);
    return greets() && !isWelcomed && !isKept && day === player.record.joinedDay;
  }

  onPlayer(CmdCode.NEW_USER_TREASURE, { reply: buildProto.NewUserTreasure }, ({ player, reply }) => {
    // The gift must be checked first: for a latecomer the recorded day is already past, and
    // dayOf() would say TODAY.
    if (!awaitsGift(player)) return reply(dayOf(player) === TreasureDay.TODAY ? { todayAward: TREASURE } : {});
    // Restarts the promise from today. Registered on day 10 and first greeted on day 12, he can
    // take the treasure from day 13.
    Object.assign(promiseOf(player), { isWelcomed: true, day: world.today() });
    player.wallet.give(...WELCOME_GIFT);
    reply({ todayAward: WELCOME_GIFT, tomorrowAward: TREASURE, gameRoom: '新手房' });
    // The gift's view shows no amounts, so they are sent.
    player.pushBelongings();
  });

  onPlayer(CmdCode.NEW_USER_TOMORROW_TREASURE, { reply: buildProto.NewUserTomorrowTreasure }, ({ player, reply }) =>
    reply({ isFirst: dayOf(player), awards: promiseOf(player).isKept ? [] : TREASURE }),
  );

  onPlayer(CmdCode.NEW_USER_TREASURE_AWARD, { reply: buildProto.GetNewUserTreasureResp }, ({ player, reply }) => {
    if (dayOf(player) !== TreasureDay.TODAY) throw new Refusal('宝藏现在不能领取');
    // From here on dayOf() says NONE, so a repeated request is refused.
    promiseOf(player).isKept = true;
    player.wallet.give(...TREASURE);
    reply({ awards: TREASURE });
  });

  scenario('newUserGift', { about: 'A first login, with its gift', arrange: () => (isAskedFor = true) });
  scenario('secondDay', {
    about: 'A newcomer who comes back for his treasure',
    age: 1,
    arrange(player) {
      isAskedFor = true;
      Object.assign(promiseOf(player), { isWelcomed: true, day: world.today() - 1 });
    },
  });
});
