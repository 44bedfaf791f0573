import { CodePurpose, CodeResult } from '@game/common/data/verifyCode';
import { buildProto, CmdCode } from '@game/common/proto';
import { PHONE_NUMBER } from '../../accounts/VerificationCodes';
import { feature, Refusal } from '../../feature';

const { BIND_PHONE, SAFE_CODE, GIVING, EXCHANGE } = CodePurpose;

/** Sends the codes that players ask for over the socket. The feature that needs one redeems it from `world.codes`. */
export const verifyCode = feature('verifyCode', ({ onPlayer, world }) => {
  onPlayer(
    CmdCode.LOGIN_FETCH_VERIFY_CODE,
    { request: buildProto.LoginServerFetchVerifyCodeReq, reply: buildProto.LoginServerFetchVerifyCodeResp },
    ({ player: { record }, request: { status, info }, reply }) => {
      // A code that guards the account goes to the account's own phone, whatever the request names.
      const phone = { [BIND_PHONE]: info, [EXCHANGE]: info, [SAFE_CODE]: record.phone, [GIVING]: record.phone }[status];
      if (status === GIVING && !phone) return reply({ respcode: CodeResult.NO_PHONE });
      if (status === SAFE_CODE && !phone) throw new Refusal('请先绑定手机');
      if (!phone || !PHONE_NUMBER.test(phone)) throw new Refusal('手机号码格式有误');
      if (status === BIND_PHONE && world.accounts.hasPhone(phone)) return reply({ respcode: CodeResult.FAILED });
      world.codes[status].send(phone);
      reply({ respcode: CodeResult.SENT });
    },
  );
});
