import { ROOM_KINDS, type RoomKind } from '@game/common/data/rooms';
import { GAME_TYPES } from '@game/common/ids';
import { buildProto, CmdCode } from '@game/common/proto';
import { feature } from '../../feature';

const ROOM_TYPES = ROOM_KINDS.map(({ typeId, name }) => ({ roomtypeid: typeId, roomtypename: name, sortid: typeId }));

/** The rooms that the hall offers, and which of them suits a player. */
export const roomList = feature('roomList', ({ when, onPlayer, world }) => {
  const describe = (kind: RoomKind) => ({
    gameId: 1,
    gameOnLineCount: world.rooms.seatsIn(kind).length,
    gameServerId: kind.serverId,
    gameType: GAME_TYPES.GAME_TYPE_NORMAL,
    holinglowScore: kind.minScore,
    multiple: kind.multiples[0],
    roomName: kind.name,
    sort: kind.typeId,
  });

  // The types go first: the hall rebuilds its tiles on each list, from the types that it knows by then.
  when('login', player => {
    player.push(CmdCode.GAMEROOMTYPE, buildProto.LoginServerGameRoomTypeListResp, {
      loginServerGameRoomTypeItem: ROOM_TYPES,
    });
    for (const kind of ROOM_KINDS) {
      player.push(CmdCode.GAMEROOMTYPE_LIST, buildProto.LoginServerGetGameRoomResp, {
        gameRoomTypeId: kind.typeId,
        loginServerGameServerRoom: [describe(kind)],
      });
    }
  });

  // The hall asks as soon as it has loaded. So do tasks that are done in any room, also where the player sits in one.
  onPlayer(CmdCode.GAMEROOM_RECOMMEND, { reply: buildProto.RecommendRoomResp }, ({ session, player, reply }) => {
    reply({ h5RoomName: world.rooms.suitedTo(player).name });
    if (session.stay === undefined) world.hooks.emit('enterHall', player);
  });
});
