/*
 * Lists the samples that show the login and loading scenes and one dialog without a real host.
 * Each scene sample first swaps the storage and sets up the state its scene will read, then loads
 * the scene. The login samples are generated from lists of login types, the others are written
 * out.
 */
import type { Sample, Samples } from '@game/assets/Sample';
import { AccountManger } from '@game/client/handle/login/AccountManger';
import { LoadingWelComeScript } from '@game/client/handle/welcome/LoadingWelComeScript';
import { ConnectionManger } from '@game/client/net/ConnectionManger';
import { MySdk } from '@game/client/sdk/MySdk';
import { StandInHost } from '@game/client/sdk/standIn/StandInHost';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { host, memoryStorage, scenes } from '@game/engine';

const LOGIN_TYPES = [1, 2, 3, 4, 6, 7, 8, 9, 10, 11, 12, 13, 14];
const TYPES_WITH_LIST = [1, 4, 6, 8];

/**
 * Resolves when the loader calls back, so a sample can wait for the launched scene.
 */
const enter = (scene: string) => new Promise(launched => scenes.load(scene, launched));

/** On a storage of its own, so that the developer's saved accounts stay as they are. */
const loginScene = (
  loginType: number,
  savedAccounts: string[] = [],
  scene: string = ConstantVals.LONGINSCENENAME,
): Sample => ({
  // The order matters: the storage is replaced before accounts are put into it, the host is
  // installed before the SDK is reset and started, and the scene loads last.
  show() {
    host.storage = memoryStorage();
    StandInHost.install({ loginType });
    MySdk.reset();
    MySdk.ins.init();
    for (const account of savedAccounts) AccountManger.putAccount(account, '', account, AccountManger.ACCOUNTLOGIN);
    return enter(scene);
  },
});

const loadingScene = (scene: string, festival = ''): Sample => ({
  // The progress is set after the wait because the script is looked up in the current scene; if
  // there is none, nothing is set.
  async show() {
    host.storage = memoryStorage();
    GameUtil.setValForKey(ConstantVals.NEWYEARSKINSWITCHNAME, festival);
    ConnectionManger.instance.curentSceneName = ConstantVals.HALLSCENENAME;
    await enter(scene);
    scenes.current?.getComponentInChildren(LoadingWelComeScript)?.setProgress(0.62);
  },
});

/**
 * A span wide enough to contain the present day.
 */
const ENDLESS_FESTIVAL = { startTime: '2020-01-01', endTime: '2999-01-01' };
const SAVED = ['海风小舟', 'captain', '浪里白条', '13800001234'];

/**
 * Type 4, for instance, yields "loginType4" with no accounts and "loginType4Saved" with the four
 * above.
 */
export const samples: Samples = {
  ...Object.fromEntries(LOGIN_TYPES.map(type => [`loginType${type}`, loginScene(type)])),
  ...Object.fromEntries(TYPES_WITH_LIST.map(type => [`loginType${type}Saved`, loginScene(type, SAVED)])),
  loginNewYear: loginScene(1, [], ConstantVals.LONGINSCENENAMENEWYEAR),
  loading: loadingScene(ConstantVals.LOADINGSCENENAME),
  loadingNewYear: loadingScene(ConstantVals.LOADINGSCENENAMENEWYEAR, JSON.stringify(ENDLESS_FESTIVAL)),
  antiAddiction: {
    view: ViewConstantVals.ANTIADDICTIONTIP,
    data: () => ({ code: 0, msg: '今天的游戏时间已经用完了，休息一下，明天再来吧！', countDown: 5 }),
  },
};
