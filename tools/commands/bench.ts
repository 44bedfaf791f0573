/*
 * Runs the benchmarks whose paths contain the given word and prints their findings as one table.
 * Files with ".browser." in their path are measured inside a page of the served site, the others
 * in this process. Progress and errors go to stderr, the table to stdout. A benchmark that fails
 * sets the exit code to 1, and the rest still run.
 */
import type { Benchmark, Finding } from '@game/tests/benchmark';
import { launchChromium } from '@game/tests/browser/chromium';
import { GamePage } from '@game/tests/browser/GamePage';
import { basename, relative } from 'node:path';
import { normalizePath } from 'vite';
import { filesIn } from '../art/files';
import { loadModule } from '../site/loadModule';
import { serveSources } from '../site/serve';

const FOLDERS = ['tests', 'app', 'assets', 'client', 'common', 'engine', 'server'];

/** `npm run bench -- room` runs only the files whose paths contain "room". */
const wanted = process.argv[2] ?? '';
const files = FOLDERS.flatMap(folder => filesIn(folder, /\.bench\.tsx?$/))
  .map(file => normalizePath(relative('.', file)))
  .filter(file => file.includes(wanted));
if (files.length === 0) {
  console.error(`No benchmark has "${wanted}" in its path.`);
  process.exit(2);
}
const site = await serveSources();

async function measureInNode(file: string): Promise<Finding[]> {
  return (await loadModule<{ measure: Benchmark }>(`/${file}`)).measure();
}

async function measureInBrowser(file: string): Promise<Finding[]> {
  const browser = await launchChromium();
  try {
    const game = await GamePage.open(browser, `${site.url}dev.html?bare`);
    // Passed as text, so that the page itself carries out the import and resolves the path against
    // the served site.
    return await game.page.evaluate(`import('/${file}').then(({ measure }) => measure(probe.display))`);
  } finally {
    await browser.close();
  }
}

const digits = new Intl.NumberFormat('en', { maximumSignificantDigits: 3 });

/** "tests/firstScreen.bench.ts" is "first screen". */
const titleOf = (file: string) => basename(file).split('.')[0].replace(/[A-Z]/g, ' $&').toLowerCase();

function cellsOf({ what, value, unit, aim }: Finding): string[] {
  // An aim is an upper bound that may be reached: 16 against an aim of 16 is met.
  const verdict = aim === undefined ? '' : `≤ ${aim} ${value <= aim ? 'met' : 'MISSED'}`;
  return [what, `${digits.format(value)} ${unit}`, verdict];
}

/** Writes the table in Markdown, so that it can go into the README as it is. */
function tableOf(rows: string[][]): string {
  const head = ['What', 'Measured', 'Aim'];
  const widths = head.map((_, column) => Math.max(...[head, ...rows].map(row => row[column].length)));
  const line = (row: string[]) => `| ${row.map((cell, column) => cell.padEnd(widths[column])).join(' | ')} |`;
  return [head, widths.map(width => '-'.repeat(width)), ...rows].map(line).join('\n');
}

const rows: string[][] = [];
for (const file of files) {
  console.error(`Measuring ${file}`);
  try {
    const findings = await (file.includes('.browser.') ? measureInBrowser(file) : measureInNode(file));
    // The title row needs its two empty cells, because tableOf reads the length of every column in
    // every row.
    rows.push([`**${titleOf(file)}**`, '', ''], ...findings.map(cellsOf));
  } catch (error) {
    console.error(error);
    process.exitCode = 1;
  }
}
console.log(`\n${tableOf(rows)}`);
// Ends the process although the site is still being served, with the exit code that a failure has
// set above.
process.exit();
