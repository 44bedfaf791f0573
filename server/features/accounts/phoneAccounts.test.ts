/*
 * Drives phone registration and password reset through the web pages, then logs in over a
 * connection to see which password took hold. Every test begins with `start()`, which requests a
 * registration code and returns helpers that send the latest texted code along. Steps within a
 * test build on each other, since a code is first sent, then perhaps checked, then spent.
 */
import { expect, it } from 'vitest';
import { ErrorCode } from '@game/common/proto';
import { TestServer } from '../../testing/TestServer';

const phone = '13800000000';

function start() {
  const sms = { code: '' };
  // The fake SMS sender keeps the latest code in `sms.code`. `call` reads it when a request is
  // made, so a newly sent code replaces the earlier one in later requests, unless `fields`
  // overrides `verifyCode`.
  const server = new TestServer({ sendSms: (_, code) => (sms.code = code) });
  const call = (page: string, fields: Record<string, string>) =>
    server.post(`/index.php/Api/LoginReset/${page}.php`, { phone, mobilePhone: phone, verifyCode: sms.code, ...fields })
      .status;
  const register = (fields = {}) => call('register', { logPass: 'first', logPass2: 'first', ...fields });
  call('registerSendCode', {});
  return { server, call, register };
}

it('registers with the code that was sent, and resets the password with another', () => {
  const { server, call, register } = start();
  expect(register()).toBe('success');
  const peer = server.connect().logIn(phone, 'first');
  expect(peer.heard()).toContain('LOGINSERVER_LOGIN_BYPHONE');

  const reset = (password = 'second') => call('resetPwd', { mobilePasswd: password, mobilePasswd2: password });
  // The latest code is still the one for registering. Resets keep their codes in a separate
  // `VerificationCodes`, so it doesn't count here.
  expect(reset()).toBe('fail');
  // `forgetPwd` merely checks the code, which leaves it for `reset()` to redeem. The last call
  // repeats the spent code with a different password, so it isn't taken for a lost answer.
  expect([call('forgetPwdSendCode', {}), call('forgetPwd', {}), reset(), reset('third')]).toEqual([
    'success',
    'success',
    'success',
    'fail',
  ]);
  expect(peer.refusal().errorcode).toBe(ErrorCode.SYS_SESSION_EXPIRY);
  expect(server.connect().logIn(phone, 'second').heard()).toContain('LOGINSERVER_LOGIN_BYPHONE');
});

it('resets the password of a phone that is bound to a guest, who may have lost the machine that he is locked to', () => {
  const { server, call } = start();
  const { player } = server.guest();
  const own = player.record.password;
  Object.assign(player.record, { phone, machineId: 'lost', isLockedToMachine: true });
  const reset = () => call('resetPwd', { mobilePasswd: 'second', mobilePasswd2: 'second' });
  // The second reset repeats both code and password, and so succeeds without redeeming anything.
  expect([call('forgetPwdSendCode', {}), reset(), reset()]).toEqual(['success', 'success', 'success']);
  expect(server.connect().logIn(phone, 'second').heard()).toContain('LOGINSERVER_LOGIN_BYPHONE');
  expect(player.record.password).toBe(own);
});

it('says yes once more to a player who repeats himself, since the answer may have been lost', () => {
  const { server, register } = start();
  const other = { logPass: 'second', logPass2: 'second' };
  expect([register(), register(), register(other)]).toEqual(['success', 'success', 'fail']);
  expect(server.connect().logIn(phone, 'first').heard()).toContain('LOGINSERVER_LOGIN_BYPHONE');
});

it('voids a code after five wrong guesses', () => {
  const { register } = start();
  // Even the right code fails after these five.
  for (let guess = 0; guess < 5; guess++) expect(register({ verifyCode: 'wrong' })).toBe('fail');
  expect(register()).toBe('fail');
});

it('voids a code after five minutes', () => {
  const { server, register } = start();
  // That is one second more than five minutes.
  server.clock.advance(301_000);
  expect(register()).toBe('fail');
});
