// `node tools/commands/run.cjs <program> …` runs one of the project's own programs, after installing what is missing.
// Plain JavaScript, like install.cjs. The program runs in this very process, which npm thus sees end and reach by signals.
const { spawnSync } = require('child_process');
const { resolve } = require('path');
const { pathToFileURL } = require('url');
const { inspect } = require('util');

require('./install.cjs');

/** What the system refuses, by its own name or, from a library that is no JavaScript, by its number. */
const REFUSED =
  /\b(?:(?<noAccess>EACCES|EPERM|os error 13)|(?<readOnly>EROFS|os error 30)|(?<full>ENOSPC|EDQUOT|os error 28))\b[^'\n]*(?:'[^'\n]+' -> )?(?:'(?<path>[^'\n]+)')?/;

/** A sentence for what stands in the way outside the program, and all that is known for a fault of its own. */
function explain(error) {
  const { noAccess, readOnly, full, path } = (REFUSED.exec(inspect(error)) || {}).groups || {};
  const place = path && resolve(path);
  if (noAccess && place) return `You have no access to ${place}. Another user may have made it.`;
  if (readOnly) return `This disk can only be read: ${place || process.cwd()}`;
  if (full) return `This disk is full: ${place || process.cwd()}`;
  const { name, message, syscall } = Object(error);
  const isOutside = name === 'DataFolderError' || syscall || /already in use/.test(message);
  return isOutside ? message : error;
}

function stop(error) {
  console.error(explain(error));
  process.exit(1);
}

process.on('uncaughtException', stop);

/** npm passes on neither a closed terminal's signal nor its own sudden end, and would leave a server behind. */
function endWithNpm() {
  const { stdout } = spawnSync('ps', ['-o', 'ppid=,args=', '-p', process.ppid], { encoding: 'utf8' });
  // Some shells stay between npm and the only command that they run.
  const [, above] = /(\d+) \S*sh -c /.exec(stdout) || [];
  const npm = Number(above || process.ppid);
  const look = () => {
    try {
      process.kill(npm, 0);
    } catch ({ code }) {
      if (code === 'ESRCH') process.exit();
    }
  };
  setInterval(look, 500).unref();
}

endWithNpm();
const [program] = process.argv.splice(2, 1);
let isDone = false;
process.once('beforeExit', () => isDone || stop(`${program} waits for something that can't come any more.`));
import('tsx').then(() => import(pathToFileURL(program))).then(() => (isDone = true), stop);
