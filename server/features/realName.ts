/*
 * Answers the client's questions about identity verification and pays a reward for the first
 * success. The only trace it leaves on the account is one flag, which decides whether a later
 * success still pays.
 */
import { score } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import { feature } from '../feature';

const REWARD = score(5000);
const authAwardDesc = `${REWARD.count}幸运豆`;
const NOTHING_TO_DO = 0;
/**
 * Seventeen digits, then a digit or an X in either case. The check digit isn't computed.
 */
const ID_NUMBER = /^\d{17}[\dX]$/i;

/** Verification is voluntary here and checks only the form of the data, none of which is kept. */
export const realName = feature('realName', ({ onPlayer, ignore }) => {
  onPlayer(CmdCode.REALNAME_ALERT, { reply: buildProto.RealNameAlertResp }, ({ reply }) =>
    reply({ code: NOTHING_TO_DO, authAwardDesc, authAwards: [REWARD], awardShow: 1 }),
  );

  onPlayer(CmdCode.QUERY_REALNAME_AUTH_STATUS, { reply: buildProto.RealNameAuthResp }, ({ player, reply }) =>
    reply({ flag: player.record.realNameVerified, authAwardDesc }),
  );

  onPlayer(
    CmdCode.REALNAME_AUTH,
    { request: buildProto.RealNameAuthReq, reply: buildProto.RealNameAuthResp },
    ({ player: { record, wallet }, request, reply }) => {
      if (request.realName.trim().length < 2 || !ID_NUMBER.test(request.idNumber)) {
        return reply({ flag: false, canGame: 1, msg: '姓名或身份证号码有误' });
      }
      // Must be read before the flag is set on the next line, or nobody would ever be paid. A
      // repeated verification succeeds with an empty award list.
      const authAwards = record.realNameVerified ? [] : [REWARD];
      record.realNameVerified = true;
      wallet.give(...authAwards);
      reply({ flag: true, canGame: 1, authAwards, msg: '认证成功' });
    },
  );

  ignore(CmdCode.REALNAME_ENTER_GUEST);
});
