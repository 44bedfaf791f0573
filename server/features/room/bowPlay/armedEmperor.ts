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
 * The Jade Emperor in armour, who falls to any bullet. He stops all shots, so he stays away while players pay for
 * arrows at the other emperor and, like a pirate ship, while somebody fights another boss.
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

  // The client asks for the lines of the other emperor, whom only arrows hit. They are the same.
  onSeat(
    CmdCode.HOU_YI_FIGHTING_JADE_EMPEROR_WORDS,
    { reply: buildProto.HouYiFightingJadeEmperorWordsResp },
    ({ reply }) => reply(WORDS),
  );
}
