import { createHash } from 'node:crypto';
import { mkdirSync, readdirSync, readFileSync, renameSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { dirname, join, resolve } from 'node:path';
import { fileURLToPath } from 'node:url';

export const PROJECT_ROOT = fileURLToPath(new URL('../..', import.meta.url));

/** Where a bake reads its sources, keeps its intermediate files and puts what is served. */
export interface Folders {
  root: string;
  cache: string;
  /** Each picture on its own, named by its content. All checkouts of a repository share these. */
  drawn: string;
  /** The encoded sheets, named and shared likewise. */
  packed: string;
  baked: string;
}

export const foldersOf = (root: string): Folders => ({
  root,
  cache: join(root, '.cache/art'),
  drawn: join(firstCheckoutOf(root), '.cache/art/pictures'),
  packed: join(firstCheckoutOf(root), '.cache/art/sheets'),
  baked: join(root, '.baked'),
});

/** The checkout that a git worktree was made from; any other folder is its own. */
function firstCheckoutOf(root: string): string {
  const link = join(root, '.git');
  if (!statSync(link, { throwIfNoEntry: false })?.isFile()) return root;
  return resolve(root, /^gitdir: (.*)\.git\/worktrees\//.exec(readFileSync(link, 'utf8'))?.[1] ?? '.');
}

export const hashOf = (content: unknown): string =>
  createHash('sha1').update(JSON.stringify(content)).digest('hex').slice(0, 12);

/** Nobody ever sees half a file: a file that exists is complete, which is what the cache relies on. */
export function writeWhole(file: string, content: string | Uint8Array): void {
  mkdirSync(dirname(file), { recursive: true });
  const draft = `${file}.${process.pid}.tmp`;
  writeFileSync(draft, content);
  renameSync(draft, file);
}

/** The files below a folder whose paths match, sorted; none if the folder doesn't exist. */
export function filesIn(folder: string, pattern = /\.\w+$/): string[] {
  try {
    const names = readdirSync(folder, { recursive: true, encoding: 'utf8' }).map(name => name.replaceAll('\\', '/'));
    return names
      .filter(name => pattern.test(name))
      .sort()
      .map(name => join(folder, name));
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code === 'ENOENT') return [];
    throw error;
  }
}

export function removeAllBut(folder: string, kept: readonly string[]): void {
  const wanted = new Set(kept);
  for (const file of filesIn(folder)) if (!wanted.has(file)) rmSync(file, { force: true });
}

export const messageOf = (error: unknown): string => (error instanceof Error ? error.message : String(error));
