/*
 * Tests the platform object from the outside: which class a device and its globals lead to, and
 * what that class does to prices, layouts, sound files and gift offers. Most cases go through
 * platformOf, which starts a game on a described device, adds host globals and has the platform
 * chosen again. The layout cases build bare node trees holding just the paths that the fixes look
 * up, while the gift cases run a whole exchange with a server feature.
 */
import { describe, expect, it, vi } from 'vitest';
import { Component, host, Label, Node, scenes, type Device } from '@game/engine';
import { buildProto, CmdCode } from '@game/common/proto';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { feature } from '@game/server/feature';
import { startGame } from '@game/tests/harness';
import { watchViews } from '@game/tests/harness/watchViews';
import { PlatformAPI } from './PlatformAPI';

const iPhone = (width: number, height: number): Partial<Device> => ({
  shell: 'mobileBrowser',
  userAgent: 'Mozilla/5.0 (iPhone)',
  screen: { width, height },
});
const WECHAT_IOS: Partial<Device> = { shell: 'wechat', os: 'ios' };

async function platformOf(device: Partial<Device>, globals = {}) {
  await startGame({ device });
  Object.assign(host.globals, globals);
  // An instance created during the start would have been chosen without these globals, so it is
  // dropped before the next read.
  PlatformAPI.reset();
  return PlatformAPI.instance;
}

/** A component on a tree that has these paths. */
function viewWith(...paths: string[]): Component {
  const root = new Node('view');
  for (const path of paths) {
    // Reuses a child that is already there, so paths with a common beginning share their parents:
    // two paths under "contentmask" give one such node.
    path.split('/').reduce((parent, name) => parent.child(name) ?? parent.addChild(new Node(name)), root);
  }
  return root.addComponent(Component);
}

describe('choosing the platform', () => {
  // Each row gives the expected name, the device and optional globals. The rows also fix the
  // precedence: `mt` wins over the WeChat shell, and a `MySdk` with server type 'C' wins over
  // `mt`. Windows without the native flag is still a plain browser.
  it.each<[string, Partial<Device>, object?]>([
    ['NQH5', {}],
    ['NQH5', iPhone(414, 896)],
    ['IphoneWebPlatform', iPhone(375, 667)],
    ['NQNative', { native: true, shell: 'app', os: 'android' }],
    ['NQPC', { native: true, shell: 'app', os: 'windows' }],
    ['NQH5', { os: 'windows' }],
    ['NQWeChatIos', WECHAT_IOS],
    ['NQWeChatAndroid', { shell: 'wechat', os: 'android' }],
    ['NQBaidu', { shell: 'baidu' }],
    ['NQOPPo', { shell: 'oppo' }],
    ['NQHuaWei', { shell: 'huawei' }],
    ['SIXROOM', {}, { SIXROOMH5: true }],
    ['MT_mt', WECHAT_IOS, { mt: {} }],
    ['TP', WECHAT_IOS, { mt: {}, MySdk: { getServerType: () => 'C' } }],
  ])('gives %s for %j', async (name, device, globals) => {
    expect((await platformOf(device, globals)).platformName).toBe(name);
  });

  // The await inside platformOf's caller probes the object for `then`. Were that answered with a
  // logging function, the promise would never settle and the test would hang.
  it('answers an operation that the class lacks with nothing, and can still be awaited', async () => {
    const platform = await platformOf({});
    expect([platform.isH5(), platform.isMt()]).toEqual([true, undefined]);
  });

  it('tells no host apart on a runtime without proxies', async () => {
    await startGame({ device: WECHAT_IOS });
    PlatformAPI.reset();
    // Proxy is missing only while the getter builds the object, since the way of building is
    // chosen there once. The calls below then reach a padded BasePlatform, hence 60 frames and not
    // the 40 of WeChat on iOS.
    vi.stubGlobal('Proxy', undefined);
    const platform = PlatformAPI.instance;
    vi.unstubAllGlobals();
    expect([platform.getGameFPS(), platform.isH5(), platform.setDollarIcon()]).toEqual([60, undefined, undefined]);
  });
});

describe('money', () => {
  it('shows a coupon pack at its own price, with the coupon mark', async () => {
    const platform = await platformOf({});
    GameUtil.setValForKey(ConstantVals.feature_isShowGiftTicket, '1');
    const pack = buildProto.TicketMallGoodsInfo.create({ cid: 'DJ_1', price: 58 });
    // Stored under its cid, the key by which the price is looked up from the pack id.
    GameUtil.globalDataInfo.chagreConfigInfo.set(pack.cid, pack);
    const mark = Object.assign(new Node(), { active: false });

    // The amount of 6 gives way to the pack's own price of 58, and passing the mark node makes it
    // active.
    expect(platform.conversionMoneyAddMoneyName(6, 'DJ_1', mark)).toBe(`58${ConstantVals.MONEY_NAME_GIFT}`);
    expect(mark.active).toBe(true);
    // With byRate the price of 58 is ignored and 6 is multiplied by the coupon rate; the pack id 0
    // takes the same rate without any pack.
    expect(platform.conversionMoney(6, 'DJ_1', null, true)).toBe(6 * ConstantVals.MONEY_CONVERSION_GIFT);
    expect(platform.conversionMoney(6, 0)).toBe(6 * ConstantVals.MONEY_CONVERSION_GIFT);
    expect(platform.conversionMoneyAddMoneyName(6)).toBe(`6${ConstantVals.MONEY_NAME}`);
  });

  // Only the first number before 元 is converted, 6 × 100 = 600, so the 30 stays. A text that
  // starts with 元 is left whole, and 一元购 has no digits to match.
  it.each([
    ['充值6元送30元', '充值600六币送30元'],
    ['元宵节充值6元', '元宵节充值6元'],
    ['一元购', '一元购'],
  ])('rewrites %s on the SixRoom host', async (text, shown) => {
    const platform = await platformOf({}, { SIXROOMH5: true });
    // Has to come first, as it sets the currency name and the factor of 100 that the rewriting
    // reads.
    platform.initMoneyConversion();
    expect(platform.moneyConversionReplaceStr(text)).toBe(shown);
  });
});

describe('layout', () => {
  it('clears the corner of the login scene on a mini-game host, under its new-year name too', async () => {
    const platform = await platformOf({ shell: 'baidu' });
    // The fixes compare the scene's name with this constant at the time of the call, so the new
    // name must be in place before it.
    ConstantVals.LONGINSCENENAME = ConstantVals.LONGINSCENENAMENEWYEAR;
    const scene = viewWith('contentmask/topLayer/kefu', 'contentmask/topLeftLayer/zhuxiao');
    platform.fixUIOnStart(ConstantVals.LONGINSCENENAME, scene);
    expect(scene.node.find('contentmask/topLayer')?.x).toBe(16);
    expect(scene.node.find('contentmask/topLayer/kefu')).toBeFalsy();
    expect(scene.node.find('contentmask/topLeftLayer')?.y).toBe(515);
  });

  it('adds the steps of the Mt host to the shared ones', async () => {
    const platform = await platformOf({}, { mt: {} });
    const paths = ['rightLay', 'rigthTopNode', 'top_bg/noticeLayout_Big', 'top_bg/New Layout/zuanshi_lan'];
    const hall = viewWith(...paths.map(path => `Node_5/${path}`));
    platform.fixUIOnStart(ConstantVals.HALLSCENENAME, hall);
    // New nodes start at 0. The shared table and the Mt step each take 200 from rightLay, giving
    // -400; the notice goes to 595 and then 283; the last node is only hidden, so it keeps its 0.
    expect(paths.map(path => hall.node.find(`Node_5/${path}`)?.x)).toEqual([-400, 372, 283, 0]);
  });

  it('shrinks the labels of a node once on WeChat', async () => {
    const platform = await platformOf(WECHAT_IOS);
    const label = new Node().addComponent(Label, { fontSize: 20 });
    platform.minusOneFontSize(label.node);
    platform.minusOneFontSize(label.node);
    // Two calls take off one point in total, 20 to 19, because the second finds the node already
    // marked.
    expect(label.fontSize).toBe(19);
  });
});

it('moves a temporary sound file of the Oppo host into its cache', async () => {
  const saveFileSync = vi.fn();
  const qg = { getFileSystemManager: () => ({ saveFileSync }) };
  const platform = await platformOf({ shell: 'oppo' }, { qg, assetDigests: { fire: 'ab12' } });
  const clip = { url: 'res/sound/fire.mp3', nativeUrl: 'x/1.tmp' };
  platform.replaceTempAssetsPathToStorage(clip);
  // The folders are joined with "-" and the digest found under "fire" goes in before the ending,
  // so res/sound/fire.mp3 becomes res-sound-fire.ab12.mp3.
  expect(clip.url).toBe('qgfile://usr/gamecaches/res-sound-fire.ab12.mp3');
  expect(saveFileSync).toHaveBeenCalledWith('x/1.tmp', clip.url);
});

// One turn is left in every row. With no wait the draw opens at once; after that the first flag
// "0" leads to type 8. With the first flag "1" the award status decides: 0 opens the collect gift,
// type 3, and 2 means it is taken, so the tips view opens without parameters.
it.each([
  [0, '0,0,0', 0, ['WEFLAREGIFT', { type: 5 }]],
  [30, '0,1,1', 0, ['WEFLAREGIFT', { type: 8 }]],
  [30, '1,0,0', 1, ['WEFLAREGIFT', { type: 3 }]],
  [30, '1,0,0', 2, ['WECHATHELPERTIPSVIEW', undefined]],
])(
  'offers a free gift on WeChat iOS: %i s to wait, status %s, award %i',
  async (leftSeconds, statusInfo, awardStatus, view) => {
    const welfare = feature('welfare', ({ onPlayer }) => {
      onPlayer(CmdCode.WECHAT_FREE_DRAW_INFO, { reply: buildProto.FreeDrawPageResp }, ({ reply }) =>
        reply({ leftTimes: 1, leftSeconds }),
      );
      onPlayer(CmdCode.WECHAT_USER_STATUS, { reply: buildProto.UserStatusResp }, ({ reply }) => reply({ statusInfo }));
      onPlayer(CmdCode.WECHAT_QUERY_WELFARE_INFO, { reply: buildProto.ActInfoResp }, ({ reply }) =>
        reply({ awardStatus }),
      );
    });
    const game = await startGame({ device: WECHAT_IOS, extraFeatures: [welfare] });
    await game.login();
    // Watching starts after the login, so that the list holds what the registration below leads
    // to.
    const opened = watchViews();
    PlatformAPI.instance.registerWeChatFreeDrawInfo(scenes.current!.addComponent(Component));
    // The chain takes up to three requests, each sent on the reply to the one before, so the check
    // has to wait for them.
    await game.quiet();
    expect(opened()).toEqual([view]);
  },
);
