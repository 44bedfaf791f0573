import { host } from '@game/engine';
import type { HostAudioFile } from '../../Platform';
import { MiniGamePlatform } from './MiniGamePlatform';

const CACHE_FOLDER = 'qgfile://usr/gamecaches/';

interface OppoGlobals {
  qg?: { getFileSystemManager(): { saveFileSync(temporaryPath: string, path: string): void } };
  /** File name without its ending → digest of the content, where the package has such a table. */
  assetDigests?: Record<string, string>;
}

/** The Oppo quick-game host. */
export class OppoPlatform extends MiniGamePlatform {
  override readonly platformName: string = 'NQOPPo';

  /** The host can't play a sound from the temporary file that it was downloaded to. */
  replaceTempAssetsPathToStorage(asset: Partial<HostAudioFile>): void {
    const { qg, assetDigests = {} }: OppoGlobals = host.globals;
    if (!qg || !asset.url || !asset.nativeUrl?.endsWith('.tmp')) return;
    const path = CACHE_FOLDER + flatName(asset.url, assetDigests);
    qg.getFileSystemManager().saveFileSync(asset.nativeUrl, path);
    asset.nativeUrl = asset.url = path;
  }
}

function flatName(url: string, digests: Record<string, string>): string {
  const folders = url.split('/');
  const nameParts = (folders.pop() ?? '').split('.');
  const digest = digests[nameParts[0]];
  if (digest) nameParts.splice(-1, 0, digest);
  return [...folders, nameParts.join('.')].join('-');
}
