import { awardsToText } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import { feature } from '../../feature';

/** What a player has: the score and the counts of props. */
export const wallet = feature('wallet', ({ onPlayer }) => {
  onPlayer(CmdCode.QUERY_USER_SCORE, { reply: buildProto.UserScoreInfoResp }, ({ player, reply }) =>
    reply({ score: player.wallet.score }),
  );

  onPlayer(CmdCode.LOGIN_THIN_PACK_INFO, { reply: buildProto.LoginServerPackThinResp }, ({ player, reply }) =>
    reply({ props: awardsToText(player.wallet.props) }),
  );
});
