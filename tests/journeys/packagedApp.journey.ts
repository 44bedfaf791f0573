import { execFileSync } from 'node:child_process';
import { generateKeyPairSync } from 'node:crypto';
import { existsSync, mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { NativeShell } from '@game/client/sdk/NativeShell';
import { expect, onTestFinished } from 'vitest';
import { journey } from '../browser/journey';

const SITE = 'https://updates.example.com/';
const NEW_FILE = 'code/new.js';

type Shelled = Window & { nativeShell?: NativeShell };

/** Runs in the page: a shell whose files outlast a restart, around a package with this list of files. */
function installShell(manifest: string): void {
  const keyOf = (path: string) => `file ${path}`;
  // The slash after the folder keeps out neighbours whose names merely begin alike: "/app/new"
  // doesn't match "/app/newer/x". Object.keys gives a finished list, so remove can delete while it
  // walks through it.
  const namesIn = (folder: string) => Object.keys(localStorage).filter(key => key.startsWith(`${keyOf(folder)}/`));
  const packaged: Record<string, string> = { 'project.manifest': manifest, 'nqconfig.json': '{ "SpreadID": 1 }' };
  const shell: NativeShell = {
    writablePath: '/app/',
    searchPaths: [],
    fileExists: path => shell.readText(path) !== null,
    // The path itself is tried first, then the search paths in their order, and the package last.
    // So a downloaded project.manifest in a search path hides the packaged one.
    readText: path =>
      [path, ...shell.searchPaths.map(folder => folder + path)]
        .map(each => localStorage.getItem(keyOf(each)))
        .find(Boolean) ??
      packaged[path] ??
      null,
    readBytes(path) {
      const text = shell.readText(path);
      return text === null ? null : new TextEncoder().encode(text);
    },
    // localStorage holds nothing but strings, so bytes are decoded as UTF-8 here and encoded again
    // by readBytes.
    write: (path, content) =>
      localStorage.setItem(keyOf(path), typeof content === 'string' ? content : new TextDecoder().decode(content)),
    move(from, to) {
      localStorage.setItem(keyOf(to), localStorage.getItem(keyOf(from))!);
      localStorage.removeItem(keyOf(from));
    },
    remove(path) {
      // The path may name a file or a folder: its own key goes, and so do the keys below it.
      for (const key of [keyOf(path), ...namesIn(path)]) localStorage.removeItem(key);
    },
    async download(url, path) {
      shell.write(path, await (await fetch(url)).text());
    },
    savePicture: () => false,
    keepScreenOn() {},
    callStatic: () => undefined,
  };
  Object.assign(window, { nativeShell: shell });
}

/** Publishes two releases with the script that docs/updates.md gives to operators. */
function publishReleases(): { folder: string; updateKey: string } {
  const folder = mkdtempSync(join(tmpdir(), 'releases-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  // The script is cut out of the document itself, from its first js block, so this journey also
  // fails when the documented script stops working.
  const [, script] = /```js\n(.*?)```/s.exec(readFileSync('docs/updates.md', 'utf8'))!;
  const [program, key] = ['manifests.mjs', 'release.pem'].map(name => join(folder, name));
  writeFileSync(program, script);
  writeFileSync(key, generateKeyPairSync('ed25519').privateKey.export({ type: 'pkcs8', format: 'pem' }));
  let told = '';
  // Both releases are made with the same key. Each run overwrites what was told, and the updateKey
  // of the last one is returned for both.
  for (const version of ['1.0.0', '1.2.0']) {
    mkdirSync(join(folder, version, 'code'), { recursive: true });
    // The file holds its release's version, so reading it tells which release is installed.
    writeFileSync(join(folder, version, NEW_FILE), `release("${version}")`);
    told = execFileSync('node', [program, join(folder, version), SITE, version, key], { encoding: 'utf8' });
  }
  return { folder, updateKey: told.replace('updateKey:', '').trim() };
}

journey('a packaged app installs the release that its server names, and starts anew', async (game, site) => {
  const { folder, updateKey } = publishReleases();
  await game.page.route(`${SITE}**`, (route, request) => {
    // A request for /1.2.0/code/new.js is answered with the file 1.2.0/code/new.js of the folder,
    // and a path without a file gets a 404.
    const path = join(folder, new URL(request.url()).pathname);
    const headers = { 'access-control-allow-origin': '*' };
    return route.fulfill(existsSync(path) ? { path, headers } : { status: 404, headers });
  });
  const data = { allow_hot_update: '1', hot_update_url: `${SITE}1.2.0/` };
  await game.page.route('**/VersionUpdate/getRealVer?*', route => route.fulfill({ json: { code: 0, data } }));
  await game.page.addInitScript(`window.gameSettings = ${JSON.stringify({ updateKey })}`);
  // Init scripts run in each document that is loaded from now on. That is why goto follows, and
  // why the shell is there again after a reload, with the files that localStorage kept. The
  // package holds release 1.0.0.
  await game.page.addInitScript(installShell, readFileSync(join(folder, '1.0.0/project.manifest'), 'utf8'));
  await game.page.goto(site.url);
  const installed = () => game.page.evaluate(name => (window as Shelled).nativeShell?.readText(name), NEW_FILE);
  const isUpdated = async () => {
    await expect.poll(installed).toBe('release("1.2.0")');
    await game.waitForReach('快速开始');
  };
  await isUpdated();

  // This is what happens after another package was installed, which lacks what the updates build on. The updates go at
  // the next start, and come anew.
  await game.evaluate(() => dispatchEvent(new Event('scriptlost')));
  await game.page.locator('#trouble').getByText('刷新', { exact: true }).click();
  await expect.poll(installed).not.toBe('release("1.2.0")');
  await isUpdated();

  // If the release misses a script even then, the release itself lacks it.
  await game.page.route('**/code/index-*.js', route => route.fulfill({ status: 404 }), { times: 1 });
  await game.page.reload();
  await game.tap('确定');
  await game.waitForReach('快速开始');
  expect(await installed()).not.toBe('release("1.2.0")');
  // The 404 above is logged by the browser as a failed load. Other errors still fail the journey.
  expect(game.errors.filter(error => !error.startsWith('Failed to load'))).toEqual([]);
  game.errors.length = 0;
});
