import { buildProto, CmdCode } from '@game/common/proto';
import { joinCamp } from '../../families/camps';
import { feature } from '../../feature';

/** The choice of Wei, Shu or Wu. It holds for all plays of a season that have these camps. */
export const threeCamps = feature('threeCamps', ({ world, onPlayer }) => {
  const messages = { request: buildProto.SeasonJiuZhouCamp, reply: buildProto.SeasonJiuZhouCamp };
  onPlayer(CmdCode.SEASON_JZFYQ_CAMP_CHOOSE, messages, ({ player, request: { camp }, reply }) => {
    joinCamp(world, player, camp);
    reply({ camp });
  });
});
