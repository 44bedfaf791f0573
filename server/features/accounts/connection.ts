/*
 * Answers the clients' clock requests and names the commands that need no answer.
 */
import { buildProto, CmdCode } from '@game/common/proto';
import { feature } from '../../feature';

/** The clock, and what clients send without expecting an answer. */
export const connection = feature('connection', ({ onSession, ignore, world }) => {
  onSession(
    CmdCode.TIME_SYN,
    { request: buildProto.TimeSynchronizationReq, reply: buildProto.TimeSynchronizationResp },
    ({ session: { player }, request, channel, reply }) => {
      // The client's own time goes back unchanged beside the server's, so it can match the answer
      // to its request.
      reply({ serverTime: Math.round(world.clock.now()), clinetTime: request.clinetTime });
      // A clock request may come before login, or from a player without a seat. Neither is noted.
      if (player) world.rooms.seatOf(player)?.noteTimeRequest(channel);
    },
  );

  ignore(
    CmdCode.NEWBIE2_GAME_BEGIN,
    CmdCode.SERVER_HEART,
    CmdCode.CLIENT_SAVE_LOG,
    CmdCode.LOGIN_SERVER_SEND_LUA_VERSION,
    CmdCode.SYSTEM_RESOURCE_VERSION,
    CmdCode.WECLIENT_APPLET_LOGIN,
  );
});
