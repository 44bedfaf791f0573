/*
 * Checks on temporary folders that accounts outlast a crash, a failed write and a dead server. The
 * tests change and save accounts through a `DataFolder`, then judge by the files on disk or by
 * opening the folder again, which needs a `release` first because the lock also keeps out the same
 * process.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdirSync, mkdtempSync, readdirSync, readFileSync, rmdirSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, it, onTestFinished } from 'vitest';
import { score } from '@game/common/data/props';
import { TestServer } from '../testing/TestServer';
import { DataFolder } from './DataFolder';

/**
 * Given the path of an earlier call, this opens the same folder as a restarted server would. The
 * folder is then removed twice, which `force` allows.
 */
function start(path = mkdtempSync(join(tmpdir(), 'data-'))) {
  onTestFinished(() => rmSync(path, { recursive: true, force: true }));
  const folder = new DataFolder(path);
  const server = TestServer.bare({ records: folder.records, sharedStates: folder.sharedStates });
  const { accounts, sharedStates } = server.game.world;
  return { path, folder, server, accounts, save: () => folder.save(accounts.takeUnsaved(), sharedStates) };
}

it('writes only the accounts that have changed, one of an absent player too', () => {
  const { path, accounts, save } = start();
  for (let i = 0; i < 200; i++) accounts.register(`player${i}`, { salt: '', hash: '' });
  const { players } = accounts;
  const files = players.map(({ id }) => join(path, `accounts/${id}.json`));
  // A save writes a new file and renames it over the old one, so a rewritten account has another
  // inode number.
  const numbersOfFiles = () => files.map(file => statSync(file).ino);
  save();
  const before = numbersOfFiles();
  players[150].wallet.give(score(7));
  save();
  expect(numbersOfFiles().flatMap((number, i) => (number === before[i] ? [] : i))).toEqual([150]);

  // This changes a player whom nobody has asked the accounts for.
  players[199].record.vip = 3;
  for (let i = 0; i < 5; i++) save();
  expect(JSON.parse(readFileSync(files[199], 'utf8')).vip).toBe(3);
});

it('finishes a save that a crash has cut short', () => {
  const { path, folder, accounts, save } = start();
  const records = ['giver', 'taker'].map(name => accounts.register(name, 'AB12').record);
  save();
  folder.release();
  // The unfinished save holds another `bank` than the account files, so finding it after the
  // restart proves that `save.json` was played back.
  const files = records.map(record => [`accounts/${record.id}.json`, { ...record, bank: record.id }]);
  writeFileSync(join(path, 'save.json'), JSON.stringify(Object.fromEntries(files)));
  expect(start(path).accounts.players.map(({ wallet }) => wallet.bank)).toEqual(records.map(({ id }) => id));
  expect(readdirSync(path)).not.toContain('save.json');
});

it('writes what the last save has failed to, though nobody else has changed', () => {
  const { path, folder, accounts, save } = start();
  const players = ['giver', 'taker'].map(name => accounts.register(name, 'AB12'));
  save();
  const [, file] = players.map(({ id }) => join(path, `accounts/${id}.json`));
  // A directory in the place of the temporary file makes the second account's write fail, after
  // the first account has been replaced.
  mkdirSync(`${file}.new`);
  for (const { record } of players) record.bank = 7;
  expect(() => folder.save(players, {})).toThrow('EISDIR');
  rmdirSync(`${file}.new`);
  // No players are passed, so the second account can only come from what the failed save left in
  // `unwritten`.
  folder.save([], {});
  expect(JSON.parse(readFileSync(file, 'utf8')).bank).toBe(7);
});

it('has one holder at a time, and outlives one that has crashed', async () => {
  const { path, folder } = start();
  expect(() => new DataFolder(path)).toThrow(`Another server keeps its accounts in ${path}`);
  folder.release();

  const lock = join(path, 'lock');
  const hold = `import(${JSON.stringify(import.meta.resolve('./lock.ts'))}).then(({ takeLock }) => console.log(takeLock(${JSON.stringify(lock)})))`;
  const other = spawn(process.execPath, ['--import', 'tsx', '-e', `${hold}; setInterval(() => {}, 1000)`]);
  await once(other.stdout, 'data');
  expect(() => new DataFolder(path)).toThrow('Another server');
  // SIGKILL leaves the child no chance to remove its lock file.
  other.kill('SIGKILL');
  await once(other, 'exit');
  new DataFolder(path).release();

  // Another process may have got the number by now. Only Linux can tell it from the holder.
  for (const id of process.platform === 'linux' ? [process.pid, process.ppid] : [process.pid]) {
    // These numbers belong to running processes, so finding one alive mustn't be enough to keep
    // the folder locked.
    writeFileSync(lock, `${id} 1`);
    new DataFolder(path).release();
  }
});
