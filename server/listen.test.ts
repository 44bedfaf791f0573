import { once } from 'node:events';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, it, onTestFinished } from 'vitest';
import { WebSocket } from 'ws';
import { score } from '@game/common/data/props';
import { decodeFrame, encodeFrame, LOGINCODE, READYSUCC } from '@game/common/frame';
import { buildProto, CmdCode } from '@game/common/proto';
import { STARTING_SCORE } from './accounts/PlayerRecord';
import { feature } from './feature';
import { listen, SOCKET_PATH } from './listen';

function temporaryFolder(): string {
  const folder = mkdtempSync(join(tmpdir(), 'accounts-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  return folder;
}

async function logInOverSocket(port: number) {
  const socket = new WebSocket(`ws://127.0.0.1:${port}${SOCKET_PATH}`);
  const arrival = (cmd: number) =>
    new Promise<Uint8Array>(resolve =>
      socket.on('message', (data: Buffer) => {
        const frame = decodeFrame(data);
        if (frame?.cmd === cmd) resolve(frame.body);
      }),
    );
  await arrival(READYSUCC);
  const cmd = CmdCode.LOGINSERVER_LOGIN_BYPHONE;
  const body = buildProto.LoginServerLoginMobileReq.encode({ szAccounts: 'ann', szPassword: 'AB12' });
  socket.send(encodeFrame({ mainCode: LOGINCODE, cmd, userId: -1, body }));
  return { socket, reply: buildProto.LoginServerLoginResp.decode(await arrival(cmd)) };
}

it('serves a real socket and remembers its players and what they share between runs', async () => {
  const runs: number[] = [];
  const counter = feature('counter', ({ shared }) => runs.push(++shared(() => ({ runs: 0 }))().runs));
  const options = { dataFolder: temporaryFolder(), extraFeatures: [counter] };
  const first = await listen(0, options);
  first.game.world.accounts.register('ann', 'AB12').wallet.give(score(7));
  await first.close();

  const second = await listen(0, options);
  onTestFinished(second.close);
  expect((await logInOverSocket(second.port)).reply.lUserScore).toBe(STARTING_SCORE + 7);
  expect(runs).toEqual([1, 2]);
});

it('opens the web API to any page, but the control paths only to local tools', async () => {
  const { game, port, close } = await listen(0, { dataFolder: null });
  onTestFinished(close);
  game.world.accounts.register('ann', 'AB12');
  const { socket } = await logInOverSocket(port);
  const call = (path: string, init?: RequestInit) => fetch(`http://127.0.0.1:${port}${path}`, init);

  expect((await call('/index.php/Api/Maintain?')).headers.get('Access-Control-Allow-Origin')).toBe('*');
  expect((await call('/nowhere')).status).toBe(404);
  expect((await call('/control/drop')).status).toBe(403);
  expect((await call('/control/drop', { method: 'POST', headers: { Origin: 'https://example.com' } })).status).toBe(
    403,
  );
  await Promise.all([once(socket, 'close'), call('/control/drop', { method: 'POST' })]);
});

it('does not start on a damaged accounts file', async () => {
  const dataFolder = temporaryFolder();
  writeFileSync(join(dataFolder, 'accounts.json'), '[{"id":');
  await expect(listen(0, { dataFolder })).rejects.toThrow('accounts.json is damaged');
});
