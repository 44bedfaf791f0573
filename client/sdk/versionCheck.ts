/*
 * Builds a version query from the state of the install, sends it, and folds the reply into shared
 * state and a result for the caller. The query step may already rewrite `ConstantVals.version`,
 * and the reply may replace it again, so the reported version is read last. A native reply can
 * also change the updater's limit, while `ResManager` takes its release flag on a page too.
 */
import { host, log } from '@game/engine';
import { HttpUtil } from '@game/client/net/HttpUtil';
import { ResManager } from '@game/client/res/ResManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { getValForKey } from '@game/client/util/gameutil/config';
import { services } from '@game/client/util/services';
import { readPackageConfig } from './packageConfig';

export interface VersionResult {
  version: string;
  /** Null when the check failed. */
  isUpdate: boolean | null;
  error: boolean;
  packageUrl?: string;
}

/** What the version check needs of the updater of packaged files. A page has none. */
export interface InstalledUpdate {
  /** From this many changed files on, the whole package is fetched. */
  HOT_UPDATE_MAX_ACCEPT_DIFF: number;
  localManifest(): { version: string; packageUrl: string };
  checkNeedHot(url: string, localVersion: string): boolean;
}

interface VersionReply {
  code: number;
  data: {
    real_ver: string;
    hot_update_limit?: number | string;
    release_switch?: string;
    hot_update_url?: string;
    allow_hot_update?: string;
  };
}

/** Asks the web API which version is current and whether files may be updated. Never rejects. */
export async function checkVersion(spreadId: number | string): Promise<VersionResult> {
  const url = `${getValForKey(ConstantVals.WWWAPI)}/index.php/Api/VersionUpdate/getRealVer?`;
  try {
    const text = await HttpUtil.sendAsyncGet(url, { spreadid: `${spreadId}`, ...describeInstall() });
    // A missing text becomes '', which `JSON.parse` refuses, so it ends in the catch below, as
    // does a reply without `data`.
    return applyReply(JSON.parse(text ?? ''));
  } catch (error) {
    log.warn('获取版本信息失败:', url, error);
    return { version: ConstantVals.version, isUpdate: null, error: true };
  }
}

function describeInstall(): Record<string, string> {
  if (!host.device.native) return { version: ConstantVals.version, gameType: '1' };
  // Stored before the request goes out, so a failed check still reports the package's own version.
  ConstantVals.version = readPackageConfig().ControlVersion ?? ConstantVals.version;
  return {
    version: ConstantVals.version,
    res_version: ConstantVals.hotVersion,
    packageUrl: services.installedUpdate?.localManifest().packageUrl ?? '',
    isNewHotUpdateType: '1',
    isZipUpdateType: '1',
  };
}

function applyReply({ code, data }: VersionReply): VersionResult {
  const { real_ver, hot_update_limit, release_switch, hot_update_url, allow_hot_update } = data;
  if (code === 0 && host.device.native && real_ver) ConstantVals.version = real_ver;
  const updater = services.installedUpdate;
  // Zero is a valid limit, hence the test against null. It is set before `checkNeedHot` runs
  // below.
  if (code === 0 && updater && hot_update_limit != null) updater.HOT_UPDATE_MAX_ACCEPT_DIFF = Number(hot_update_limit);
  if (release_switch != null) ResManager.Instance.isOpenRelease = release_switch !== '0';

  const result = { version: ConstantVals.version, isUpdate: allow_hot_update === '1', error: false };
  if (!hot_update_url) return result;
  // Without an updater this is false, so a page that is given a URL reports no update even when
  // `allow_hot_update` is '1'.
  const isNeeded = updater?.checkNeedHot(hot_update_url, updater.localManifest().version) ?? false;
  return { ...result, isUpdate: result.isUpdate && isNeeded, packageUrl: hot_update_url };
}
