import { ROOM_KINDS, type RoomKind } from '@game/common/data/rooms';
import { markedBeans } from '@game/common/markedBeans';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Timer } from '../../core/environment';
import { colored } from '../../core/markup';
import { feature } from '../../feature';
import { bestRoomFor, isListed } from '../../room/RoomRules';
import type { Seat } from '../../room/Seat';

const AFTER_MS = 180_000;

const red = (text: string | number) => colored('#d9342b', text);

/** Offers to take the player to another room. */
export function recommendRoom(seat: Seat, { name }: RoomKind, why: string, question: string): void {
  seat.push(CmdCode.HIGH_LEVEL_ROOM_RECOMMEND, buildProto.RoomRecommendAlertMsg, {
    tips: JSON.stringify([why, question]),
    newRoomName: name[0],
  });
}

/** Once a day, points a player who stays in a room that he has outgrown to the best that he can afford. */
export const roomAdvice = feature('roomAdvice', ({ when, state, world }) => {
  const todayOf = state(() => ({ isAdvised: false }), { per: 'day' });
  const waits = new WeakMap<Seat, Timer>();

  function advise(seat: Seat): void {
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

  when('enterRoom', seat => {
    if (isListed(seat.room.kind) && !waits.has(seat))
      waits.set(
        seat,
        world.timers.after(AFTER_MS, () => advise(seat)),
      );
  });
  when('leaveRoom', seat => waits.get(seat)?.cancel());
});
