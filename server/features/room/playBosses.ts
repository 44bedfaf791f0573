import { FISHNAMETYPE as Kind } from '@game/common/fish/kinds';
import { buildProto, CmdCode } from '@game/common/proto';
import { feature } from '../../feature';
import type { Room } from '../../room/Room';

const MECHAS: number[] = [Kind.RED_MECHA, Kind.BLUE_MECHA, Kind.YELLOW_MECHA];
/** Their blood is their battle's business: no hit catches them. */
const MONSTERS: number[] = [Kind.POWERZHANGYU, Kind.GUANSHOUZHIWANG, Kind.GAOLINGXUEGUAI];
const ARMED_EMPEROR = 110;
const SECONDS = { usual: 45, roseFinch: 107 };
const EMPERORS_WORDS = {
  words: ['何人在此喧哗？', '凡间的炮火，也敢犯天威', '且看朕的手段！'],
  duration: 3,
  interval: 5,
};

/** The bosses of the plays stand in a room when they are called. Their plays decide when that is. */
export const playBosses = feature('playBosses', ({ world, onSeat }) => {
  function release(room: Room, kind: number): void {
    const seconds = kind === Kind.ROSEFINCH ? SECONDS.roseFinch : SECONDS.usual;
    const onHit = MONSTERS.includes(kind) ? () => {} : undefined;
    const { id: fishId } = room.spawner.releaseBoss({ kind, seconds, pathId: 0, isStanding: true, onHit });
    const later = (after: number, tell: () => void) =>
      world.timers.after(after * 1000, () => room.sea.find(fishId) && tell());
    if (MECHAS.includes(kind))
      later(seconds, () => room.broadcast(CmdCode.MECHA_BOSS_OUT, buildProto.MechaFishOutScreenResp, { fishId }));
    if (kind === ARMED_EMPEROR) {
      later(5, () =>
        room.broadcast(
          CmdCode.HOU_YI_FIGHTING_JADE_EMPEROR_WORDS,
          buildProto.HouYiFightingJadeEmperorWordsResp,
          EMPERORS_WORDS,
        ),
      );
    }
  }

  world.rooms.guests.add({
    kinds: [106, 107, ARMED_EMPEROR, ...MECHAS, ...MONSTERS, Kind.AZUREDRAGON, Kind.ROSEFINCH],
    visit: () => false,
    release,
  });

  onSeat(
    CmdCode.HOU_YI_FIGHTING_JADE_EMPEROR_WORDS,
    { reply: buildProto.HouYiFightingJadeEmperorWordsResp },
    ({ reply }) => reply(EMPERORS_WORDS),
  );
});
