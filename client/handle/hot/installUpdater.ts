import type { NativeStart } from '@game/client/handle/welcome/NativeStart';
import { PackageUpdater } from '@game/client/PackageUpdater/PackageUpdater';
import { resLoader } from '@game/client/res/ResLoader';
import { requireShell } from '@game/client/sdk/NativeShell';
import type { InstalledUpdate } from '@game/client/sdk/versionCheck';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { services } from '@game/client/util/services';
import { host, log, type Node, Prefab } from '@game/engine';
import { HotCode } from './HotCode';
import { HotUpdate } from './HotUpdate';
import { compareVersions, HotUtils } from './HotUtils';
import { readManifest } from './manifest';
import { lastInstalledManifest, readPackagedManifest, removeHotUpdates } from './storage';
import { restoreInstalledManifest, restoreSearchPaths, storagePath } from './storage';
import { TotalPackageUpdate } from './TotalPackageUpdate';

const utils = HotUtils.getInstance();

const nativeStart: NativeStart = {
  keepScreenOn: () => requireShell().keepScreenOn(),
  removeHotUpdates,
  getHotVersion,
  addHotUpdate,
  checkPackageUpdate: request => void PackageUpdater.getInstance().checkPackageUpdate(request),
};

const installedUpdate: InstalledUpdate = {
  get HOT_UPDATE_MAX_ACCEPT_DIFF() {
    return TotalPackageUpdate.HOT_UPDATE_MAX_ACCEPT_DIFF;
  },
  set HOT_UPDATE_MAX_ACCEPT_DIFF(limit) {
    TotalPackageUpdate.HOT_UPDATE_MAX_ACCEPT_DIFF = limit;
  },
  localManifest: () => utils.getLocalManifestInfo(utils.getManifestPath()) ?? { version: '', packageUrl: '' },
  checkNeedHot: (url, version) => utils.checkNeedHot(url, version),
};

/** Connects the shell of a packaged app to the start-up. A page never loads this. */
export function installUpdater(): void {
  Object.assign(services, { nativeStart, installedUpdate });
  host.saveImage = (path, picture) => requireShell().savePicture(path, picture);
  restoreSearchPaths();
  if (isOvertaken()) ConstantVals.CLEAR_UPDATE_RES = true;
}

/** Once a newer package is installed, the files of earlier updates would hide its own. */
function isOvertaken(): boolean {
  const [packaged, installed] = [readPackagedManifest(), lastInstalledManifest(storagePath())];
  return packaged !== undefined && installed !== undefined && compareVersions(packaged.version, installed.version) > 0;
}

async function makeHotUpdate(): Promise<HotUpdate | undefined> {
  return (await resLoader.load('/hot/hot', Prefab))?.instantiate().component(HotUpdate);
}

async function getHotVersion(): Promise<void> {
  restoreInstalledManifest(storagePath());
  if (!utils.getManifestPath()) {
    const hot = await makeHotUpdate();
    ConstantVals.localManifestPath = hot?.manifestUrl ?? '';
    hot?.node.destroy();
  }
  const manifest = readManifest(utils.getManifestPath());
  if (!manifest) return;
  ConstantVals.hotVersion = manifest.version;
  ConstantVals.remoteVersionUrl = manifest.remoteVersionUrl;
}

/** Whatever goes wrong, the game starts with what it has. */
async function addHotUpdate(parent: Node, packageUrl?: string): Promise<boolean> {
  const manifestPath = packageUrl && (await utils.resetManifest(packageUrl).catch(log.error));
  const hot = await makeHotUpdate();
  if (!hot) return false;
  hot.manifestUrl = manifestPath || hot.manifestUrl;
  parent.addChild(hot.node);
  const code = await new Promise<HotCode>(resolve => {
    const report = (result: HotCode, message: unknown) => {
      log.info('热更新:', message);
      resolve(result);
    };
    hot.hotUpdate(report).catch(error => report(HotCode.UPDATE_FAILED, error));
  });
  if (code !== HotCode.UPDATE_FINISHED) hot.node.destroy();
  return code === HotCode.UPDATE_FINISHED;
}
