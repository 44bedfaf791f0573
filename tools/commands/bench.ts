import type { Benchmark, Finding } from '@game/tests/benchmark';
import { launchChromium } from '@game/tests/browser/chromium';
import { GamePage } from '@game/tests/browser/GamePage';
import { relative } from 'node:path';
import { normalizePath } from 'vite';
import { filesIn } from '../art/files';
import { loadModule } from '../site/loadModule';
import { serveSources } from '../site/serve';

const FOLDERS = ['app', 'assets', 'client', 'common', 'engine', 'server', 'tests'];

/** `npm run bench -- room` runs only the files whose paths contain "room". */
const wanted = process.argv[2] ?? '';
const files = FOLDERS.flatMap(folder => filesIn(folder, /\.bench\.tsx?$/))
  .map(file => normalizePath(relative('.', file)))
  .filter(file => file.includes(wanted));
const site = await serveSources();

async function measureInNode(file: string): Promise<Finding[]> {
  return (await loadModule<{ measure: Benchmark }>(`/${file}`)).measure();
}

async function measureInBrowser(file: string): Promise<Finding[]> {
  const browser = await launchChromium();
  try {
    const game = await GamePage.open(browser, `${site.url}dev.html?bare`);
    return await game.page.evaluate(`import('/${file}').then(({ measure }) => measure(probe.display))`);
  } finally {
    await browser.close();
  }
}

function print({ what, value, unit, aim }: Finding): void {
  const verdict = aim === undefined ? '' : `at most ${aim}: ${value <= aim ? 'met' : 'MISSED'}`;
  console.log(`  ${what.padEnd(80)} ${String(Number(value.toPrecision(3))).padStart(7)} ${unit.padEnd(7)} ${verdict}`);
}

for (const file of files) {
  console.log(file);
  try {
    (await (file.includes('.browser.') ? measureInBrowser(file) : measureInNode(file))).forEach(print);
  } catch (error) {
    console.error(error);
    process.exitCode = 1;
  }
}
process.exit();
