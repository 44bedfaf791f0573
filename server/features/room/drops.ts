import { buildProto, CmdCode } from '@game/common/proto';
import { feature } from '../../feature';
import type { Haul } from '../../room/Haul';
import type { Seat } from '../../room/Seat';

/** Rolls the drops that features have declared for the fish that was hit, and shows them to both seats. */
export const drops = feature('drops', ({ when, world }) => {
  function roll(seat: Seat, { fish: [{ fish }] }: Haul): void {
    const awards = seat.isRobot ? [] : world.drops.roll(seat, fish);
    if (awards.length === 0) return world.hooks.emit('droppedNothing', seat, fish);
    const { wallet } = seat.player;
    seat.room.broadcast(CmdCode.GAMESERVER_PROPDROP, buildProto.GameServerPropDropResp, {
      charid: seat.chair,
      propDrop: [{ fishid: fish.id, dropItem: awards.map(({ id, count }) => ({ itmeId: id, count })) }],
      treasureUpdate: { score: wallet.score, toolsChange: awards.map(({ id }) => ({ id, count: wallet.count(id) })) },
    });
  }

  when('caught', roll, { robots: true });
});
