/*
 * Sets the code that guards gifts, after redeeming the one texted to the account's own phone, and
 * stores it sealed. It also answers the client's query about a giving limit with a constant 0.
 */
import { SAFE_CODE_LENGTH } from '@game/common/data/safeCode';
import { CodePurpose } from '@game/common/data/verifyCode';
import { buildProto, CmdCode } from '@game/common/proto';
import { seal } from '../../accounts/password';
import { andThen } from '../../core/eventually';
import { feature, Refusal } from '../../feature';

/** The code that guards a player's gifts. To set it, he needs a message that is sent to his phone. */
export const safeCode = feature('safeCode', ({ onPlayer, world }) => {
  onPlayer(
    CmdCode.LOGIN_SERVER_SET_GIVE_PWD,
    { request: buildProto.LoginServerGivePwdReq, reply: buildProto.LoginServerGivePwdResp },
    ({ player: { record }, request: { givePwd, vcode }, reply }) => {
      if (givePwd.length !== SAFE_CODE_LENGTH) throw new Refusal('安全码必须为6位数字');
      // Redeeming comes before sealing, so a wrong texted code leaves the old `safeCode` in place.
      world.codes[CodePurpose.SAFE_CODE].redeem(record.phone, vcode);
      // The sealed value may arrive later. Success is reported only once it is in the record.
      return andThen(seal(givePwd, world.options.hasher), sealed => {
        record.safeCode = sealed;
        reply({ success: true });
      });
    },
  );

  onPlayer(CmdCode.LOGIN_SERVER_CHECK_GIVE_LIMIT, { reply: buildProto.LoginServerCheckGiveLimitResp }, ({ reply }) =>
    reply({ statusCode: 0 }),
  );
});
