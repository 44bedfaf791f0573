import { describe, expect, it, onTestFinished, vi } from 'vitest';
import { host } from '@game/engine';
import { CmdCode } from '@game/common/proto';
import { AccountManger } from '@game/client/handle/login/AccountManger';
import { WebSocketUtil } from '@game/client/net/WebSocketUtil';
import { settings } from '@game/client/settings';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { services } from '@game/client/util/services';
import { startGame } from '@game/tests/harness';
import type { HostSdk } from './HostSdk';
import { MySdk } from './MySdk';
import { StandInHost } from './standIn/StandInHost';

/**
 * The reset has to come before ins is read: MySdk keeps one instance, and an earlier one would
 * still hold the host that it found first.
 */
function bridgeTo(offers: Partial<HostSdk> = {}): MySdk {
  Object.assign(StandInHost.install(), offers);
  MySdk.reset();
  return MySdk.ins;
}

/** Plays a web where only these addresses answer. Gives the list of what was asked. */
function webWith(replies: Record<string, object | 'silence'>): string[] {
  // Keeps the full addresses with their query, while the lookup of a reply goes by the part before
  // the "?".
  const asked: string[] = [];
  host.fetch = url => {
    asked.push(url);
    const reply = replies[url.split('?')[0]];
    // A promise that never settles plays a server that takes the request and says nothing. Only a
    // time limit on the asking side gets past it.
    if (reply === 'silence') return new Promise(() => {});
    // An address without a reply gets status 404 and an empty body. An empty object is truthy, so
    // it still counts as a 200.
    return Promise.resolve(new Response(JSON.stringify(reply), { status: reply ? 200 : 404 }));
  };
  return asked;
}

describe('the bridge', () => {
  it('answers for a browser that has no host', async () => {
    const game = await startGame();
    const sdk = MySdk.ins;
    sdk.init();
    expect([sdk.getLoginType(), sdk.getApplicationName(), await sdk.getShareRoomID()]).toEqual([4, '', '-1']);
    expect(await sdk.getUUID()).toBe(AccountManger.getGuestAccount());
    expect(GameUtil.getValForKey(ConstantVals.WWWAPI)).toBe(settings.apiUrl);
    expect(game.network.webRequests).toEqual([]);
  });

  // The titles are counted from 0, so 3 gives the fourth. There are eight of them; 9 lies past the
  // end and gives null.
  it.each([
    [3, '浪花炮台'],
    [9, null],
  ])('names the game after logo type %i when the host has no title', async (logoType, title) => {
    await startGame();
    expect(bridgeTo({ getLogoType: () => logoType }).getApplicationName()).toBe(title);
  });

  it('leaves a login waiting when the host gives no id', async () => {
    const game = await startGame();
    const onId = vi.fn();
    // askUUID does settle here, with the empty id. getUUID then drops it and stays pending, which
    // is why nothing awaits it.
    void bridgeTo({ getUUID: (_, answer) => answer('') })
      .getUUID()
      .then(onId);
    await game.step(100);
    expect(onId).not.toHaveBeenCalled();
  });

  it('earns the gift of a share once a day', async () => {
    const game = await startGame();
    const sdk = bridgeTo();
    await game.login();
    const before = GameUtil.userInfo.lUserScore;
    sdk.shareGift();
    sdk.shareGift();
    await game.quiet();
    // Both claims go out, yet the score rises by 2000 just once. The bridge itself doesn't hold
    // back a repeated share.
    expect(game.sent(CmdCode.SHARING_GIFTS_AWARD)).toHaveLength(2);
    expect(GameUtil.userInfo.lUserScore).toBe(before + 2000);
  });

  it('reports an invitation even when the host says that the share failed', async () => {
    const game = await startGame();
    // Any result leads to followUpShare, whereas shareGift goes by a result of 0.
    const sdk = bridgeTo({ getThirdshare: (_, answer) => answer(-1) });
    await game.login();
    sdk.getThirdshare('', '', '', '', '', 1, 'yaoqinghaoli');
    await game.quiet();
    expect(game.sent(CmdCode.INVITEORSHARE)).toHaveLength(1);
  });
});

describe('the version check', () => {
  const URL = '/index.php/Api/VersionUpdate/getRealVer';

  // The null keeps "not known" apart from the false of a check that was completed.
  it('reports a reply without data as an error', async () => {
    await startGame();
    webWith({ [URL]: {} });
    expect(await MySdk.ins.getNativeControlVersionAndUpdate()).toMatchObject({ isUpdate: null, error: true });
  });

  it('takes the real version on a native shell, and no update that is not newer', async () => {
    await startGame({ device: { native: true } });
    host.globals.nativeShell = { readText: () => '{"ControlVersion":"2.0"}' };
    // The limit arrives as the text "7" and must reach the updater as the number 7, in place of
    // its 100.
    const data = { real_ver: '2.1', hot_update_url: 'u/1.0/', allow_hot_update: '1', hot_update_limit: '7' };
    const asked = webWith({ [URL]: { code: 0, data } });
    const localManifest = () => ({ version: '1.0', packageUrl: 'p' });
    const updater = { HOT_UPDATE_MAX_ACCEPT_DIFF: 100, localManifest, checkNeedHot: () => false };
    services.installedUpdate = updater;
    const result = await MySdk.ins.getNativeControlVersionAndUpdate();
    // Removed before the expectations, so that a failing one leaves no updater behind in the
    // shared services.
    delete services.installedUpdate;

    expect(result).toEqual({ version: '2.1', isUpdate: false, error: false, packageUrl: 'u/1.0/' });
    expect(asked[0]).toContain('version=2.0&');
    expect(updater.HOT_UPDATE_MAX_ACCEPT_DIFF).toBe(7);
  });
});

describe('the fail-over', () => {
  const DOMAIN_CHANGE = `${settings.apiUrl}/index.php/Domainchange/index`;

  it('goes through the mirrors when the web API stays silent', async () => {
    const game = await startGame();
    settings.mirrors = ['https://one', 'https://two'];
    // The settings outlive the test. This clears the mirrors even when an expectation fails.
    onTestFinished(() => void (settings.mirrors = []));
    const asked = webWith({
      [DOMAIN_CHANGE]: 'silence',
      'https://two/nqUrlConfig/config.json': { url: 'https://new/ask' },
      'https://new/ask': { apiurl: 'https://new' },
    });
    bridgeTo().init();
    // After 4.9 s the silent request is still the only one; the mirrors get their turn later.
    await game.step(4900);
    expect(asked).toHaveLength(1);
    await game.until(() => GameUtil.getValForKey(ConstantVals.WWWAPI) === 'https://new');
    expect(asked).toHaveLength(5);
    // The last reply names no pay address, and a missing field leaves the stored value alone.
    expect(GameUtil.getValForKey(ConstantVals.WWWPAY)).toBe(settings.payUrl);
  });

  // The native field of the reply decides here, since both cases start the game in the same way.
  it.each([
    [0, 'wss://gate'],
    [1, 'ws://gate'],
  ])('stores the socket address for native %i as %s', async (native, address) => {
    const game = await startGame();
    webWith({ [DOMAIN_CHANGE]: { native, loginurl: 'wss://gate' } });
    bridgeTo().init();
    await game.step(100);
    expect(WebSocketUtil.WEBSOCKETURL).toBe(address);
  });

  it('starts no run within 3 s of the last call, even of a refused one', async () => {
    const game = await startGame();
    const asked = webWith({});
    const sdk = bridgeTo();
    const runs = [];
    // The calls fall at 0, 2, 4 and 7.1 s. The third comes 4 s after the only run but 2 s after a
    // refused call, so it is refused too. The fourth has 3.1 s of quiet before it and runs.
    for (const pause of [2000, 2000, 3100, 0]) {
      sdk.getInitUrl();
      runs.push(asked.length);
      await game.step(pause);
    }
    expect(runs).toEqual([1, 1, 1, 2]);
  });
});
