import { BindResult, isPasswordLength } from '@game/common/data/profile';
import { score } from '@game/common/data/props';
import { STAND_IN_KEYS } from '../../accounts/standInKeys';
import { CodePurpose } from '@game/common/data/verifyCode';
import { markedBeans } from '@game/common/markedBeans';
import { md5 } from '@game/common/md5';
import { phoneBindSign } from '@game/common/phoneBindSign';
import { CmdCode, buildProto } from '@game/common/proto';
import { matches, seal } from '../../accounts/password';
import type { Player } from '../../accounts/Player';
import { andThen } from '../../core/eventually';
import { Refusal, feature } from '../../feature';
import { PHONE_NUMBER, WrongCode } from '../../accounts/VerificationCodes';
import type { WebCall } from '../../core/WebApi';

const API = '/index.php/Api/PhoneBind';
const AWARD = 20_000;
/** A player has something to lose from this level on, or once he has paid money. */
const SETTLED_LEVEL = 10;
const WARNING = {
  title: '请绑定手机',
  content: [
    '您还没有绑定手机。游客账号只保存在当前设备或浏览器中，清除数据、更换设备或较长时间没有登录，都可能无法找回。',
    `点击大厅左上角的头像即可绑定手机，还能获得${markedBeans(AWARD)}幸运豆。`,
  ],
};
/** The reply names the old account: the number has no password of its own yet, and everybody knows that of guests. */
const TIED = { status: 'success', msg: '绑定成功，请用原账号登录' };

/** Ties a phone to an account: over the socket, or by the web API for a player who can't log in without one. */
export const bindPhone = feature('bindPhone', ({ onPlayer, web, when, state, scenario, cue, world }) => {
  const { accounts } = world;
  const letterTo = state(() => ({ isSent: false }), { key: 'warning' });
  const codes = () => world.codes[CodePurpose.BIND_PHONE];

  function checkUnbound({ record }: Player): void {
    if (record.phone) throw new Refusal('该账号已绑定手机');
  }

  function tie({ record, wallet }: Player, phone: string): void {
    record.phone = phone;
    wallet.give(score(AWARD));
  }

  /** Whether the code is right. A wrong one has an answer of its own. */
  function redeems(phone: string, code: string): boolean {
    try {
      codes().redeem(phone, code);
      return true;
    } catch (error) {
      if (error instanceof WrongCode) return false;
      throw error;
    }
  }

  /** Checks the signature of a web request, which covers these fields and the common ones, and returns its phone. */
  function phoneOf({ field }: WebCall, ...names: string[]): string {
    const params = Object.fromEntries(
      ['account', 'phone', 'ts', 'channelId', ...names].map(name => [name, field(name)]),
    );
    if (field('sign') !== phoneBindSign(params, STAND_IN_KEYS.phoneBindKey)) throw new Refusal('签名错误');
    if (!PHONE_NUMBER.test(params.phone)) throw new Refusal('手机号码格式有误');
    return params.phone;
  }

  function checkFree(phone: string): void {
    if (accounts.hasPhone(phone)) throw new Refusal('该手机号码已经绑定过账号!');
  }

  when('configure', config => {
    config.bind_phone_award = AWARD;
    if (world.scenarios.isEveryday) config.room_bindPhone = 1;
  });

  /** Writes to a player once before his browser forgets him. Safari does so after a week without a visit. */
  function warn(player: Player): void {
    const { phone, recharged } = player.record;
    const hasMuch = player.level >= SETTLED_LEVEL || recharged > 0;
    if (phone || !hasMuch || letterTo(player).isSent || !world.scenarios.isEveryday) return;
    letterTo(player).isSent = true;
    world.post.send(player, WARNING);
  }
  when('login', warn);
  when('levelUp', warn);
  when('paid', warn);

  onPlayer(
    CmdCode.LOGIN_ACCOUNTS_BIND,
    { request: buildProto.LoginServerAccountsBindReq, reply: buildProto.LoginServerAccountsBindResp },
    ({ player, request: { info: phone, passwd, verifycode }, reply }) => {
      checkUnbound(player);
      if (!isPasswordLength(passwd)) throw new Refusal('密码长度6-32位');
      if (accounts.hasPhone(phone)) return reply({ flag: BindResult.TAKEN });
      if (!redeems(phone, verifycode)) return reply({ flag: BindResult.WRONG_CODE });
      tie(player, phone);
      reply({ flag: BindResult.BOUND, score: AWARD });
      return andThen(seal(md5(passwd), world.options.hasher), sealed => void (player.record.phonePassword = sealed));
    },
  );

  web(`${API}/getCode`, request => {
    const phone = phoneOf(request);
    checkFree(phone);
    codes().send(phone);
    return { status: 'success' };
  });

  web(`${API}/bind`, request => {
    const phone = phoneOf(request, 'code', 'pwd');
    const isOwn = accounts.withPhone(phone)?.record.account === request.field('account');
    // The player asks again because the answer was lost.
    if (isOwn && codes().isSpent(phone, request.field('code'))) return TIED;
    checkFree(phone);
    // The code is used up first, so that every guess at a password costs a text message.
    codes().redeem(phone, request.field('code'));
    const player = accounts.find(request.field('account'));
    if (!player || matches(player.record.password, md5(request.field('pwd'))) !== true)
      throw new Refusal('账号或密码错误');
    checkUnbound(player);
    tie(player, phone);
    return TIED;
  });

  scenario('bindPhone', {
    about: 'No phone is bound yet; text messages appear on the server’s terminal',
    config: { room_bindPhone: 1, feature_isShow_user_aut_card: 1 },
    activities: [221],
  });
  world.calendar.addActivity({
    type: 221,
    name: '绑定有礼',
    side: 'left',
    runs: 'always',
    // In the everyday world the column of icons is full, and the player centre leads there too.
    isFor: ({ record }) => !record.phone && !world.scenarios.isEveryday,
  });
  cue('demand a phone at the next login', ({ record }) => (record.mustBindPhone = true));
});
