import { installedHostSdk } from '@game/client/sdk/HostSdk';
import { settings } from '@game/client/settings';
import { host } from '@game/engine';

/** Puts a host object in place where the page brought none but needs one. A plain browser loads neither script. */
export async function installHost(): Promise<void> {
  if (installedHostSdk()) return;
  if (settings.standInHost) (await import('@game/client/sdk/standIn/StandInHost')).StandInHost.install();
  else if (host.device.native) await import('@game/client/sdk/script/main');
}
