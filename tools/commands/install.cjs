// Plain JavaScript without packages: it runs before anything is installed, and in a Node.js too old for all the rest.
const { spawnSync } = require('child_process');
const { accessSync, constants, existsSync, readFileSync } = require('fs');
const { resolve } = require('path');

const read = path => JSON.parse(readFileSync(path, 'utf8'));

function stop(reason) {
  console.error(reason);
  process.exit(1);
}

const needed = read('package.json').engines.node.replace('>=', '');
const { node } = process.versions;
if (node.localeCompare(needed, 'en', { numeric: true }) < 0)
  stop(`This project needs Node.js ${needed} or newer; this is ${node}.`);

// A command that once ran as another user has left folders that belong to that user.
const WRITTEN = ['.', '.baked', '.cache', '.data', 'common/generated', 'dist', 'node_modules', 'shots'];
for (const folder of WRITTEN.filter(existsSync)) {
  try {
    accessSync(folder, constants.W_OK);
  } catch {
    stop(`You may not write into ${resolve(folder)}, where this project keeps what it makes.`);
  }
}

/** npm writes this record last: an installation that was cut short has none, an older one or a part of one. */
function readInstalled() {
  try {
    return read('node_modules/.package-lock.json').packages;
  } catch {
    return {};
  }
}

const installed = readInstalled();
const isInstalled = ([folder, { version, optional }]) =>
  optional || (installed[folder] && installed[folder].version === version && existsSync(folder));

const { '': _project, ...locked } = read('package-lock.json').packages;
if (!Object.entries(locked).every(isInstalled)) {
  console.log('Installing packages…');
  const { status } = spawnSync('npm ci --include=dev', { stdio: 'inherit', shell: true });
  if (status !== 0) process.exit(status === null ? 1 : status);
}
