/*
 * Offers a player the accounts listed in his record's `mergeable`, and on request empties the
 * wallets of the chosen ones into his own. Both commands look the accounts up afresh through
 * `othersOf`, so a choice is checked against the present state.
 */
import { score } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { feature } from '../../feature';

/** Moves what a player's other accounts own into the one that he plays. */
export const accountMerge = feature('accountMerge', ({ onPlayer, world: { accounts } }) => {
  // Names without an account are skipped.
  const othersOf = ({ record }: Player) => (record.mergeable ?? []).flatMap(name => accounts.find(name) ?? []);

  onPlayer(CmdCode.ACCOUNT_MERGE_CHECK, { reply: buildProto.AccountMergeCheckResp }, ({ player, reply }) => {
    const offered = othersOf(player).map(({ record }) => ({
      userId: record.id,
      nickname: record.nickname,
      avatar: `${record.faceId}`,
    }));
    reply({ status: Number(offered.length > 0), accounts: offered });
  });

  onPlayer(
    CmdCode.ACCOUNT_MERGE_DO_MERGE,
    { request: buildProto.AccountMergeReq, reply: buildProto.AccountMergeResp },
    ({ player, request, reply }) => {
      const ids = new Set(request.userIds.split(',').map(Number));
      const chosen = othersOf(player).filter(({ id, session }) => ids.has(id) && !session);
      // One unknown or logged-in account refuses the whole request before anything has moved.
      if (chosen.length !== ids.size) return reply({ code: 1, msg: '所选账号暂时无法合并' });
      for (const other of chosen) absorb(player, other);
      reply({ code: 0, msg: '合并成功，请重新登录' });
    },
  );
});

function absorb({ wallet, record }: Player, other: Player): void {
  // The bank is emptied first, so that its beans are part of the score read next.
  other.wallet.withdraw(other.wallet.bank);
  const goods = [score(other.wallet.score), ...other.wallet.props];
  other.wallet.take(...goods);
  wallet.give(...goods);
  // Once its name is gone, the account is no longer offered.
  record.mergeable = record.mergeable?.filter(name => name !== other.record.account);
}
