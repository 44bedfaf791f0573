import { blockUntilReply } from '@game/client/net/blockUntilReply';
import { ConstantVals } from '@game/client/util/ConstantVals';
import type { Door } from '@game/client/util/gameutil/jump';
import { ask, tell } from '@game/client/util/shorthands';
import { buildProto, CmdCode, type MessageType } from '@game/common/proto';
import type { LoginManger } from '../LoginManger';
import { sendGameLgin } from './roomEntry';

const { GAME_TYPE_FOURSYMBOLS, GAME_TYPE_SEASON, GAME_TYPE_MECHA } = ConstantVals;

/** Gives the room's server: 0 while the room is closed, and null if the player has been told why he gets no answer. */
type Finder = (manager: LoginManger) => Promise<number | null>;

function finder<Reply>(cmd: number, type: MessageType<Reply>, serverOf: (reply: Reply) => number): Finder {
  return async manager => {
    const answer = blockUntilReply(manager, cmd, type);
    ask(cmd);
    const reply = await answer;
    return reply && serverOf(reply);
  };
}

const seasonRoom = (index: number): Finder =>
  finder(CmdCode.SEASON_ROOM_INFO, buildProto.SeasonRoomInfoResp, ({ rooms }) => rooms.at(index)?.serverId ?? 0);

interface Room {
  gameType: number;
  hallPage: string;
  find: Finder;
}

const ROOMS: Record<Door, Room> = {
  azureDragon: {
    gameType: GAME_TYPE_FOURSYMBOLS,
    hallPage: 'fourSymbols',
    find: finder(CmdCode.QING_LONG_ENTER_ROOM, buildProto.QingLongEnterRoomResp, ({ serverId }) => serverId),
  },
  roseFinch: {
    gameType: GAME_TYPE_FOURSYMBOLS,
    hallPage: 'fourSymbols',
    find: finder(CmdCode.ZHU_QUE_ROOM_INFO, buildProto.ZhuQueRoomInfoResp, ({ serverId }) => serverId),
  },
  juniorSeason: { gameType: GAME_TYPE_SEASON, hallPage: 'season', find: seasonRoom(0) },
  seniorSeason: { gameType: GAME_TYPE_SEASON, hallPage: 'season', find: seasonRoom(1) },
  mecha: {
    gameType: GAME_TYPE_MECHA,
    hallPage: 'classic',
    find: finder(CmdCode.MECHA_ROOM_INFO, buildProto.MechaRoomInfoResp, ({ serverId }) => serverId),
  },
};

/** For whoever comes from another room: not by way of the hall, since a room that turns him away leaves him his seat. */
export async function passDoor(manager: LoginManger, door: Door): Promise<void> {
  const { find, ...room } = ROOMS[door];
  const serverId = await find(manager);
  if (serverId === 0) tell('暂未开放,敬请期待~');
  if (!serverId) return;
  sendGameLgin(manager, { serverId, ...room });
}
