import { installLabelExt } from '@game/client/util/labelExt';
import { fillServices } from './fillServices';
import { installHost } from './installHost';

/** What the client needs before its first scene, in a browser and in tests alike. */
export async function prepareClient(): Promise<void> {
  fillServices();
  installLabelExt();
  await installHost();
}
