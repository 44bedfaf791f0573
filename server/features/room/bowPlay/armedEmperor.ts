import { buildProto, CmdCode } from '@game/common/proto';
import type { Kit } from '../../../feature';
import type { Room } from '../../../room/Room';

const KIND = 110;
const STAY_SECONDS = 45;
const ENTRANCE_MS = 5000;
const WORDS = {
  words: ['何人在此喧哗？', '凡间的炮火，也敢犯天威', '且看朕的手段！'],
  duration: 3,
  interval: 5,
};

/**
 * The Jade Emperor in armour, who falls to any bullet. He stops all shots, so no arrow may be paid for while he is here,
 * and like a pirate ship he stays away while somebody fights another.
 */
export function armedEmperor({ world, onSeat }: Kit, secondsToTarget: (room: Room) => number): void {
  world.rooms.guests.add({
    kinds: [KIND],
    visit: room => secondsToTarget(room) > STAY_SECONDS && !room.director.barsShip,
    release(room) {
      const { id } = room.spawner.releaseBoss({ kind: KIND, seconds: STAY_SECONDS, pathId: 0, isStanding: true });
      const speak = () =>
        room.broadcast(CmdCode.HOU_YI_FIGHTING_JADE_EMPEROR_WORDS, buildProto.HouYiFightingJadeEmperorWordsResp, WORDS);
      world.timers.after(ENTRANCE_MS, () => room.sea.find(id) && speak());
    },
  });

  // The emperor whom only arrows hit asks for his lines, which are the same.
  onSeat(
    CmdCode.HOU_YI_FIGHTING_JADE_EMPEROR_WORDS,
    { reply: buildProto.HouYiFightingJadeEmperorWordsResp },
    ({ reply }) => reply(WORDS),
  );
}
