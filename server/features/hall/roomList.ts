import { ROOM_KINDS, type RoomKind } from '@game/common/data/rooms';
import { GAME_TYPES } from '@game/common/ids';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { feature } from '../../feature';

const LOOKS_AGAIN_MS = 5000;

const ROOM_TYPES = ROOM_KINDS.map(({ typeId, name }) => ({ roomtypeid: typeId, roomtypename: name, sortid: typeId }));

/** The rooms that the hall offers, and which of them suits a player. */
export const roomList = feature('roomList', ({ when, onPlayer, world }) => {
  /** The least scores that each player was last told, in the order of the kinds. */
  const toldTo = new WeakMap<Player, number[]>();

  const describe = (kind: RoomKind, holinglowScore: number) => ({
    gameId: 1,
    gameOnLineCount: world.rooms.seatsIn(kind).length,
    gameServerId: kind.serverId,
    gameType: GAME_TYPES.GAME_TYPE_NORMAL,
    holinglowScore,
    multiple: kind.multiples[0],
    roomName: kind.name,
    sort: kind.typeId,
  });

  /** Clients turn a player away who carries less than this, so they are told when a kept seat changes it. */
  function tellRooms(player: Player): void {
    const told = toldTo.get(player);
    const asked = ROOM_KINDS.map(kind => world.rooms.scoreAsked(player, kind));
    toldTo.set(player, asked);
    ROOM_KINDS.forEach((kind, index) => {
      if (told?.[index] === asked[index]) return;
      player.push(CmdCode.GAMEROOMTYPE_LIST, buildProto.LoginServerGetGameRoomResp, {
        gameRoomTypeId: kind.typeId,
        loginServerGameServerRoom: [describe(kind, asked[index])],
      });
    });
  }

  // The types go first, since the hall builds its tiles from the types that it knows when a list comes.
  when('login', player => {
    player.push(CmdCode.GAMEROOMTYPE, buildProto.LoginServerGameRoomTypeListResp, {
      loginServerGameRoomTypeItem: ROOM_TYPES,
    });
    toldTo.delete(player);
    tellRooms(player);
  });

  when('enterHall', tellRooms);
  world.timers.every(LOOKS_AGAIN_MS, () => world.accounts.online.forEach(tellRooms));

  // The hall asks as soon as it has loaded. Tasks that any room serves ask, too, also where the player sits in a room.
  onPlayer(CmdCode.GAMEROOM_RECOMMEND, { reply: buildProto.RecommendRoomResp }, ({ session, player, reply }) => {
    reply({ h5RoomName: world.rooms.suitedTo(player).name });
    if (session.stay === undefined) world.hooks.emit('enterHall', player);
  });
});
