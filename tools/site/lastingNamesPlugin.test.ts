/*
 * Builds a small site several times with the plugin and compares the names of the script files, to
 * see how far a change in one module spreads. Each build starts from the same sources with only
 * the given changes, so every comparison is with the first.
 */
import { mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { build } from 'vite';
import { expect, onTestFinished, test } from 'vitest';
import { lastingNamesPlugin } from './lastingNamesPlugin';

/**
 * Both scripts on demand import sea.js, which thus becomes a shared one, and both import back from
 * the page's own script.
 */
const SITE = {
  'index.html': '<script type="module" src="/main.js"></script>',
  'main.js': "export const log = console.log; import('./crab.js'); import('./fish.js');",
  'crab.js': "import { log } from './main.js'; import { swim } from './sea.js'; log(swim('crab'));",
  'fish.js': "import { log } from './main.js'; import { swim } from './sea.js'; log(swim('fish'));",
  'sea.js': 'export const swim = who => `${who} swims`;',
};

test('a changed word renames only the script that has it, and the page knows the new name', async () => {
  const root = mkdtempSync(join(tmpdir(), 'site-'));
  onTestFinished(() => rmSync(root, { recursive: true }));
  async function filesWith(changes: Partial<typeof SITE>): Promise<string[]> {
    for (const [name, text] of Object.entries({ ...SITE, ...changes })) writeFileSync(join(root, name), text);
    await build({ root, configFile: false, logLevel: 'error', base: './', plugins: [lastingNamesPlugin()] });
    const files = readdirSync(join(root, 'dist/code'));
    const page = readFileSync(join(root, 'dist/index.html'), 'utf8');
    // The last piece before "js" comes from the digest, which the page holds in its table.
    for (const file of files) expect(page).toContain(file.split(/[-.]/).at(-2));
    return files;
  }
  const before = await filesWith({});
  const isNew = (file: string) => !before.includes(file);
  expect((await filesWith({ 'sea.js': SITE['sea.js'].replace('swims', 'dives') })).filter(isNew)).toHaveLength(1);
  expect((await filesWith({ 'main.js': `${SITE['main.js']} log('!');` })).filter(isNew)).toHaveLength(1);
  // With fewer files, a single new name would prove little: main, crab, fish and sea must each
  // have one.
  expect(before.length).toBeGreaterThanOrEqual(4);
});
