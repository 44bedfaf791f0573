import { HonourNobleEnum, NobleNotice, NoticeReach, UNLIMITED } from '@game/common/data/nobles';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import type { Profile } from '../../company/Profile';
import { profileOf } from '../../company/Profile';
import { nobleRankOf, RANKS } from '../../families/nobleRanks';
import { feature } from '../../feature';
import { isContest, type RoomRules } from '../../room/RoomRules';
import type { Seat } from '../../room/Seat';
import { ClubRoom } from '../clubs/clubs/Clubs';

/** A noble gets this long to lock the opposite seat before a robot takes it. */
const TIME_TO_LOCK_MS = 15_000;
const ARRIVAL_EVERY_MS = 240_000;

/** The button of a player without a rank only leads to the ranks. "0/0" on it would tell him nothing. */
const UNCOUNTED = { totalTimes: UNLIMITED, remainTimes: UNLIMITED };

/** Whether a noble can lock the seat opposite. He can't where a club, a contest or an owner decides who sits there. */
const isLockable = (kind: RoomRules) => kind.robots !== false && kind.serverId !== ClubRoom.FISHERY && !isContest(kind);

/** What nobles may do outside their centre: be announced, and keep a room to themselves. */
export const noblesAbroad = feature('noblesAbroad', ({ world, when, onSeat, state, cue }) => {
  const locksOf = state(() => ({ used: 0 }), { per: 'month' });
  const rankOf = (player: Player) => nobleRankOf(world, player);

  function announce(hearers: readonly Player[], type: number, { nickname, avatar }: Profile, nobleLv: number): void {
    for (const hearer of hearers)
      hearer.push(CmdCode.NOBLE_NOTICE, buildProto.NobleNoticeRes, { type, nickname, headImage: avatar, nobleLv });
  }

  function announceStranger(hearers: readonly Player[], type: number): void {
    const { GONGJUE, GUOWANG, HUANGDI } = HonourNobleEnum;
    announce(hearers, type, world.dice.pick(world.company.all), world.dice.pick([GONGJUE, GUOWANG, HUANGDI]));
  }

  function usesOf(player: Player) {
    const totalTimes = RANKS[rankOf(player)].seatLocks;
    return { totalTimes, remainTimes: totalTimes === UNLIMITED ? UNLIMITED : totalTimes - locksOf(player).used };
  }

  /** Whether the seat shows the lock. Players without a rank see it, too, if they have paid before. */
  const isOfferedLock = ({ player, room }: Seat) =>
    isLockable(room.kind) && (rankOf(player) > 0 || player.record.vip > 0);

  when('comesOnline', player => {
    if (RANKS[rankOf(player)].reach !== NoticeReach.GAME) return;
    announce(
      world.accounts.online.filter(other => other !== player),
      NobleNotice.GAME,
      profileOf(player),
      rankOf(player),
    );
  });

  when('enterRoom', seat => {
    if (rankOf(seat.player) > 0 && isLockable(seat.room.kind)) seat.room.delayRobot(seat, TIME_TO_LOCK_MS);
  });
  when('comesIn', ({ player, room }) => {
    const lv = rankOf(player);
    if (RANKS[lv].reach)
      announce(
        room.humans.map(seat => seat.player),
        NobleNotice.ROOM,
        profileOf(player),
        lv,
      );
  });

  if (world.options.robots !== false)
    world.timers.every(ARRIVAL_EVERY_MS, () => announceStranger(world.accounts.online, NobleNotice.GAME));
  cue('a noble comes online', player => announceStranger([player], NobleNotice.GAME));
  cue('a noble enters the room', player => announceStranger([player], NobleNotice.ROOM));

  onSeat(CmdCode.NOBLE_QUERY_BAN_INFO, { reply: buildProto.NobleBanInfoRes }, ({ seat, player, reply }) => {
    const lv = rankOf(player);
    const { isLocked } = seat.room;
    reply({ showLock: isOfferedLock(seat), lv, isLocked, ...(lv > 0 ? usesOf(player) : UNCOUNTED) });
  });

  onSeat(CmdCode.NOBLE_BAN_SEAT, { reply: buildProto.NobleBanRes }, ({ seat, player, reply }) => {
    const { room } = seat;
    if (!room.isLocked && !seat.opposite && isOfferedLock(seat) && usesOf(player).remainTimes !== 0) {
      locksOf(player).used++;
      room.lock(player);
    }
    reply({ success: room.isLocked, ...usesOf(player) });
  });
});
