import { installedHostSdk } from '@game/client/sdk/HostSdk';
import { nativeShell } from '@game/client/sdk/NativeShell';
import { settings } from '@game/client/settings';
import { host } from '@game/engine';

/** Gives a packaged app its updater, and a host object to a page that needs one. A plain browser loads none of it. */
export async function installHost(): Promise<void> {
  if (nativeShell()) (await import('@game/client/handle/hot/installUpdater')).installUpdater();
  if (installedHostSdk()) return;
  if (settings.standInHost) (await import('@game/client/sdk/standIn/StandInHost')).StandInHost.install();
  else if (host.device.native) await import('@game/client/sdk/script/main');
}
