/*
 * Handles each catch in two parts: the first fish of a haul gets the full roll, and fish taken
 * along go through `rollBorne`. Both end in `show`, which broadcasts awards if there are any and
 * then emits 'dropsShown' in either case. Robots get no awards, but their catches still raise the
 * events.
 */
import type { Award } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import { feature } from '../../feature';
import type { Haul } from '../../room/Haul';
import type { Fish } from '../../room/Sea';
import type { Seat } from '../../room/Seat';

/** Rolls the drops that features have declared for the caught fish, and shows them to both seats. */
export const drops = feature('drops', ({ when, world }) => {
  function roll(seat: Seat, { fish: [first, ...takenAlong] }: Haul): void {
    const awards = seat.isRobot ? [] : world.drops.roll(seat, first);
    // Emitted before 'dropsShown', and for the first fish alone. The cave hands out its swords on
    // this event.
    if (awards.length === 0) world.hooks.emit('droppedNothing', seat, first.fish);
    show(seat, first.fish, awards);
    for (const caught of takenAlong) show(seat, caught.fish, seat.isRobot ? [] : world.drops.rollBorne(seat, caught));
  }

  function show(seat: Seat, fish: Fish, awards: readonly Award[]): void {
    if (awards.length > 0) tell(seat, fish, awards);
    world.hooks.emit('dropsShown', seat, fish);
  }

  function tell({ room, chair, player: { wallet } }: Seat, fish: Fish, awards: readonly Award[]): void {
    room.broadcast(CmdCode.GAMESERVER_PROPDROP, buildProto.GameServerPropDropResp, {
      charid: chair,
      propDrop: [{ fishid: fish.id, dropItem: awards.map(({ id, count }) => ({ itmeId: id, count })) }],
      treasureUpdate: wallet.totalsOf(...awards),
    });
  }

  when('caught', roll, { robots: true });
});
