import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { findChromium, noChromium } from '@game/tests/browser/chromium';

const CHECKS = ['proto', 'bake', 'check', 'lint', 'format -- --check', 'unit', 'build'];

/** These play all that the game has, which takes as long as all else. `--all`, as CI has it, adds them. */
const SWEEPS = ['tests/everything/**', 'tests/hardUse/**', 'tests/everyday.test.ts', '**/everyScenario.*'];
const TESTS = ['unit', 'journeys'];
const withoutSweeps = process.argv.includes('--all') ? '' : ` -- ${SWEEPS.map(it => `--exclude "${it}"`).join(' ')}`;

const succeeds = (command: string) => spawnSync(command, { stdio: 'inherit', shell: true }).status === 0;

function passes(script: string): boolean {
  console.log(`\n▶ npm run ${script}`);
  return succeeds(`npm run --silent ${script}${TESTS.includes(script) ? withoutSweeps : ''}`);
}

function provideChromium(): boolean {
  const mayInstall = !process.env.CHROMIUM && process.getuid?.() === 0 && existsSync('/usr/bin/apt-get');
  if (!findChromium() && mayInstall) {
    succeeds(
      'apt-get update -qq && DEBIAN_FRONTEND=noninteractive apt-get install -qq --no-install-recommends chromium',
    );
  }
  if (findChromium()) return true;
  console.error(noChromium());
  return false;
}

// Every check runs, so that one go shows all that is wrong. Only the journeys depend on another: they use the build.
const failed = CHECKS.filter(script => !passes(script));
if (failed.includes('build') || !provideChromium() || !passes('journeys')) failed.push('journeys');

console.log(failed.length === 0 ? '\nAll checks passed.' : `\nFailed: ${failed.join(', ')}`);
process.exitCode = failed.length === 0 ? 0 : 1;
