import { awardsToText } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../accounts/Player';
import { feature } from '../feature';

const balances = ({ wallet }: Player) => ({ SourceScore: wallet.score, SourceInsureScore: wallet.bank });

/** Score, bank and backpack. */
export const wallet = feature('wallet', ({ onPlayer }) => {
  onPlayer(CmdCode.QUERY_USER_SCORE, { reply: buildProto.UserScoreInfoResp }, ({ player, reply }) =>
    reply({ score: player.wallet.score }),
  );

  for (const command of [CmdCode.BANK_QUERY, CmdCode.GAMESERVER_BANK_QUERY]) {
    onPlayer(command, { reply: buildProto.BankQueryResp }, ({ player, reply }) =>
      reply({ score: player.wallet.score, insureScore: player.wallet.bank }),
    );
  }

  for (const command of [CmdCode.BANK_TAKE, CmdCode.GAMESERVER_BANK_TAKE]) {
    const messages = { request: buildProto.BankTakeScoreReq, reply: buildProto.BankTakeScoreResp };
    onPlayer(command, messages, ({ player, request, reply }) => {
      player.wallet.withdraw(request.lTakeScore);
      reply(balances(player));
    });
  }

  onPlayer(
    CmdCode.BANK_SAVE,
    { request: buildProto.BankSaveScoreReq, reply: buildProto.BankSaveScoreResp },
    ({ player, request, reply }) => {
      player.wallet.deposit(request.lSaveScore);
      reply(balances(player));
    },
  );

  onPlayer(CmdCode.LOGIN_THIN_PACK_INFO, { reply: buildProto.LoginServerPackThinResp }, ({ player, reply }) =>
    reply({ props: awardsToText(player.wallet.props) }),
  );

  onPlayer(
    CmdCode.QUERY_PROP_INFO,
    { request: buildProto.UserPackPropInfoReq, reply: buildProto.UserPackPropInfoResp },
    ({ player, request, reply }) => {
      const ids = request.propIds.length > 0 ? request.propIds : player.wallet.props.map(prop => prop.id);
      reply({ propList: ids.map(propId => ({ propId, propCount: player.wallet.count(propId) })) });
    },
  );
});
