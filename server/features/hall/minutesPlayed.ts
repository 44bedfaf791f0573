import { EXPERIENCE_PER_MINUTE } from '@game/common/data/vip';
import { buildProto, CmdCode } from '@game/common/proto';
import { MINUTE_MS } from '@game/common/days';
import { feature } from '../../feature';

/** Every minute at a seat brings experience, and more to a VIP. */
export const minutesPlayed = feature('minutesPlayed', ({ world }) => {
  world.timers.every(MINUTE_MS, () => {
    for (const { player, room, isPresent } of world.rooms.seated) {
      if (!isPresent) continue;
      const gained = EXPERIENCE_PER_MINUTE[player.record.vip];
      // Both seats must show the experience before a level-up is pushed.
      const report = { userID: player.id, experience: player.record.experience + gained };
      room.broadcast(CmdCode.PUSH_EXP_OTHERPLAYER, buildProto.PushExpResp, report);
      player.gainExperience(gained);
    }
  });
});
