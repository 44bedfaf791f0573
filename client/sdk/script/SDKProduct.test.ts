/*
 * These tests run the host object over a faked shell in a native game. Each one sets the shell's
 * answers, calls through MySdk or NQSDK, and checks either the result or the exact call that
 * reached the shell. Where the shell answers later, the test calls the global function that the
 * request has left behind.
 */
import { expect, it, vi } from 'vitest';
import { host } from '@game/engine';
import { settings } from '@game/client/settings';
import { startGame } from '@game/tests/harness';
import { MySdk } from '../MySdk';
import type { NativeShell } from '../NativeShell';
import { NQSDK } from './nqnative/NQSDK';
import { SDKProduct } from './SDKProduct';

/** A packaged app whose shell gives these answers and has one picture. */
async function appOn(os: 'android' | 'ios', answers: Record<string, string | boolean> = {}) {
  const game = await startGame({ device: { native: true, shell: 'app', os } });
  const callStatic = vi.fn<NativeShell['callStatic']>((_, method) => answers[method]);
  const shell: Partial<NativeShell> = { callStatic, fileExists: path => path === 'a.png', readText: () => null };
  host.globals.nativeShell = shell;
  SDKProduct.bindWindos();
  MySdk.reset();
  return { game, callStatic, sdk: MySdk.ins };
}

/**
 * The function exists only between a request and its answer, so the login has to be started first.
 */
const shellCalls = (name: string, answer: string) => (host.globals[name] as (answer: string) => void)(answer);

// On iOS 4 is turned into 8, on Android it stays 4, and an empty answer falls back to the build's
// 8.
it.each([
  ['ios', '4', 8],
  ['android', '4', 4],
  ['android', '', 8],
] as const)('reads the login type that the %s shell gives as "%s"', async (os, getLoginType, type) => {
  const { sdk } = await appOn(os, { getLoginType });
  expect(sdk.getLoginType()).toBe(type);
});

it('logs in to the channel and takes over its prefix', async () => {
  // Without this "false" the default login type 8 would count as our own login, and the device's
  // id would be asked for.
  const { sdk, callStatic } = await appOn('android', { getbGWLogin: 'false' });
  const id = sdk.getUUID('fast');
  expect(callStatic).toHaveBeenLastCalledWith('AppActivity', 'getThirdlogin', 'fast');
  shellCalls('loginCallback', '{"userUid":"u7","accountPreFix":"VV"}');
  expect([await id, sdk.getAccountFix()]).toEqual(['u7', 'VV']);
});

it('listens once for the WeChat id', async () => {
  const { sdk, callStatic } = await appOn('ios');
  const id = sdk.getWXUUID();
  expect(callStatic).toHaveBeenLastCalledWith('AppController', 'getWxUUid:', '1');
  shellCalls('weLoginCallbackChat', '{"unionid":"wx1"}');
  expect(await id).toBe('wx1');
  expect(host.globals).not.toHaveProperty('weLoginCallbackChat');
});

// With the dots removed the versions read 3419 and 3420, one on each side of the limit.
it.each([
  ['3.4.1.9', '{"official":1}'],
  ['3.4.2.0', '{"age":30}'],
])('gives a fast vivo login of package %s the real name %s', async (version, realName) => {
  await appOn('android', { getThirdRealName: true, getLoginType: '11' });
  settings.version = version;
  host.globals.thirdUserInfoResult = '{"age":30}';
  expect(await Object.assign(new NQSDK(), { fastLogin: 'fast' }).getThirdRealNames()).toBe(realName);
});

it.each([
  ['account', 1],
  ['qq', 0],
])('keeps the login buttons that have a picture, if one is "account" (%s)', async (channel, count) => {
  const { sdk } = await appOn('android', {
    getLoginCustomBtns: `{"resPath":"a.png","channel":"${channel}"}!{"resPath":"b.png"}`,
  });
  // Without this mark the list is empty whatever the buttons say.
  host.globals.thirdToOfficialLogin = 1;
  expect(sdk.getLoginBtns()).toHaveLength(count);
});

it('places an order and hands its id to the channel', async () => {
  const { game, sdk, callStatic } = await appOn('android');
  await game.login();
  sdk.callSdkPay(game.player.id, '点券', 6, 1, 0, 'prop_id=ticket_60', settings.payUrl);
  // Long enough for the message that follows the order reply after 1000 ms.
  await game.step(1200);
  const order = game.network.webRequests.find(({ url }) => url.endsWith('order.php'));
  // The order's own fields are sorted by name; the caller's query is added behind them as it came.
  expect(order?.body).toBe(
    `activetype=0&channelid=1&paymoney=6&rowid=0&spreadid=1&userid=${game.player.id}&prop_id=ticket_60`,
  );
  expect(callStatic).toHaveBeenCalledWith('AppActivity', 'getThirdPay', expect.stringContaining('"orderId"'));
});
