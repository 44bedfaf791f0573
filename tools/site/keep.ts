import { createHash } from 'node:crypto';
import { cpSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { filesIn, writeWhole } from '../art/files';
import { withLock } from '../art/lock';

/** A site is made of these and of the files beside them. */
const FOLDERS = ['app', 'assets', 'client', 'common', 'engine', 'server', 'tools'];
const WRITTEN_BY_A_BUILD = /^common.generated/;

/** Fills a folder with what an earlier run made from the same sources, or else makes it anew and keeps a copy. */
export function keep(store: string, folder: string, make: () => Promise<void>): Promise<void> {
  const [copy, mark] = [join(store, 'files'), join(store, 'sources')];
  return withLock(`${store}.lock`, async () => {
    const sources = hashOfSources();
    if (filesIn(store, /^sources$/).some(file => readFileSync(file, 'utf8') === sources)) {
      cpSync(copy, folder, { recursive: true });
      return;
    }
    await make();
    rmSync(store, { recursive: true, force: true });
    cpSync(folder, copy, { recursive: true });
    writeWhole(mark, sources);
  });
}

function hashOfSources(): string {
  const hash = createHash('sha1').update(process.env.GAME_SETTINGS ?? '');
  const beside = readdirSync('.', { withFileTypes: true }).filter(entry => entry.isFile());
  const files = [...beside.map(({ name }) => name), ...FOLDERS.flatMap(folder => filesIn(folder))];
  for (const file of files) if (!WRITTEN_BY_A_BUILD.test(file)) hash.update(file).update(readFileSync(file));
  return hash.digest('hex');
}
