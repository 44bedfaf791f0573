/*
 * Answers the hall's requests about the download awards and the small games from fixed lists, and
 * switches on one flag of the configuration.
 */
import { PropId, score } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import { feature } from '../../feature';

const SMALL_GAMES = [
  { processname: 'saiyu', gameid: 2 },
  { processname: 'shuiguoji', gameid: 3 },
];
const DOWNLOAD_AWARDS = [score(20_000), { id: PropId.LOCK, count: 5 }, { id: PropId.FREEZE, count: 5 }];

/** What the hall's buttons ask before they open a view. */
export const hall = feature('hall', ({ when, onPlayer }) => {
  when('configure', config => (config.feature_room_huodong = 1));

  onPlayer(CmdCode.NEW_VERSION_DOWNLOAD_INFO, { reply: buildProto.ActivityInfoResp }, ({ reply }) =>
    reply({ awards: DOWNLOAD_AWARDS }),
  );

  onPlayer(CmdCode.GAMEINFOOFGAMETYPE, { reply: buildProto.LoginServerGameKindItemResp }, ({ reply }) =>
    reply({ loginServerGameKindItem: SMALL_GAMES }),
  );
  onPlayer(CmdCode.GAMEROOM_INFO_OTHER, { request: buildProto.LoginServerGetGameRoomReq }, ({ player, request }) => {
    // An id that isn't in the list leaves this empty, and the player is still sent a list, without
    // rooms.
    const games = SMALL_GAMES.filter(({ gameid }) => gameid === request.gameid);
    // The rooms go out as a push under a command of their own. Each game gets one room, whose id
    // follows from the game's: game 3 has 301.
    player.push(CmdCode.GAMEROOMINFO_LIST_OTHER, buildProto.LoginServerGetGameRoomResp, {
      loginServerGameServerRoom: games.map(({ gameid }) => ({ gameId: gameid, gameServerId: gameid * 100 + 1 })),
    });
  });
});
