import { buildProto, CmdCode } from '@game/common/proto';
import { joinCamp } from '../../families/camps';
import { feature } from '../../feature';

/** Wei, Shu or Wu: the choice holds for all plays of a season that go by these camps. */
export const threeCamps = feature('threeCamps', ({ world, onPlayer }) => {
  const messages = { request: buildProto.SeasonJiuZhouCamp, reply: buildProto.SeasonJiuZhouCamp };
  onPlayer(CmdCode.SEASON_JZFYQ_CAMP_CHOOSE, messages, ({ player, request: { camp }, reply }) => {
    joinCamp(world, player, camp);
    reply({ camp });
  });
});
