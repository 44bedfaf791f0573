import { FISHNAMETYPE as Kind } from '@game/common/fish/kinds';
import { buildProto, CmdCode } from '@game/common/proto';
import { feature } from '../../feature';
import type { Room } from '../../room/Room';

const MECHAS: number[] = [Kind.RED_MECHA, Kind.BLUE_MECHA, Kind.YELLOW_MECHA];
/** No hit catches these monsters, since their battle keeps their blood. */
const MONSTERS: number[] = [Kind.POWERZHANGYU, Kind.GUANSHOUZHIWANG, Kind.GAOLINGXUEGUAI];
const SECONDS = { usual: 45, roseFinch: 107 };

/** The bosses of the plays stand in a room when they are called. Their plays decide when that is. */
export const playBosses = feature('playBosses', ({ world }) => {
  function release(room: Room, kind: number): void {
    const seconds = kind === Kind.ROSEFINCH ? SECONDS.roseFinch : SECONDS.usual;
    const onHit = MONSTERS.includes(kind) ? () => {} : undefined;
    const { id: fishId } = room.spawner.releaseBoss({ kind, seconds, pathId: 0, isStanding: true, onHit });
    if (!MECHAS.includes(kind)) return;
    const sendOut = () => room.broadcast(CmdCode.MECHA_BOSS_OUT, buildProto.MechaFishOutScreenResp, { fishId });
    world.timers.after(seconds * 1000, () => room.sea.find(fishId) && sendOut());
  }

  world.rooms.guests.add({
    kinds: [106, 107, ...MECHAS, ...MONSTERS, Kind.AZUREDRAGON, Kind.ROSEFINCH],
    visit: () => false,
    release,
  });
});
