import { blockUntilReply } from '@game/client/net/blockUntilReply';
import { amountText } from '@game/client/util/amountText';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { type Door, DOOR_PAGES, Entry, entryFor, type RoomTerms } from '@game/client/util/gameutil/doors';
import { GameUtil } from '@game/client/util/GameUtil';
import { ask, tell } from '@game/client/util/shorthands';
import { buildProto, CmdCode, type MessageType } from '@game/common/proto';
import type { LoginManger } from '../LoginManger';
import { sendGameLgin } from './roomEntry';

const { GAME_TYPE_FOURSYMBOLS, GAME_TYPE_SEASON, GAME_TYPE_MECHA } = ConstantVals;

/** What the server tells of a room. `serverId` is 0 while the room is closed. */
interface Terms extends RoomTerms {
  serverId: number;
}

/** Asks the server for a room's terms. Null if no answer came; the player has been told so by then. */
type Finder = (manager: LoginManger) => Promise<Terms | null>;

function replyTo<Reply>(manager: LoginManger, cmd: number, type: MessageType<Reply>): Promise<Reply | null> {
  const reply = blockUntilReply(manager, cmd, type);
  ask(cmd);
  return reply;
}

const finder =
  <Reply>(cmd: number, type: MessageType<Reply>, termsOf: (reply: Reply) => Terms): Finder =>
  async manager => {
    const reply = await replyTo(manager, cmd, type);
    return reply && termsOf(reply);
  };

const seasonRoom = (index: number): Finder =>
  finder(CmdCode.SEASON_ROOM_INFO, buildProto.SeasonRoomInfoResp, ({ state, rooms }) => {
    const room = state ? rooms.at(index) : undefined;
    return { serverId: room?.serverId ?? 0, score: room?.minScore, power: room?.zhanli };
  });

interface Room {
  gameType: number;
  find: Finder;
}

const ROOMS: Record<Door, Room> = {
  azureDragon: {
    gameType: GAME_TYPE_FOURSYMBOLS,
    find: finder(CmdCode.QING_LONG_ENTER_ROOM, buildProto.QingLongEnterRoomResp, reply => reply),
  },
  roseFinch: {
    gameType: GAME_TYPE_FOURSYMBOLS,
    find: finder(CmdCode.ZHU_QUE_ROOM_INFO, buildProto.ZhuQueRoomInfoResp, reply => ({
      serverId: reply.serverId,
      vip: reply.minEnterVip,
      score: reply.minEnterScore,
    })),
  },
  juniorSeason: { gameType: GAME_TYPE_SEASON, find: seasonRoom(0) },
  seniorSeason: { gameType: GAME_TYPE_SEASON, find: seasonRoom(1) },
  mecha: {
    gameType: GAME_TYPE_MECHA,
    find: finder(CmdCode.MECHA_ROOM_INFO, buildProto.MechaRoomInfoResp, reply => reply),
  },
};

function obstacleAt({ serverId, ...terms }: Terms): string | undefined {
  if (serverId === 0) return '暂未开放,敬请期待~';
  const obstacles: Partial<Record<Entry, string>> = {
    [Entry.ScoreTooLow]: `进入该房间需要携带${amountText(terms.score ?? 0)}幸运豆`,
    [Entry.VipTooLow]: `进入该房间需要VIP${terms.vip}级`,
    [Entry.PowerTooLow]: `进入该房间需要战力达到${terms.power}`,
  };
  return obstacles[entryFor(terms)];
}

/** Asks for the player's power, since only the hall is told of each change. False if no answer came, as above. */
async function learnPower(manager: LoginManger): Promise<boolean> {
  const page = await replyTo(manager, CmdCode.POWER_VALUE_PAGE, buildProto.PowerValuePageResp);
  if (page) GameUtil.userInfo.combatPowerValue = page.userPowerValue;
  return page !== null;
}

/** Takes a player from room to room. If the next would refuse him, he learns so before he gives up his seat. */
export async function passDoor(manager: LoginManger, door: Door): Promise<void> {
  const { find, gameType } = ROOMS[door];
  const terms = await find(manager);
  if (!terms || (terms.power && !(await learnPower(manager)))) return;
  const obstacle = obstacleAt(terms);
  if (obstacle) GameUtil.offerBeans(terms.score ?? 0, () => tell(obstacle));
  else sendGameLgin(manager, { serverId: terms.serverId, gameType, hallPage: DOOR_PAGES[door] });
}
