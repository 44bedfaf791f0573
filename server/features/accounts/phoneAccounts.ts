import { md5 } from '@game/common/md5';
import { matches } from '../../accounts/password';
import { passwordFor } from '../../accounts/PlayerRecord';
import { PHONE_NUMBER, VerificationCodes } from '../../accounts/VerificationCodes';
import { feature, Refusal } from '../../feature';

const API = '/index.php/Api/LoginReset';
const SUCCESS = { status: 'success', msg: '' };

function digestOf(password: string, repeated: string): string {
  if (!password) throw new Refusal('密码不能为空');
  if (password !== repeated) throw new Refusal('两次输入的密码不一致');
  return md5(password);
}

/** Accounts named after a phone number, and the reset of a password that belongs to a number. */
export const phoneAccounts = feature('phoneAccounts', ({ web, world }) => {
  const { accounts } = world;
  const toRegister = new VerificationCodes(world);
  const toReset = new VerificationCodes(world);

  function passwordOf(phone: string) {
    const record = accounts.named(phone)?.record;
    return record?.[passwordFor(phone, record)];
  }

  /** Whether this very code has already given the account this password. Then only the answer was lost. */
  function isDone(codes: VerificationCodes, phone: string, code: string, digest: string): boolean {
    const password = codes.isSpent(phone, code) && passwordOf(phone);
    return password ? matches(password, digest) === true : false;
  }

  function ownerOf(phone: string) {
    const player = accounts.named(phone);
    if (!player) throw new Refusal('该手机号尚未注册');
    return player;
  }

  web(`${API}/registerSendCode.php`, ({ field }) => {
    const phone = field('phone');
    if (!PHONE_NUMBER.test(phone)) throw new Refusal('手机号码格式有误');
    if (accounts.hasPhone(phone)) throw new Refusal('该手机号已注册');
    toRegister.send(phone);
    return { ...SUCCESS, phone };
  });

  web(`${API}/register.php`, ({ field }) => {
    const phone = field('mobilePhone');
    const digest = digestOf(field('logPass'), field('logPass2'));
    if (isDone(toRegister, phone, field('verifyCode'), digest)) return SUCCESS;
    toRegister.redeem(phone, field('verifyCode'));
    accounts.register(phone, digest, { phone });
    return SUCCESS;
  });

  web(`${API}/forgetPwdSendCode.php`, ({ field }) => {
    const phone = field('phone');
    if (!ownerOf(phone).record.phone) throw new Refusal('该账号未绑定手机');
    toReset.send(phone);
    return { ...SUCCESS, phone };
  });

  web(`${API}/forgetPwd.php`, ({ field }) => {
    toReset.check(field('mobilePhone'), field('verifyCode'));
    return { ...SUCCESS, mobilePhone: field('mobilePhone') };
  });

  web(`${API}/resetPwd.php`, ({ field }) => {
    const phone = field('mobilePhone');
    const digest = digestOf(field('mobilePasswd'), field('mobilePasswd2'));
    if (isDone(toReset, phone, field('verifyCode'), digest)) return SUCCESS;
    toReset.redeem(phone, field('verifyCode'));
    const player = ownerOf(phone);
    accounts.changePassword(player, phone, digest);
    // A player who has lost his machine can't log in to lift its lock. The code for that would go to the same number.
    if (player.record.phone === phone) player.record.isLockedToMachine = false;
    return SUCCESS;
  });
});
