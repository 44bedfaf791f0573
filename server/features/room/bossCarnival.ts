/*
 * Opens one room whose shots feed a shared prize pool and whose catches fill a bar for each
 * player. A shot adds 3% of its stake to the pool, hits are withheld by the same share, and a
 * catch moves the bar through `advance` after the room has been told the pool's present value. The
 * award command cashes in a full bar and takes the prize out of the same pool. `day` is shared by
 * everybody, while `barOf` belongs to the player.
 */
import { score } from '@game/common/data/props';
import { CARNIVAL } from '@game/common/data/bossCarnival';
import { buildProto, CmdCode } from '@game/common/proto';
import { HOUR_MS, startOfDay } from '@game/common/days';
import type { Player } from '../../accounts/Player';
import { feature, Refusal } from '../../feature';
import { fortuneCards } from '../../families/fortuneCards';
import { takeFullBar } from '../../families/fullBar';
import { roomPlay } from '../../families/roomPlay';
import { withhold } from '../../room/catches';
import { valueOfHaul } from '../../room/Haul';
import { stakeOf } from '../../room/Magazine';
import { turnedAway } from '../../room/RoomRules';
import type { Seat } from '../../room/Seat';
import { CASTS } from '../../room/Stock';
import { seatForCue, VETERAN } from '../../scenarios/Scenario';

export const CARNIVAL_ROOM = {
  typeId: 10,
  serverId: 1001,
  name: 'BOSS狂欢场',
  minScore: 200_000,
  multiples: [1000, 2000, 3000, 5000, 8000, 10_000],
  expRate: 2,
  minVip: 1,
};
/** The room is closed during these hours of the night. */
const [CLOSES_AT, OPENS_AT] = [3, 6];
const BIG_FISH = [18, 19, 21, 23, 75];
/** The pool begins anew each day. `perSecond` is what the other tables feed it. */
const POOL = { seed: 20_000_000, perSecond: 437, shareOfStakes: 0.03 };

/**
 * Catches fill a bar by what they pay in multiples of their stake. A skill's stake is that of the hits that charged it,
 * and a missile's its beans. A full bar is a draw from the room's pool, at the average stake of those catches.
 */
export const bossCarnival = feature('bossCarnival', kit => {
  const { world, when, onPlayer, onSeat } = kit;
  const isCarnival = roomPlay(kit, 'B');
  const cards = fortuneCards(kit, { rooms: [CARNIVAL_ROOM.serverId], kinds: BIG_FISH });
  // `stakes` sums worth times stake, so dividing it by `worth` gives an average weighted by worth.
  // 100 worth at 1,000 and 300 at 5,000 make 1,600,000 over 400, an average of 4,000.
  const barOf = kit.state(() => ({ worth: 0, stakes: 0 }));
  // `fed` is what shots have added less what prizes have taken, so it may fall below zero.
  const day = kit.shared(() => ({ fed: 0, neverCloses: false }), { per: 'day' });

  const msOfDay = () => world.clock.now() - startOfDay(world.today());
  // At 02:00 this is 0 and at 04:30 an hour and a half. From 06:00 on the difference is no longer
  // positive, and `Math.max` makes it 0.
  const msUntilOpen = () =>
    day().neverCloses || msOfDay() < CLOSES_AT * HOUR_MS ? 0 : Math.max(0, OPENS_AT * HOUR_MS - msOfDay());
  // Worked out from the clock at each call, so no timer has to feed it. By noon, 43,200 seconds at
  // 437 have added 18,878,400 to the seed.
  const pool = () => Math.floor(POOL.seed + (POOL.perSecond * msOfDay()) / 1000 + day().fed);
  const roomInfo = (player: Player) => ({
    poolValue: pool(),
    openNow: msUntilOpen() === 0,
    openTime: `${OPENS_AT}:00开启`,
    minEnterScore: world.rooms.scoreAsked(player, CARNIVAL_ROOM),
    minEnterVip: CARNIVAL_ROOM.minVip,
    serverId: CARNIVAL_ROOM.serverId,
  });

  const progressOf = (player: Player) => Math.min(barOf(player).worth, CARNIVAL.fullBar);

  function advance(seat: Seat, worth: number, stake: number): void {
    // Both readings are capped at the full bar, so a catch that comes after it is full sends no
    // message, though its worth and stakes are still added.
    const before = progressOf(seat.player);
    const bar = barOf(seat.player);
    bar.worth += worth;
    bar.stakes += worth * stake;
    const nowProcess = progressOf(seat.player);
    if (nowProcess > before) seat.push(CmdCode.KUANG_HUAN_PROCESS, buildProto.KuangHuanProcessResp, { nowProcess });
  }

  world.rooms.open({
    ...CARNIVAL_ROOM,
    waves: { casts: [...CASTS.slice(0, 3), { weight: 20, least: 2, most: 4, kinds: BIG_FISH }] },
    admit({ record }) {
      if (msUntilOpen() > 0) throw turnedAway('BOSS狂欢尚未开启');
      if (record.vip < CARNIVAL_ROOM.minVip) throw turnedAway(`您的VIP等级不足${CARNIVAL_ROOM.minVip}级`);
    },
  });

  when('configure', config => (config.feature_bossPlay = 1));
  when('fire', (seat, shot) => isCarnival(seat) && (day().fed += stakeOf(shot) * POOL.shareOfStakes), {
    robots: true,
  });
  // The hits pay less by what the shots put into the pool.
  when('hitting', (seat, hit) => isCarnival(seat) && withhold(hit, POOL.shareOfStakes));
  when(
    'caught',
    (seat, haul) => {
      if (!isCarnival(seat)) return;
      seat.room.broadcast(CmdCode.KUANG_HUAN_POOL, buildProto.KuangHuanPoolResp, { nowPoolValue: pool() });
      const { multiple } = haul.bullet;
      // A haul of 250,000 at a multiple of 5,000 is worth 50. A remainder below one multiple is
      // dropped.
      advance(seat, Math.floor(valueOfHaul(haul) / multiple), multiple);
    },
    { robots: true },
  );

  onPlayer(CmdCode.KUANG_HUAN_ROOM_INFO, { reply: buildProto.KuangHuanRoomInfoResp }, ({ player, reply }) =>
    reply(roomInfo(player)),
  );

  onSeat(CmdCode.CS_FUKA_MAIN_PAGE, { reply: buildProto.CaiShenFuKaMainPage }, ({ player, reply }) =>
    reply({
      poolValue: pool(),
      myProcess: progressOf(player),
      maxProcess: CARNIVAL.fullBar,
      open: true,
      rule: cards.rule,
    }),
  );

  onSeat(CmdCode.KUANG_HUAN_AWARD, { reply: buildProto.KuangHuanAwardResp }, ({ player, reply }) => {
    const bar = barOf(player);
    if (bar.worth < CARNIVAL.fullBar) throw new Refusal('进度不足');
    const level = world.dice.weighted(CARNIVAL.levels);
    // The pool caps the prize, and taking the prize from `fed` lowers the pool by just that
    // amount.
    const addScore = Math.min(pool(), level.multiple * takeFullBar(bar, 'worth', CARNIVAL.fullBar));
    day().fed -= addScore;
    player.wallet.give(score(addScore));
    reply({ awardType: CARNIVAL.levels.indexOf(level) + 1, addScore, totalUserScore: player.wallet.score });
  });

  kit.scenario('bossCarnival', {
    ...VETERAN,
    about: 'The boss carnival is open, with wishes to make',
    props: cards.purse,
    // The flag lies in the shared state, so the room opens for everybody, not just for this
    // player.
    arrange: () => (day().neverCloses = true),
  });
  kit.cue('fill the carnival’s bar', player => {
    const seat = seatForCue(world, player);
    advance(seat, CARNIVAL.fullBar, seat.multiple);
  });
});
