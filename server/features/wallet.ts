/*
 * Answers three questions about a player's belongings and changes nothing: his score, all his
 * props as one text, and the counts of single props. Each answer is read from the wallet at the
 * time of the request.
 */
import { awardsToText } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import { feature } from '../feature';

/** What a player has: the score and the counts of props. */
export const wallet = feature('wallet', ({ onPlayer }) => {
  onPlayer(CmdCode.QUERY_USER_SCORE, { reply: buildProto.UserScoreInfoResp }, ({ player, reply }) =>
    reply({ score: player.wallet.score }),
  );

  onPlayer(CmdCode.LOGIN_THIN_PACK_INFO, { reply: buildProto.LoginServerPackThinResp }, ({ player, reply }) =>
    reply({ props: awardsToText(player.wallet.props) }),
  );

  onPlayer(
    CmdCode.QUERY_PROP_INFO,
    { request: buildProto.UserPackPropInfoReq, reply: buildProto.UserPackPropInfoResp },
    ({ player, request, reply }) => {
      // An empty request stands for all the props that the player has.
      const ids = request.propIds.length > 0 ? request.propIds : player.wallet.props.map(prop => prop.id);
      // The answer keeps the order of the ids, and an id that is asked for twice appears twice.
      reply({ propList: ids.map(propId => ({ propId, propCount: player.wallet.count(propId) })) });
    },
  );
});
