/*
 * Drives the two phone forms of the login scene, registering a number and replacing a forgotten
 * password, in a started game whose text messages land in an array. openForm ends with a form on
 * the screen; askCode types the number and requests a code, so it has to run before a test reads
 * codes[0]. The tests then fill fields by name, tap buttons by caption, and read the result from
 * the scene, the tips, the test world's accounts and the traces left in log and storage.
 */
import { MySdk } from '@game/client/sdk/MySdk';
import { StandInHost } from '@game/client/sdk/standIn/StandInHost';
import { CmdCode } from '@game/common/proto';
import { md5Upper } from '@game/common/md5';
import { matches } from '@game/server/accounts/password';
import { Button, clock, host } from '@game/engine';
import { setTime } from '@game/engine/testing';
import { type Game, startGame } from '@game/tests/harness';
import { describe, expect, it, vi } from 'vitest';

const PHONE = '13800001234';
/**
 * '&', '=', '+' and the space have a meaning in a query string, and 密 is outside ASCII, so a slip
 * in encoding or hashing would change this password on its way.
 */
const PASSWORD = 'a&b=c+d 密';

async function openForm(entrance: '手机注册' | '忘记密码', { hasAgreed = true } = {}) {
  const codes: string[] = [];
  const game = await startGame({ sendSms: (_, code) => void codes.push(code) });
  StandInHost.install({ loginType: 1 });
  MySdk.reset();
  // Stored before the boot, and before the spy is set, so the spy sees only what is written from
  // here on.
  if (hasAgreed) host.storage.setItem('readagreement', '1');
  const stored = vi.spyOn(host.storage, 'setItem');
  await game.boot();
  await game.tap(entrance);
  await game.until('getCode');
  // A function, because the log and the calls grow: each call joins what has been logged and
  // stored up to then, keys and values alike.
  const traces = () => [...game.log.lines, ...stored.mock.calls.flat()].join();
  return { game, codes, traces };
}

async function fill(game: Game, fields: Record<string, string>): Promise<void> {
  for (const [name, text] of Object.entries(fields)) await game.type(name, text);
}

async function askCode(game: Game): Promise<void> {
  await fill(game, { phone: PHONE });
  await game.tap('getCode');
  await game.quiet();
}

describe('registration', () => {
  it('leads from the number to the hall, and leaves no secret behind', async () => {
    const { game, codes, traces } = await openForm('手机注册');
    await askCode(game);
    await fill(game, { code: 'wrong', password: PASSWORD, repeat: PASSWORD });
    await game.tap('注册并登录');
    // The find comes first because the tip may not be there yet. This text has no star, unlike the
    // '*验证码错误！' that the form gives below without sending anything.
    await game.until(() => game.find('codeTip') && game.texts('codeTip')[0] === '验证码错误');
    // Only the code is typed again; the password and its repetition must have survived the
    // refusal.
    await fill(game, { code: codes[0] });
    await game.tap('注册并登录');
    await game.until(() => game.scene === 'Hall');
    expect(game.world.accounts.find(PHONE)?.session).toBeDefined();
    for (const secret of [PASSWORD, codes[0]]) expect(traces()).not.toContain(secret);
  });

  it('is not repeated after a lost login, only the login is', async () => {
    const { game, codes } = await openForm('手机注册');
    await askCode(game);
    await fill(game, { code: codes[0], password: PASSWORD, repeat: PASSWORD });
    // The fault hits the login by phone and not the registration before it, so the second tap must
    // reach the hall with the account that the first one made.
    game.world.faults.add({ kind: 'mute', command: CmdCode.LOGINSERVER_LOGIN_BYPHONE });
    await game.tap('注册并登录');
    await game.step(12_000);
    await game.tap('注册并登录');
    await game.until(() => game.scene === 'Hall');
  });

  it('waits for the agreement, and goes on once the player gives it', async () => {
    const { game, codes } = await openForm('手机注册', { hasAgreed: false });
    await askCode(game);
    await fill(game, { code: codes[0], password: PASSWORD, repeat: PASSWORD });
    await game.tap('注册并登录');
    await game.tap('知道了');
    // Nothing may have been registered while the agreement was open, although every field was
    // filled.
    expect(game.world.accounts.find(PHONE)).toBeUndefined();
    await game.tap('check_box');
    await game.tap('注册并登录');
    await game.until(() => game.scene === 'Hall');
  });

  it('complains of one fault at a time, and sends nothing', async () => {
    const { game } = await openForm('手机注册');
    // The steps build on each other: each mends the fault just named and leaves the next.
    // 'x123456789y' has eleven characters and passes here, while the other form refuses even
    // '12800001234'. 'ABC' against 'abc' shows that case counts, and the code '1' is called wrong
    // only after both passwords agree.
    const steps: [Record<string, string>, string][] = [
      [{ phone: '12345678' }, '*请输入正确的手机号'],
      [{ phone: 'x123456789y' }, '*验证码不能为空'],
      [{ code: '1' }, '*密码不能为空'],
      [{ password: 'abc' }, '*请输入确认密码'],
      [{ repeat: 'ABC' }, '*两次输入密码不一致'],
      [{ repeat: 'abc' }, '*验证码错误！'],
    ];
    for (const [fields, complaint] of steps) {
      await fill(game, fields);
      await game.tap('注册并登录');
      // A list of exactly one also proves that the previous complaint has gone.
      expect(game.texts().filter(text => text.startsWith('*'))).toEqual([complaint]);
    }
    expect(game.network.webRequests.filter(({ url }) => url.includes('LoginReset'))).toEqual([]);
  });

  it('may ask again after a lost request, and then counts down by the wall clock', async () => {
    const { game, codes } = await openForm('手机注册');
    game.network.isDown = true;
    await askCode(game);
    // The request was lost, so no countdown may hold the button.
    expect(game.get('getCode').component(Button).interactable).toBe(true);
    game.network.isDown = false;
    await askCode(game);
    // A tap during the countdown must not send a second message: codes still has one entry.
    await game.tap('getCode');
    await game.quiet();
    expect([codes.length, game.texts('seconds')]).toEqual([1, ['60']]);
    // 60 - 45 leaves 15 seconds, and the next tick shows 14. A countdown that merely counted its
    // own ticks would still be near 59.
    setTime(clock.now() + 45_000);
    await game.until(() => game.texts('seconds')[0] === '14', 1500);
    await game.until(() => !game.find('秒后重发'), 15_000);
  });

  it('shows a refusal that names the number under the number', async () => {
    const { game } = await openForm('手机注册');
    game.world.accounts.register(PHONE, 'digest');
    await askCode(game);
    expect(game.texts('phoneTip')).toEqual(['该手机号已注册']);
  });
});

describe('a forgotten password', () => {
  it('is replaced in two steps, and the player is logged in with the new one', async () => {
    const { game, codes, traces } = await openForm('忘记密码');
    const player = game.world.accounts.register(PHONE, 'forgotten', { phone: PHONE });
    await askCode(game);
    await fill(game, { code: codes[0] });
    await game.tap('下一步');
    await fill(game, { password: PASSWORD });
    await game.tap('确定并登录');
    // The second step checks the repetition by itself, after the code has already been accepted.
    expect(game.texts('repeatTip')).toEqual(['*请重复输入密码']);
    await fill(game, { repeat: PASSWORD });
    await game.tap('确定并登录');
    await game.until(() => game.scene === 'Hall');
    // The server's record is compared with the MD5 digest of the password, not with its plain
    // text.
    expect(matches(player.record.password, md5Upper(PASSWORD))).toBe(true);
    for (const secret of [PASSWORD, codes[0]]) expect(traces()).not.toContain(secret);
  });

  it('needs a real number, names the public account, and leads back', async () => {
    const { game } = await openForm('忘记密码');
    const copied = vi.spyOn(host, 'copyText').mockResolvedValue(true);
    await fill(game, { phone: '12800001234' });
    await game.tap('getCode');
    expect(game.texts('phoneTip')).toEqual(['*请输入正确的手机号']);
    await game.tap('收不到验证码');
    await game.tap('复制名称');
    expect(copied).toHaveBeenCalledWith('qingboyouxia');
    await game.tap('返回');
    await game.until('手机注册');
  });
});
