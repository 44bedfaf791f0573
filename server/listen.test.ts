/*
 * Tests the server from outside, over real sockets, HTTP requests and files. Each test starts its
 * own server on port 0, which lets the system choose a free port, and closes it at the end, so the
 * tests don't disturb each other. Small helpers open a socket, frame a message and log a player
 * in. Where time or load matters, a manual clock or an extra feature that counts its calls makes
 * the result visible.
 */
import { once } from 'node:events';
import { mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, it, onTestFinished, vi } from 'vitest';
import { WebSocket } from 'ws';
import { score } from '@game/common/data/props';
import { decodeFrame, encodeFrame, LOGINCODE, READYSUCC } from '@game/common/frame';
import { buildProto, CmdCode } from '@game/common/proto';
import { STARTING_SCORE } from './accounts/PlayerRecord';
import { feature } from './feature';
import { listen, SOCKET_PATH } from './listen';
import { ManualClock } from './testing/ManualClock';

/**
 * Each call makes a new folder, which is removed after the test even if it fails.
 */
function temporaryFolder(): string {
  const folder = mkdtempSync(join(tmpdir(), 'accounts-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  return folder;
}

/**
 * Without an origin the socket connects as a program would, not as a web page.
 */
const connect = (port: number, origin?: string) => new WebSocket(`ws://127.0.0.1:${port}${SOCKET_PATH}`, { origin });
const frameOf = (cmd: number, body: Uint8Array) => encodeFrame({ mainCode: LOGINCODE, cmd, userId: -1, body });

/** Registers and logs in without a pause between the two. */
async function logInOverSocket(port: number) {
  const socket = connect(port);
  // Hears only messages that come after the call, so it has to be called before the server can
  // answer.
  const arrival = (cmd: number) =>
    new Promise<Uint8Array>(resolve =>
      socket.on('message', (data: Buffer) => {
        const frame = decodeFrame(data);
        if (frame?.cmd === cmd) resolve(frame.body);
      }),
    );
  // The server speaks first; nothing is sent before its greeting.
  await arrival(READYSUCC);
  const cmd = CmdCode.LOGINSERVER_LOGIN_BYPHONE;
  const body = buildProto.LoginServerLoginMobileReq.encode({ szAccounts: 'ann', szPassword: 'AB12' });
  const account = buildProto.LoginServerRegistReq.encode({ szAccounts: 'ann', szLogonPass: 'AB12' });
  socket.send(frameOf(CmdCode.LOGINSERVER_REGIST, account));
  socket.send(frameOf(cmd, body));
  // The listener for the reply is set in the same turn as the sending, so the reply can't arrive
  // before it.
  return { socket, reply: buildProto.LoginServerLoginResp.decode(await arrival(cmd)) };
}

it('serves a real socket and remembers its players and what they share between runs', async () => {
  const runs: number[] = [];
  // Counts the server's starts in the state that belongs to the world and not to a player, and
  // notes the new count: 1 in the first run, and 2 in the second only if the 1 was saved.
  const counter = feature('counter', ({ shared }) => runs.push(++shared(() => ({ runs: 0 }))().runs));
  const options = { dataFolder: temporaryFolder(), extraFeatures: [counter] };
  const first = await listen(0, options);
  first.game.world.accounts.register('ann', 'AB12').wallet.give(score(7));
  // Closing has to be awaited: the second server reads the same folder.
  await first.close();

  const second = await listen(0, options);
  onTestFinished(second.close);
  // The helper tries to register the name again. The seven extra points show that the old account
  // has answered and not a new one.
  expect((await logInOverSocket(second.port)).reply.lUserScore).toBe(STARTING_SCORE + 7);
  expect(runs).toEqual([1, 2]);
});

it('opens the web API to any page, but the control paths only to local tools, and only if it takes orders', async () => {
  const { game, port, close } = await listen(0, { dataFolder: null, takesOrders: true });
  const cautious = await listen(0, { dataFolder: null });
  // Both servers are closed together, and void drops the list of results, as the hook needs none.
  onTestFinished(async () => void (await Promise.all([close(), cautious.close()])));
  game.world.accounts.register('ann', 'AB12');
  const { socket } = await logInOverSocket(port);
  const call = (path: string, init?: RequestInit, at = port) => fetch(`http://127.0.0.1:${at}${path}`, init);

  expect((await call('/index.php/Api/Maintain?')).headers.get('Access-Control-Allow-Origin')).toBe('*');
  expect((await call('/nowhere')).status).toBe(404);
  const order = { method: 'POST' };
  // In turn: a request that isn't a POST, one from a foreign page, and two to the server that
  // takes no orders. There the control path is forbidden, while the scenarios' path isn't found at
  // all.
  const refused = await Promise.all([
    call('/control/drop'),
    call('/control/drop', { ...order, headers: { Origin: 'https://example.com' } }),
    call('/control/drop', order, cautious.port),
    call('/scenarios/list', order, cautious.port),
  ]);
  expect(refused.map(({ status }) => status)).toEqual([403, 403, 403, 404]);
  // The listener is set before the request goes out, so the closing can't be missed. This is the
  // one allowed order, and it ends the player's connection.
  await Promise.all([once(socket, 'close'), call('/control/drop', order)]);
});

it('has saved an account, and what was paid for, by the time that it answers', async () => {
  const dataFolder = temporaryFolder();
  // The clock stands still, so nothing is saved by the way.
  const { port, close } = await listen(0, { dataFolder, clock: new ManualClock() });
  onTestFinished(close);
  const { reply } = await logInOverSocket(port);
  // Reads the file anew at each call and without waiting, so a save that came only after the
  // answer would fail the test.
  const saved = () => JSON.parse(readFileSync(join(dataFolder, 'accounts/10001.json'), 'utf8'));
  expect(saved()).toMatchObject({ account: 'ann', vip: 0 });
  const order = `/index.php/Pay/Getorder/order.php?userid=${reply.dwUserID}&paymoney=68`;
  await fetch(`http://127.0.0.1:${port}${order}`, { method: 'POST' });
  // The account began at VIP 0, so a higher level in the file shows that the payment has been
  // written, too.
  expect(saved().vip).toBeGreaterThan(0);
});

it('cuts off a line that has died without a word, and no other', async () => {
  const clock = new ManualClock();
  const { game, port, close } = await listen(0, { dataFolder: null, only: [], clock });
  onTestFinished(close);
  const [dead, alive] = [connect(port), connect(port)];
  await Promise.all([once(dead, 'open'), once(alive, 'open')]);
  onTestFinished(() => dead.terminate());
  // A paused socket reads nothing and so never answers a ping, yet its connection stays open, as
  // with a line that died silently.
  dead.pause();
  // The dead line survives the first 20 seconds and is gone after 40. The third round shows that
  // the live one stays.
  for (const left of [2, 1, 1]) {
    clock.advance(20_000);
    await once(alive, 'ping');
    // When the server answers this ping, it has had the answer to its own.
    alive.ping();
    // Waiting for this pong makes sure that the server has handled the live client's answer before
    // the clock moves on.
    await once(alive, 'pong');
    expect(game.world.sessions.size).toBe(left);
  }
});

// Covers a local page, a listed site, a site that isn't listed, and the origin "null" as text,
// which must not pass for a missing one.
it.each([
  ['http://localhost:8080', true],
  ['https://listed.example', true],
  ['https://example.com', false],
  ['null', false],
])('lets a page of %s open a socket and order for a player: %s', async (origin, isAllowed) => {
  const { port, close } = await listen(0, { dataFolder: null, sites: ['https://listed.example'] });
  onTestFinished(close);
  const opened = once(connect(port, origin), 'open');
  // The promise of once rejects if the socket reports an error first, so a refused connection
  // becomes false.
  expect(await opened.then(Boolean, () => false)).toBe(isAllowed);

  // Logs in without an origin, so that there is a player to order for in the refused cases as
  // well.
  const { reply } = await logInOverSocket(port);
  const url = `http://127.0.0.1:${port}/index.php/Pay/Getorder/order.php?userid=${reply.dwUserID}&paymoney=68`;
  // A plain GET gives no order whatever the origin; only the POST below depends on it.
  expect(await (await fetch(url)).text()).not.toContain('orderid');
  const answer = await fetch(url, { method: 'POST', headers: { origin } });
  expect((await answer.text()).includes('orderid')).toBe(isAllowed);
});

it('tells once of a site that is not listed', async () => {
  const warnings: string[] = [];
  const log = { warn: (message: string) => warnings.push(message), error: () => {} };
  const { port, close } = await listen(0, { dataFolder: null, only: [], log });
  onTestFinished(close);
  // Waits for each refusal before the next try. Two refused connections must leave one warning,
  // which names the setting that would admit the site.
  for (let i = 0; i < 2; i++) await once(connect(port, 'https://mine.example'), 'error');
  expect(warnings).toEqual([expect.stringContaining('SITES=https://mine.example npm run server')]);
});

it('serves others while one client has sent thousands of requests at once', async () => {
  let served = 0;
  const counter = feature('counter', ({ onSession }) => onSession(CmdCode.ACT_NQJYZ_INFO, {}, () => void served++));
  const { port, close } = await listen(0, { dataFolder: null, only: [], extraFeatures: [counter] });
  onTestFinished(close);
  const socket = connect(port);
  await once(socket, 'open');
  for (let i = 0; i < 2000; i++) socket.send(frameOf(CmdCode.ACT_NQJYZ_INFO, new Uint8Array()));
  // A second client gets its connection while the first one's requests are still waiting. Fewer
  // than 1000 served by then shows that the server doesn't work off the whole queue first.
  await once(connect(port), 'open');
  expect(served).toBeLessThan(1000);
  // None of the requests may be lost by taking turns.
  await vi.waitFor(() => expect(served).toBe(2000));
});

it('cuts off a client that does not read, along with the requests that he has sent ahead', async () => {
  let served = 0;
  const verbose = feature('verbose', ({ onSession }) =>
    onSession(CmdCode.ACT_NQJYZ_INFO, {}, ({ session }) => {
      served++;
      // Each answer has 60,000 bytes, so 2000 of them would pile up to 120 MB for a client that
      // reads none.
      session.send(LOGINCODE, CmdCode.SERVER_HEART, new Uint8Array(60_000));
    }),
  );
  const { game, port, close } = await listen(0, { dataFolder: null, only: [], extraFeatures: [verbose] });
  onTestFinished(close);
  const socket = connect(port);
  await once(socket, 'open');
  onTestFinished(() => socket.terminate());
  socket.pause();
  // Only one client is connected, so the first session in the set is his. It is taken before the
  // flood, while it is still there.
  const [session] = game.world.sessions;
  for (let i = 0; i < 2000; i++) socket.send(frameOf(CmdCode.ACT_NQJYZ_INFO, new Uint8Array()));
  await vi.waitFor(() => expect(session.isOpen).toBe(false));
  // The limit shows that the remaining requests were dropped with the session and not worked off
  // after it had closed.
  expect(served).toBeLessThan(500);
});

// The cases are an account without a needed field, an account whose id doesn't match its file's
// name, and a shared state without its day. The complaint must name the file and what is wrong in
// it.
it.each([
  ['accounts/10001.json', '{"id":10001,"account":"ann"}', '10001.json is damaged: an account lacks "password"'],
  [
    'accounts/7.json',
    '{"id":10001,"account":"","password":{},"nickname":"","props":{},"states":{}}',
    '7.json is damaged: its "id" is 10001',
  ],
  ['world.json', '{"calendar":{"value":{}}}', 'world.json is damaged: "calendar" lacks "day"'],
])('does not start on a damaged %s: %s', async (name, text, complaint) => {
  const dataFolder = temporaryFolder();
  mkdirSync(join(dataFolder, 'accounts'));
  writeFileSync(join(dataFolder, name), text);
  await expect(listen(0, { dataFolder })).rejects.toThrow(complaint);
  // The file must be left as it was, so that its owner can still repair it by hand.
  expect(readFileSync(join(dataFolder, name), 'utf8')).toBe(text);
});
