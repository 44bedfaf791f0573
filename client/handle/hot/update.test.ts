import { speedText } from '@game/client/PackageUpdater/PackageUpdateLayer';
import { MySdk } from '@game/client/sdk/MySdk';
import { StandInHost, type StandInOptions } from '@game/client/sdk/standIn/StandInHost';
import { settings } from '@game/client/settings';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { services } from '@game/client/util/services';
import { appState, host } from '@game/engine';
import { type Game, startGame } from '@game/tests/harness';
import { utf8ToBytes } from '@noble/hashes/utils.js';
import { describe, expect, it, onTestFinished, vi } from 'vitest';
import { HotUtils } from './HotUtils';
import { type Manifest, readManifest, staysInFolder } from './manifest';
import { StandInShell } from './standIn/StandInShell';
import type { Files } from './standIn/StandInSite';
import { TotalPackageUpdate } from './TotalPackageUpdate';

const RETRY = '您的网络出现问题，请点击确定重试!';
const LOGIN = '快速开始';
const STORAGE = '/app/blackjack-remote-asset';
const OLD = { 'main.js': 'old', 'res/same.png': 'same' };
const NEW = { ...OLD, 'main.js': 'n'.repeat(400_000), 'res/new.png': 'added' };
const utils = HotUtils.getInstance();

async function startApp(options?: Partial<StandInOptions>, packaged: Files = OLD) {
  const game = await startGame();
  const shell = StandInShell.install(packaged);
  const sdk = StandInHost.install(options);
  MySdk.reset();
  onTestFinished(() => {
    services.nativeStart = services.installedUpdate = undefined;
    TotalPackageUpdate.HOT_UPDATE_MAX_ACCEPT_DIFF = 100;
  });
  const fetched = () => shell.downloads.map(({ url }) => url.split('/').slice(4).join('/'));
  return { game, shell, site: shell.site, sdk, fetched };
}

async function restart(game: Game, shell: StandInShell): Promise<void> {
  shell.restart();
  await game.until(() => game.scene === ConstantVals.WELCOMESCENE);
  await game.until(LOGIN);
}

it.each([
  ['1.0.10', '1.0.9', 1],
  ['1.2.0', '1.2', 0],
  ['1.2', '1.2.0', -1],
  ['1.3beta', '1.5', -2],
  ['', '9', 1],
])('compares the versions "%s" and "%s" as %i', (a, b, result) => {
  expect(utils.versionCompare(a, b)).toBe(result);
});

it('keeps file names inside their folder', () => {
  const escaping = ['../a', 'a/../../b', '/etc/a', 'a\\..\\b', 'C:a', 'a//b', '.. /a', 'a\0', ''];
  expect(escaping.filter(staysInFolder)).toEqual([]);
  expect(['a.js', 'res/.keep', 'a..b/c d.png'].every(staysInFolder)).toBe(true);
});

describe('a hot update', () => {
  it('fetches what changed with its progress, and restarts once into the new files', async () => {
    const { game, shell, site, fetched } = await startApp();
    site.publish('1.0.1.0', NEW);
    await game.boot();
    await game.until('文件更新进度50%');
    await game.until(LOGIN);
    expect(fetched()).toEqual(['main.js', 'res/new.png']);
    expect([shell.restarts, shell.isScreenKeptOn, ConstantVals.hotVersion]).toEqual([1, true, '1.0.1.0']);
    expect(shell.readText('main.js')).toBe(NEW['main.js']);

    site.publish('1.0.2.0', OLD);
    shell.restart();
    await game.until(() => ConstantVals.hotVersion === '1.0.2.0');
    expect([shell.readText('main.js'), shell.readText('res/new.png')]).toEqual(['old', null]);
    expect(host.storage.getItem('HotUpdateSearchPaths')).toBe(`["${STORAGE}/"]`);
  });

  it('goes on where a download broke off, when the player says so', async () => {
    const { game, shell, site } = await startApp();
    const url = `${site.publish('1.0.1.0', NEW).packageUrl}main.js`;
    shell.breaks.set(url, 1);
    await game.boot();
    await game.until(RETRY);
    await game.tap('确定');
    await game.until(LOGIN);
    expect(shell.downloads.slice(2)).toEqual([{ url, from: 200_000 }]);
    expect(shell.readText('main.js')).toBe(NEW['main.js']);
  });

  it.each([1, 2, 3, 4])(
    'killed at step %i of its installation leaves a game that starts, and is finished by the next start',
    async fatal => {
      const { game, shell, site, fetched } = await startApp({}, { 'index.html': 'old', 'art.json': 'old' });
      // What was not there before comes first, and the page last.
      const inOrder = ['code/new.js', 'art.json', 'index.html'];
      site.publish('1.0.1.0', Object.fromEntries(inOrder.map(name => [name, 'new'])));
      let steps = 0;
      const { move, remove } = shell;
      const orDie =
        <Args extends string[]>(act: (...args: Args) => void) =>
        (...args: Args) => {
          if (args[0].startsWith(`${STORAGE}_temp`) && ++steps >= fatal) throw new Error('killed');
          act.apply(shell, args);
        };
      Object.assign(shell, { move: orDie(move), remove: orDie(remove) });
      await game.boot();
      await game.until(RETRY);
      game.log.expectError(/killed/);
      const moved = inOrder.filter(name => shell.fileExists(`${STORAGE}/${name}`));
      expect([moved, shell.readText('index.html')]).toEqual([inOrder.slice(0, fatal - 1), 'old']);

      Object.assign(shell, { move, remove });
      shell.restart();
      await game.until(() => shell.restarts === 2);
      expect(inOrder.map(name => shell.readText(name))).toEqual(['new', 'new', 'new']);
      expect(fetched()).toHaveLength(3);
    },
  );

  it('installs nothing while one digest is wrong, gives up at the third try, and resumes at the next start', async () => {
    const { game, shell, site, fetched } = await startApp();
    site.files.set(`${site.publish('1.0.1.0', NEW).packageUrl}main.js`, utf8ToBytes('forged'));
    await game.boot();
    for (let prompt = 0; prompt < 2; prompt++) await game.tap('确定');
    await game.until(LOGIN);
    expect([shell.restarts, shell.readText('main.js'), shell.readText('res/new.png')]).toEqual([0, 'old', null]);

    site.publish('1.0.1.0', NEW);
    shell.downloads.length = 0;
    shell.restart();
    await game.until(() => ConstantVals.hotVersion === '1.0.1.0');
    expect([fetched(), shell.readText('res/new.png')]).toEqual([['main.js'], 'added']);
  });

  it.each<[string, (manifest: Manifest) => object]>([
    ['was changed after signing', manifest => ({ ...manifest, assets: { 'main.js': { md5: '0' } } })],
    ['has lost its signature', manifest => ({ ...manifest, signature: undefined })],
  ])('takes no manifest that %s', async (_, forge) => {
    const { game, shell, site } = await startApp();
    const manifest = site.publish('1.0.1.0', NEW);
    site.files.set(manifest.remoteManifestUrl, utf8ToBytes(JSON.stringify(forge(manifest))));
    await game.boot();
    await game.until(LOGIN);
    expect([shell.downloads, shell.restarts]).toEqual([[], 0]);
  });

  it('takes an unsigned manifest in a build without a key, also from a site without packages', async () => {
    const { game, shell, site } = await startApp();
    const { signature: _, ...manifest } = site.publish('1.0.1.0', NEW);
    site.files.set(manifest.remoteManifestUrl, utf8ToBytes(JSON.stringify(manifest)));
    site.files.delete(`${manifest.packageUrl}package.manifest`);
    Object.assign(site.versionReply, { hot_update_limit: '0' });
    settings.updateKey = '';
    await game.boot();
    await game.until(LOGIN);
    expect(shell.readText('res/new.png')).toBe('added');
  });

  it.each([
    ['signed', 1],
    ['unsigned', 0],
  ])('that is %s and travels in the clear leads to %i restarts', async (kind, restarts) => {
    const { game, shell, site } = await startApp();
    const manifest = site.publish('1.0.1.0', NEW);
    if (kind === 'unsigned') [manifest.signature, settings.updateKey] = [undefined, ''];
    site.versionReply.hot_update_url = 'http://mirror.invalid/1.0.1.0/';
    for (const name of ['project', 'package', 'version'])
      site.files.set(`${site.versionReply.hot_update_url}${name}.manifest`, utf8ToBytes(JSON.stringify(manifest)));
    await game.boot();
    await game.until(LOGIN);
    expect(shell.restarts).toBe(restarts);
  });

  it('that lacks a script itself is given up, and the player hears of it once', async () => {
    const { game, shell, site } = await startApp();
    site.publish('1.0.1.0', NEW);
    host.storage.setItem('HotUpdateInstallations', '["1.0.1.0","1.0.1.0"]');
    await game.boot();
    await game.tap('确定');
    await game.until(LOGIN);
    await restart(game, shell);
    expect([shell.restarts, shell.readText('main.js')]).toEqual([1, 'old']);
  });

  it('is not talked out of a file by a forged list of the last release', async () => {
    const { game, shell, site } = await startApp();
    const manifest = site.publish('1.0.1.0', NEW);
    site.files.set(manifest.remoteManifestUrl.replace('1.0.1.0', '1.0.0.0'), utf8ToBytes(JSON.stringify(manifest)));
    await game.boot();
    await game.until(LOGIN);
    expect([shell.readText('main.js') === NEW['main.js'], shell.readText('res/new.png')]).toEqual([true, 'added']);
  });

  it('that fails leaves the installed version known, so no older release is taken afterwards', async () => {
    const { game, shell, site } = await startApp();
    site.publish('1.0.2.0', NEW);
    await game.boot();
    await game.until(LOGIN);
    site.files.delete(site.publish('1.0.3.0', OLD).remoteManifestUrl);
    await restart(game, shell);
    game.log.expectError(/projectManifest失败/);

    site.publish('1.0.1.0', { 'main.js': 'flawed' });
    await restart(game, shell);
    expect([ConstantVals.hotVersion, shell.readText('main.js') === NEW['main.js']]).toEqual(['1.0.2.0', true]);
  });

  it('gives way to a newer installation package', async () => {
    const { game, shell, site } = await startApp();
    site.publish('1.0.1.0', NEW);
    await game.boot();
    await game.until(LOGIN);
    shell.installPackage('2.0.0.0', { 'main.js': 'packaged' });
    site.versionReply.allow_hot_update = '0';
    await restart(game, shell);
    expect([ConstantVals.hotVersion, shell.readText('main.js')?.slice(0, 8)]).toEqual(['2.0.0.0', 'packaged']);
  });

  it('takes no manifest that names a file outside its folder', async () => {
    const { game, shell, site } = await startApp();
    site.publish('1.0.1.0', { '../evil.js': 'x' });
    await game.boot();
    await game.until(LOGIN);
    game.log.expectError(/projectManifest失败/);
    expect(shell.downloads).toEqual([]);
  });

  it.each([
    ['3', ['main.js', 'res/new.png']],
    ['2', ['package.zip']],
    ['-1', ['main.js', 'res/new.png']],
  ])('with two changed files and the limit %s fetches %j', async (hot_update_limit, expected) => {
    const { game, shell, site, fetched } = await startApp();
    const { assets } = site.publish('1.0.1.0', NEW);
    Object.assign(site.versionReply, { hot_update_limit });
    await game.boot();
    await game.until(LOGIN);
    expect([fetched(), shell.readText('res/new.png')]).toEqual([expected, 'added']);
    expect(readManifest(`${STORAGE}/project.manifest`)?.assets).toEqual(assets);
  });

  it('unpacks no archive that reaches out of its folder', async () => {
    const { game, shell, site } = await startApp();
    site.publish('1.0.1.0', NEW, { '../evil.js': 'x' });
    Object.assign(site.versionReply, { hot_update_limit: '0' });
    await game.boot();
    await game.until(RETRY);
    expect([...shell.files.keys()].join()).not.toContain('evil');
  });

  it('forgets all files for a release from scratch, and needs none for a folder that is no version', async () => {
    await startApp();
    ConstantVals.localManifestPath = 'project.manifest';
    const url = 'https://updates.invalid/zirod__/2.0/';
    const rebuilt = readManifest((await utils.resetManifest(url)) ?? '');
    expect(rebuilt).toMatchObject({ version: '1.0.0.0', remoteVersionUrl: `${url}version.manifest` });
    expect(rebuilt?.assets).toEqual({});
    expect(utils.checkNeedHot(url, '1.9')).toBe(true);
    expect(utils.checkNeedHot('https://a.b/hot/', '1.0')).toBe(false);
  });
});

describe('a new installation package', () => {
  it('is resumed after a break and installed; back from the installer the game goes on', async () => {
    const { game, shell, site, sdk } = await startApp();
    shell.breaks.set(site.offerPackage(1_000_000), 1);
    await game.boot();
    await game.tap('立即更新');
    await game.until('下载失败，请重试');
    await game.tap('立即更新');
    await game.until('100%');
    await game.step();
    expect([shell.downloads.map(({ from }) => from), sdk.installed]).toEqual([[0, 500_000], ['/app/temp_package.apk']]);
    appState.hidden = true;
    appState.hidden = false;
    await game.until(LOGIN);
  });

  it('is installed when the player has come back who looked elsewhere during the download', async () => {
    const { game, site, sdk } = await startApp();
    site.offerPackage(1_000_000);
    await game.boot();
    await game.tap('立即更新');
    appState.hidden = true;
    await game.until('100%');
    await game.step();
    expect(sdk.installed).toEqual([]);
    appState.hidden = false;
    expect(sdk.installed).toHaveLength(1);
    await game.step();
    expect(game.texts()).toContain('正在下载新版本');
  });

  it('is offered again to a player who turns back at the installer, if it is required, and not fetched again', async () => {
    const { game, shell, site, sdk } = await startApp();
    site.offerPackage(1000, { updateMode: 2 });
    await game.boot();
    await game.tap('立即更新');
    await game.until('100%');
    await game.step();
    appState.hidden = true;
    appState.hidden = false;
    await game.tap('立即更新');
    await game.until(() => sdk.installed.length === 2);
    expect(shell.downloads).toHaveLength(1);
  });

  it.each([
    ['another digest', { md5: '0'.repeat(32) }],
    ['a wrong signature', { signature: 'ab'.repeat(64) }],
    ['no digest to sign', { md5: undefined }],
  ])('is deleted when the reply has %s', async (_, changes) => {
    const { game, shell, site, sdk } = await startApp();
    site.offerPackage(1000, changes);
    await game.boot();
    await game.tap('立即更新');
    await game.until('下载失败，请重试');
    expect([sdk.installed, shell.fileExists('/app/temp_package.apk')]).toEqual([[], false]);
  });

  it.each<[object, boolean, string[]]>([
    [{}, true, ['pass', 'update']],
    [{ updateMode: 2 }, true, ['update']],
    [{ updateType: '1' }, true, ['download', 'close']],
    [{ updateUrl: 'http://updates.invalid/game.apk' }, true, ['download', 'close']],
    [{ updateMode: '2' }, false, ['download']],
  ])('with %j on a host that installs (%s) offers %j', async (changes, installsPackages, buttons) => {
    const { game, site } = await startApp({ installsPackages });
    site.offerPackage(1, changes);
    const openUrl = vi.spyOn(host, 'openUrl');
    await game.boot();
    await game.until('发现新版本');
    expect(['pass', 'update', 'download', 'close'].filter(name => game.find(name))).toEqual(buttons);
    if (installsPackages) return;
    await game.tap('download');
    expect(openUrl.mock.lastCall?.[0]).toMatch(
      /download\?datatype=json&gameid=7016&.*platform=ios&channel=APP1&spreadid=1&ts=\d+$/,
    );
  });

  it('shows its speed', () => {
    expect([1_536_000, 1000].map(speedText)).toEqual(['(1.46MB/S)', '(1KB/S)']);
  });
});
