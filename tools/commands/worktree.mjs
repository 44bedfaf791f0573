// Plain JavaScript without packages, like install.cjs: it starts at once.
import { spawnSync } from 'node:child_process';
import { copyFileSync, existsSync, linkSync, mkdirSync, readdirSync, readlinkSync, symlinkSync } from 'node:fs';
import { basename, join, resolve } from 'node:path';

/** Their files are only ever replaced, never written into, so two checkouts can hold the same ones. */
const SHARED = ['node_modules', '.baked', '.cache/art/fonts'];
/** The exceptions in `node_modules`: caches, and npm's own record. */
const NOT_SHARED = /^\.(vite|cache|package-lock)/;
const NPM_RECORD = 'node_modules/.package-lock.json';

const [path, start = 'HEAD'] = process.argv.slice(2);
if (!path) {
  console.error('npm run worktree -- <folder> [commit]    a second checkout, on a new branch named like the folder');
  process.exit(2);
}
const checkout = resolve(process.env.INIT_CWD ?? '.', path);

function run(program, args, options) {
  const { status } = spawnSync(program, args, { stdio: 'inherit', ...options });
  if (status !== 0) process.exit(status ?? 1);
}

function share(from, to) {
  mkdirSync(to, { recursive: true });
  for (const entry of readdirSync(from, { withFileTypes: true })) {
    if (NOT_SHARED.test(entry.name)) continue;
    const [source, target] = [join(from, entry.name), join(to, entry.name)];
    if (entry.isSymbolicLink()) symlinkSync(readlinkSync(source), target);
    else if (entry.isDirectory()) share(source, target);
    else linkOrCopy(source, target);
  }
}

function linkOrCopy(source, target) {
  try {
    linkSync(source, target);
  } catch {
    // Another disk, or one without hard links.
    copyFileSync(source, target);
  }
}

run('git', ['worktree', 'add', '--quiet', '-b', basename(checkout), checkout, start]);
for (const folder of SHARED.filter(existsSync)) share(folder, join(checkout, folder));
// Last, since it stands for a complete installation.
copyFileSync(NPM_RECORD, join(checkout, NPM_RECORD));
run('npm run -s setup && npm run -s proto && npm run -s bake', [], { cwd: checkout, shell: true });
console.log(checkout);
