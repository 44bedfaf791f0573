import { buildProto, CmdCode } from '@game/common/proto';
import { feature } from '../../feature';

/** Gathers the red dots that the features want shown. */
export const redPoints = feature('redPoints', ({ onPlayer, world }) => {
  onPlayer(
    CmdCode.RED_POINT_QUERY,
    { request: buildProto.RedPointReq, reply: buildProto.RedPointResp },
    ({ player, request, reply }) => {
      const dots: Record<string, boolean> = {};
      world.hooks.emit('redPoints', dots, player, request.type);
      reply({ redpoints: Object.entries(dots).map(([type, red]) => ({ type, red })) });
    },
  );
});
