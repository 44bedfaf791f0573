import { ROOM_KINDS, type RoomKind } from '@game/common/data/rooms';
import { markedBeans } from '@game/common/markedBeans';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import type { Timer } from '../../core/environment';
import { colored } from '../../core/markup';
import { isGuided } from '../../families/guidance';
import { feature } from '../../feature';
import { bestRoomFor, isContest, isListed, roomThatLasts } from '../../room/RoomRules';
import type { Seat } from '../../room/Seat';
import { hasOpenSea } from '../../room/Skills';

const AFTER_MS = 180_000;
/** How long a newcomer tries the room to which his guide has led, from his first shot. */
const TRIAL_MS = 60_000;

/** The cheaper room in which the game has advised each player to save his beans. */
const refuges = new WeakMap<Player, RoomKind>();

const red = (text: string | number) => colored('#d9342b', text);

/** Offers to take the player to another room. */
function recommendRoom(seat: Seat, kind: RoomKind, why: string, question: string): void {
  seat.push(CmdCode.HIGH_LEVEL_ROOM_RECOMMEND, buildProto.RoomRecommendAlertMsg, {
    tips: JSON.stringify([why, question]),
    newRoomName: kind.name[0],
  });
  seat.room.world.hooks.emit('roomRecommended', seat.player, kind);
}

/**
 * In a dear room, relief or a newcomer's purse pays for a few shots at most, so this recommends a cheaper one. A player
 * isn't called away from a rented room. Returns whether there was a cheaper one to recommend.
 */
export function recommendAffordable(seat: Seat): boolean {
  const { kind } = seat.room;
  const other = roomThatLasts(seat.player);
  const [price, otherPrice] = [kind, other].map(({ multiples }) => multiples[0]);
  if (isContest(kind) || !hasOpenSea(seat) || kind.isOneTable || otherPrice >= price) return false;
  refuges.set(seat.player, other);
  recommendRoom(
    seat,
    other,
    `${kind.name}每炮至少${markedBeans(price)}幸运豆`,
    `${other.name}每炮${markedBeans(otherPrice)}幸运豆起，要去看看吗？`,
  );
  return true;
}

/** Recommends a cheaper room, after a play if need be. It doesn't wait for a boss: the rest would be spent on him. */
export const leadWhereItLasts = (seat: Seat): void => seat.holds.afterPlay(recommendAffordable);

/** Once a day, points a player who stays in a room that he has outgrown to the best that he can afford. */
export const roomAdvice = feature('roomAdvice', ({ when, state, world }) => {
  const todayOf = state(() => ({ isAdvised: false }), { per: 'day' });
  const waits = new WeakMap<Seat, Timer>();
  /** Where a guide has ended and no shot has been fired since. */
  const untried = new WeakSet<Seat>();

  function advise(seat: Seat): void {
    // The player is in a fight, which may end later.
    if (seat.isBoundToSea) return adviseAfter(seat, AFTER_MS, advise);
    const better = bestRoomFor(seat.player);
    if (ROOM_KINDS.indexOf(better) <= ROOM_KINDS.indexOf(seat.room.kind) || todayOf(seat.player).isAdvised) return;
    todayOf(seat.player).isAdvised = true;
    recommendRoom(
      seat,
      better,
      `您的实力已经超出${seat.room.kind.name}啦！`,
      `${red(better.name)}最高可用${red(`${markedBeans(better.multiples.at(-1) ?? 0)}倍`)}炮，收获更大，要去看看吗？`,
    );
  }

  function adviseAfter(seat: Seat, ms: number, advice: (seat: Seat) => void): void {
    waits.get(seat)?.cancel();
    waits.set(
      seat,
      // Advice that comes by itself never parts two players, who may be friends.
      world.timers.after(ms, () =>
        seat.opposite?.isRobot === false ? adviseAfter(seat, AFTER_MS, advice) : advice(seat),
      ),
    );
  }

  when('enterRoom', seat => {
    if (isListed(seat.room.kind) && !waits.has(seat)) adviseAfter(seat, AFTER_MS, advise);
  });
  when('leaveRoom', seat => waits.get(seat)?.cancel());

  // A player who follows the advice hasn't chosen that room. When he has recovered, pages lead him by his purse again.
  when('comesIn', ({ player, room }) => {
    if (refuges.get(player) === room.kind) player.record.hallRoom = undefined;
    refuges.delete(player);
  });

  // The guide leads every newcomer to the hundred-cannon room, where few of them can stay.
  when('guideStep', player => {
    const seat = world.rooms.seatOf(player);
    if (seat && !isGuided(player)) untried.add(seat);
  });
  when('fire', seat => untried.delete(seat) && adviseAfter(seat, TRIAL_MS, leadWhereItLasts));
});
