/*
 * Runs real Vite builds in a temporary folder whose `dist` already holds a settings file and an
 * old script, to see what outlasts the emptying.
 */
import { existsSync, mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { build } from 'vite';
import { expect, it, onTestFinished } from 'vitest';
import { settingsPlugin } from './settingsPlugin';

it.each([
  ["keeps the operator's", '{ "channel": "7" }', true],
  ['leaves out an empty', '{}\n', false],
])('a build %s settings.json', async (_, text, isKept) => {
  const root = mkdtempSync(join(tmpdir(), 'site-'));
  onTestFinished(() => rmSync(root, { recursive: true }));
  mkdirSync(join(root, 'dist'));
  writeFileSync(join(root, 'index.html'), '<script type="module">console.log(BUILD_SETTINGS)</script>');
  const [settings, old] = ['settings.json', 'old.js'].map(name => join(root, 'dist', name));
  writeFileSync(settings, text);
  writeFileSync(old, '');
  await build({ root, configFile: false, logLevel: 'error', plugins: [settingsPlugin()] });
  // This shows that Vite did empty the folder, so a settings.json found there was written back by
  // the plugin.
  expect(existsSync(old)).toBe(false);
  // A missing file makes the left side false, as `isKept` does the right.
  expect(existsSync(settings) && readFileSync(settings, 'utf8')).toBe(isKept && text);
});
