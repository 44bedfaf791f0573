import { blockUntilReply } from '@game/client/net/blockUntilReply';
import { amountText } from '@game/client/util/amountText';
import { ConstantVals } from '@game/client/util/ConstantVals';
import type { Door } from '@game/client/util/gameutil/jump';
import { GameUtil } from '@game/client/util/GameUtil';
import { ask, tell } from '@game/client/util/shorthands';
import { buildProto, CmdCode, type MessageType } from '@game/common/proto';
import type { LoginManger } from '../LoginManger';
import { sendGameLgin } from './roomEntry';

const { GAME_TYPE_FOURSYMBOLS, GAME_TYPE_SEASON, GAME_TYPE_MECHA } = ConstantVals;

/** What the server tells of a room: its own id is 0 while the room is closed. */
interface Terms {
  serverId: number;
  vip?: number;
  score?: number;
}

/** Gives null if the player has been told why he gets no answer. */
type Finder = (manager: LoginManger) => Promise<Terms | null>;

function finder<Reply>(cmd: number, type: MessageType<Reply>, termsOf: (reply: Reply) => Terms): Finder {
  return async manager => {
    const answer = blockUntilReply(manager, cmd, type);
    ask(cmd);
    const reply = await answer;
    return reply && termsOf(reply);
  };
}

const seasonRoom = (index: number): Finder =>
  finder(
    CmdCode.SEASON_ROOM_INFO,
    buildProto.SeasonRoomInfoResp,
    ({ state, rooms }) => (state ? rooms.at(index) : undefined) ?? { serverId: 0 },
  );

interface Room {
  gameType: number;
  hallPage: string;
  find: Finder;
}

const ROOMS: Record<Door, Room> = {
  azureDragon: {
    gameType: GAME_TYPE_FOURSYMBOLS,
    hallPage: 'fourSymbols',
    find: finder(CmdCode.QING_LONG_ENTER_ROOM, buildProto.QingLongEnterRoomResp, reply => reply),
  },
  roseFinch: {
    gameType: GAME_TYPE_FOURSYMBOLS,
    hallPage: 'fourSymbols',
    find: finder(CmdCode.ZHU_QUE_ROOM_INFO, buildProto.ZhuQueRoomInfoResp, reply => ({
      serverId: reply.serverId,
      vip: reply.minEnterVip,
      score: reply.minEnterScore,
    })),
  },
  juniorSeason: { gameType: GAME_TYPE_SEASON, hallPage: 'season', find: seasonRoom(0) },
  seniorSeason: { gameType: GAME_TYPE_SEASON, hallPage: 'season', find: seasonRoom(1) },
  mecha: {
    gameType: GAME_TYPE_MECHA,
    hallPage: 'classic',
    find: finder(CmdCode.MECHA_ROOM_INFO, buildProto.MechaRoomInfoResp, reply => reply),
  },
};

function obstacleAt({ serverId, vip = 0, score = 0 }: Terms): string | undefined {
  const { newUserMemberOrder, serverScore } = GameUtil.userInfo;
  if (serverId === 0) return '暂未开放,敬请期待~';
  if (newUserMemberOrder < vip) return `进入该房间需要VIP${vip}级`;
  return serverScore < score ? `进入该房间需要携带${amountText(score)}幸运豆` : undefined;
}

/**
 * For whoever comes from another room: not by way of the hall, since a room that turns him away leaves him his seat. That
 * it is closed, or asks for more VIP or beans than he has, he hears before he gives that up.
 */
export async function passDoor(manager: LoginManger, door: Door): Promise<void> {
  const { find, ...room } = ROOMS[door];
  const terms = await find(manager);
  if (!terms) return;
  const obstacle = obstacleAt(terms);
  if (obstacle) tell(obstacle);
  else sendGameLgin(manager, { serverId: terms.serverId, ...room });
}
