import { createHash } from 'node:crypto';
import { mkdirSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { takeLock } from '@game/server/node/lock';
import { filesIn, writeWhole } from '../art/files';
import { withLock } from '../art/lock';

/** A site is made of these and of the files beside them. */
const FOLDERS = ['app', 'assets', 'client', 'common', 'engine', 'server', 'tools'];
const WRITTEN_BY_A_BUILD = /^common.generated/;

type Make = (folder: string) => Promise<unknown>;

/** The folder of a site that an earlier run made from the same sources, or else a new one. One program at a time serves it. */
export function keep(store: string, make: Make): Promise<string> {
  const [folder, mark] = [join(store, 'files'), join(store, 'sources')];
  return withLock(`${store}.lock`, async () => {
    const sources = hashOfSources();
    if (filesIn(store, /^sources$/).some(file => readFileSync(file, 'utf8') === sources)) return folder;
    rmSync(store, { recursive: true, force: true });
    await make(folder);
    writeWhole(mark, sources);
    return folder;
  });
}

/** A folder that lasts as long as this process. The next one takes over what a process has left that was killed hard. */
export async function makeForNow(store: string, make: Make): Promise<string> {
  mkdirSync(store, { recursive: true });
  let place = 1;
  while (!takeLock(join(store, `${place}.lock`))) place++;
  const folder = join(store, `${place}`);
  const remove = () => rmSync(folder, { recursive: true, force: true });
  process.once('exit', () => {
    remove();
    rmSync(`${folder}.lock`, { force: true });
  });
  remove();
  await make(folder);
  return folder;
}

function hashOfSources(): string {
  const hash = createHash('sha1').update(process.env.GAME_SETTINGS ?? '');
  const beside = readdirSync('.', { withFileTypes: true }).filter(entry => entry.isFile());
  const files = [...beside.map(({ name }) => name), ...FOLDERS.flatMap(folder => filesIn(folder))];
  for (const file of files) if (!WRITTEN_BY_A_BUILD.test(file)) hash.update(file).update(readFileSync(file));
  return hash.digest('hex');
}
