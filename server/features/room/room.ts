import { SPECIES } from '@game/common/fish/species';
import { CLOSEGAMECODE, GAMECODE } from '@game/common/frame';
import { buildProto, CmdCode } from '@game/common/proto';
import { feature, type Kit } from '../../feature';
import { judgeHit, judgeSpecialHit } from '../../room/catches';
import { type RoomRules, turnedAway } from '../../room/RoomRules';
import type { Player } from '../../accounts/Player';
import type { Seat } from '../../room/Seat';
import { showRuns } from '../gear/skills';

const LOCK_PRIORITIES = [...SPECIES.values()].map(({ kind, worth }) => ({ fishType: kind, lockPriority: worth }));
/** The more valuable fish swims in front. Clients need this list, since bosses and formations carry no multiple. */
const DRAWING_ORDER = Object.fromEntries([...SPECIES.values()].map(({ kind, worth }) => [kind, worth]));

function declareStay({ onSession, onPlayer, when, world: { rooms, parlours } }: Kit): void {
  // This is always confirmed, since the client waits for it before its next room login. A client that reconnects closes
  // a stay that it doesn't have, and must not lose the seat that is kept for it.
  onSession(CLOSEGAMECODE, {}, ({ session, reply }) => {
    const { player, stay } = session;
    session.stay = undefined;
    if (player && stay) for (const places of [rooms, parlours]) places.leave(player);
    reply();
    if (stay) session.send(GAMECODE, CmdCode.GAME_SETTLEMENT_DONE);
  });

  /** Admits a player to a room. If he is turned away, he may go back to the seat that he has left for this room. */
  function admit(player: Player, serverId: number): RoomRules {
    try {
      return rooms.admit(player, serverId);
    } catch (refusal) {
      rooms.awaitReturn(player);
      throw refusal;
    }
  }

  onPlayer(
    CmdCode.GAMESERVER_LOGIN_BYPHONE,
    { request: buildProto.LoginServerLoginReq, reply: buildProto.LoginServerLoginResp },
    ({ session, player, request, reply }) => {
      const kind = admit(player, request.gameServerId);
      parlours.leave(player);
      session.stay = kind.serverId;
      reply({ gameRoomName: kind.name });
    },
  );

  onPlayer(
    CmdCode.LITTLE_GAME_LOGIN,
    { request: buildProto.LoginServerLoginReq },
    ({ session, player, request, reply }) => {
      const game = parlours.find(request.gameServerId)?.game;
      if (!game) throw turnedAway('该游戏暂未开放');
      game.admit?.(player);
      for (const places of [rooms, parlours]) places.leave(player);
      session.stay = game.serverId;
      reply();
    },
  );

  onPlayer(CmdCode.LITTLE_GAME_SITDOWN, {}, ({ session, player }) => {
    const parlour = parlours.find(session.stay ?? 0);
    if (!parlour) throw turnedAway('请重新进入房间');
    parlour.sitDown(player);
  });

  when('logout', player => {
    rooms.keepSeat(player);
    parlours.leave(player);
  });

  /** The seats whose player was called back since he last sat there. */
  const calledBack = new WeakSet<Seat>();
  when('enterRoom', seat => calledBack.delete(seat));
  when('enterHall', player => {
    for (const seat of rooms.seatsAwaiting(player)) {
      if (!calledBack.has(seat)) seat.room.kind.callBack?.(seat);
      calledBack.add(seat);
    }
  });
}

function declareSeats({ onPlayer, onSeat, world: { rooms, hooks } }: Kit): void {
  for (const command of [CmdCode.GAMESERVER_ENTERROOM_BYMOBILE, CmdCode.GAME_SERVER_MATCH_SIT_DOWN]) {
    onPlayer(command, { reply: buildProto.GameServerEnterRoomResp }, ({ session, player, reply }) => {
      if (!session.stay) throw turnedAway('请重新进入房间');
      const former = [rooms.seatOf(player), ...rooms.seatsAwaiting(player)];
      const seat = rooms.sitDown(player, session.stay);
      reply(seat.describe());
      // A player who is back from a lost line may still see somebody who has left meanwhile.
      if (!seat.opposite)
        seat.push(CmdCode.GAMESERVER_OTHERSTANDUP, buildProto.GameServerStandUpResp, { chairid: 1 - seat.chair });
      seat.push(CmdCode.GAME_SERVER_PUSH_FISH_CONFIG, buildProto.GameServerFishTypeInfo, { configs: LOCK_PRIORITIES });
      hooks.emit('enterRoom', seat);
      if (former.every(each => each?.room.kind !== seat.room.kind)) hooks.emit('comesIn', seat);
      seat.room.director.greet(seat);
    });
  }

  // Any reply builds a seat on the client, so a request for an empty chair gets none.
  for (const command of [CmdCode.GAMESERVER_CHAIRREQ, CmdCode.GAME_USER_INFO]) {
    const messages = { request: buildProto.GameServerChairUserInfoReq, reply: buildProto.GameServerEnterRoomResp };
    onSeat(command, messages, ({ seat, request, reply }) => {
      if (seat.opposite?.chair !== request.chairID) return;
      reply(seat.opposite.describe());
      // This is asked after a boss instance. A newcomer hears of the running skills once his room is ready.
      if (command === CmdCode.GAME_USER_INFO) showRuns(seat);
    });
  }

  onSeat(
    CmdCode.GAMESERVER_FISHCHANGECANNON,
    { request: buildProto.GameServerFishChangeCannonReq },
    ({ seat, request }) => seat.changeMultiple(request.cannon),
  );
}

function declareShooting({ onSeat }: Kit): void {
  onSeat(
    CmdCode.GAMESERVER_FISHFIRE,
    { request: buildProto.GameServerFishFireReq, reply: buildProto.GameServerFishFireResp },
    ({ seat, request, reply }) => seat.fire(request, reply),
  );

  onSeat(CmdCode.GAMESERVER_FISHCATCHFISH, { request: buildProto.GameServerFishCatchFishReq }, ({ seat, request }) =>
    judgeHit(seat, request),
  );

  onSeat(
    CmdCode.GAMESERVER_FISHCATCHSPEFISH,
    { request: buildProto.GameServerFishCatchSpecialFishReq },
    ({ seat, request }) => judgeSpecialHit(seat, request),
  );
}

/** The commands of the fishing room. Its rules live in `room/`. */
export const room = feature('room', kit => {
  kit.when('configure', config => (config.fishZIndex = DRAWING_ORDER));
  declareStay(kit);
  declareSeats(kit);
  declareShooting(kit);
});
