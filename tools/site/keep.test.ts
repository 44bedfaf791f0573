/*
 * Tries both ways of getting a site's folder on real temporary directories, with small `make`
 * functions in place of a build. Each test has its own store, removed when it ends.
 */
import { existsSync, mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, it, onTestFinished, vi } from 'vitest';
import { keep, makeForNow } from './keep';

/**
 * Linux gives no process a number above 2 ** 22, so a lock that names this one has no living
 * owner.
 */
const NO_PROCESS = 2 ** 30;

function newStore(): string {
  const store = mkdtempSync(join(tmpdir(), 'sites-'));
  onTestFinished(() => rmSync(store, { recursive: true }));
  return store;
}

it('takes over the folder of a process that was killed, and no running neighbour’s', async () => {
  const store = newStore();
  mkdirSync(join(store, '1'));
  writeFileSync(join(store, '1/left'), '');
  writeFileSync(join(store, '1.lock'), `${NO_PROCESS} 1`);
  const make = async (folder: string) => void mkdirSync(folder);
  // The first lock lasts until this process exits, so the second call must go on to place 2.
  const folders = [await makeForNow(store, make), await makeForNow(store, make)];
  expect(folders).toEqual([join(store, '1'), join(store, '2')]);
  expect(existsSync(join(store, '1/left'))).toBe(false);
});

it('makes a site again only if it was not finished', async () => {
  const store = join(newStore(), 'site');
  const make = vi.fn(async (folder: string) => void mkdirSync(folder, { recursive: true }));
  make.mockRejectedValueOnce(new Error('killed'));
  await expect(keep(store, make)).rejects.toThrow('killed');
  expect(await keep(store, make)).toBe(await keep(store, make));
  // The failed call left no mark, so the second made the site; the third found the mark.
  expect(make).toHaveBeenCalledTimes(2);
});
