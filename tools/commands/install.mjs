// Plain JavaScript without packages: it runs before anything is installed.
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';

const read = path => JSON.parse(readFileSync(path, 'utf8'));
const { dependencies, devDependencies, engines } = read('package.json');
const locked = read('package-lock.json').packages;

const oldestNode = engines.node.replace('>=', '');
// Numeric comparison takes 9.0.0 for older than 18.0.0, which plain text order would turn round.
if (process.versions.node.localeCompare(oldestNode, 'en', { numeric: true }) < 0) {
  console.error(`This project needs Node.js ${oldestNode} or newer; this is ${process.versions.node}.`);
  process.exit(1);
}

function isInstalled(name) {
  const folder = `node_modules/${name}`;
  // A package whose version in the lock file has moved on counts as absent, as does one without a
  // folder.
  return existsSync(`${folder}/package.json`) && read(`${folder}/package.json`).version === locked[folder]?.version;
}

if (!Object.keys({ ...dependencies, ...devDependencies }).every(isInstalled)) {
  console.log('Installing packages…');
  // The status is null when npm was ended by a signal or couldn't start.
  process.exit(spawnSync('npm ci --include=dev', { stdio: 'inherit', shell: true }).status ?? 1);
}
