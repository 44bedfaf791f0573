import { levelForRoom, ROOM_KINDS, type RoomKind } from '@game/common/data/rooms';
import { SPECIES } from '@game/common/fish/species';
import { CLOSEGAMECODE, GAMECODE } from '@game/common/frame';
import { buildProto, CmdCode, ErrorCode } from '@game/common/proto';
import type { Player } from '../accounts/Player';
import { feature, Refusal, type Kit } from '../feature';
import { judgeHit, judgeSpecialHit } from '../room/catches';

const LOCK_PRIORITIES = [...SPECIES.values()].map(({ kind, worth }) => ({ fishType: kind, lockPriority: worth }));
/** The more valuable fish swims in front. Bosses and formations carry no multiple by which a client could tell. */
const DRAWING_ORDER = Object.fromEntries([...SPECIES.values()].map(({ kind, worth }) => [kind, worth]));

const turnedAway = (reason: string) => new Refusal(reason, ErrorCode.ENTER_ROOM_REFUSED);

function checkAdmission(player: Player, kind: RoomKind): void {
  const level = levelForRoom(kind);
  if (player.level < level) throw turnedAway(`${kind.name}需要达到${level}级才能进入`);
  if (player.wallet.score < kind.minScore) throw turnedAway(`进入${kind.name}需要携带${kind.minScore}幸运豆`);
}

function declareStay({ onSession, onPlayer, when, world: { rooms } }: Kit): void {
  // Always confirmed, since the client holds its room login until then. A client that reconnects closes a stay that
  // it doesn't have, and must not lose the seat that is kept for it.
  onSession(CLOSEGAMECODE, {}, ({ session, reply }) => {
    const { player, stay } = session;
    session.stay = undefined;
    if (player && stay) rooms.leave(player);
    reply();
    if (stay) session.send(GAMECODE, CmdCode.GAME_SETTLEMENT_DONE);
  });

  onPlayer(
    CmdCode.GAMESERVER_LOGIN_BYPHONE,
    { request: buildProto.LoginServerLoginReq, reply: buildProto.LoginServerLoginResp },
    ({ session, player, request, reply }) => {
      const kind = ROOM_KINDS.find(({ serverId }) => serverId === request.gameServerId);
      if (!kind) throw turnedAway('该房间暂未开放');
      if (rooms.seatOf(player)?.room.kind !== kind) checkAdmission(player, kind);
      session.stay = kind;
      reply({ gameRoomName: kind.name });
    },
  );

  onPlayer(CmdCode.LITTLE_GAME_LOGIN, {}, () => {
    throw turnedAway('该游戏暂未开放');
  });

  when('logout', player => rooms.keepSeat(player));
}

function declareSeats({ onPlayer, onSeat, answerEmpty, world: { rooms, hooks } }: Kit): void {
  onPlayer(
    CmdCode.GAMESERVER_ENTERROOM_BYMOBILE,
    { reply: buildProto.GameServerEnterRoomResp },
    ({ session, player, reply }) => {
      if (!session.stay) throw turnedAway('请重新进入房间');
      const seat = rooms.sitDown(player, session.stay);
      reply(seat.describe());
      seat.push(CmdCode.GAME_SERVER_PUSH_FISH_CONFIG, buildProto.GameServerFishTypeInfo, { configs: LOCK_PRIORITIES });
      hooks.emit('enterRoom', seat);
      seat.room.director.greet();
    },
  );

  // Any reply builds a seat on the client, so an empty chair gets none.
  for (const command of [CmdCode.GAMESERVER_CHAIRREQ, CmdCode.GAME_USER_INFO]) {
    const messages = { request: buildProto.GameServerChairUserInfoReq, reply: buildProto.GameServerEnterRoomResp };
    onSeat(command, messages, ({ seat: { opposite }, request, reply }) => {
      if (opposite?.chair === request.chairID) reply(opposite.describe());
    });
  }

  onSeat(
    CmdCode.GAMESERVER_FISHCHANGECANNON,
    { request: buildProto.GameServerFishChangeCannonReq },
    ({ seat, request }) => seat.changeMultiple(request.cannon),
  );

  answerEmpty(CmdCode.GET_FISH_WORDS, CmdCode.NOBLE_QUERY_BAN_INFO);
}

function declareShooting({ onSeat, world: { hooks } }: Kit): void {
  // A shot that doesn't count is answered too: the reply puts the client's score right.
  onSeat(
    CmdCode.GAMESERVER_FISHFIRE,
    { request: buildProto.GameServerFishFireReq, reply: buildProto.GameServerFishFireResp },
    ({ seat, player, request, reply }) => {
      const bullet = seat.fire(request);
      const { bulletId } = request;
      reply({ bulletId, charid: seat.chair, fishscore: player.wallet.score, totalExp: player.record.experience });
      if (bullet) hooks.emit('fire', seat, bullet);
    },
  );

  onSeat(CmdCode.GAMESERVER_FISHCATCHFISH, { request: buildProto.GameServerFishCatchFishReq }, ({ seat, request }) =>
    judgeHit(seat, request),
  );

  onSeat(
    CmdCode.GAMESERVER_FISHCATCHSPEFISH,
    { request: buildProto.GameServerFishCatchSpecialFishReq },
    ({ seat, request }) => judgeSpecialHit(seat, request),
  );

  onSeat(CmdCode.SKILL_USE_BOMB_LOCK_FISH, { request: buildProto.UseBombLockFish }, ({ seat, request }) =>
    seat.opposite?.push(CmdCode.SKILL_USE_BOMB_LOCK_FISH, buildProto.UseBombLockFish, { ...request, uid: seat.chair }),
  );
}

/** The commands of the fishing room. Its rules live in `room/`. */
export const room = feature('room', kit => {
  kit.when('configure', config => (config.fishZIndex = DRAWING_ORDER));
  declareStay(kit);
  declareSeats(kit);
  declareShooting(kit);
});
