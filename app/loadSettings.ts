import { addressesOf, applySettings } from '@game/client/settings';
import { host } from '@game/engine';
import { fetchFresh } from './fetchFresh';

/** Written in by the build, from the environment's `GAME_SETTINGS`. */
declare const BUILD_SETTINGS: unknown;

/** Applies every source of settings, the later over the earlier. Throws when one makes no sense. */
export async function loadSettings(): Promise<void> {
  // A packaged app may open the page as a file, which has no server beside it.
  const isOnSite = location.protocol !== 'file:';
  if (isOnSite) applySettings(addressesOf(location.origin), "the page's address");
  applySettings(BUILD_SETTINGS, 'GAME_SETTINGS');
  if (isOnSite) applySettings(await fetchSiteSettings(), 'settings.json');
  applySettings(host.globals.gameSettings ?? {}, 'gameSettings');
}

async function fetchSiteSettings(): Promise<unknown> {
  const response = await fetchFresh('settings.json');
  // Some web servers answer every unknown path with the page itself.
  if (response.status === 404 || response.headers.get('content-type')?.includes('html')) return {};
  if (!response.ok) throw new Error(`settings.json can't be read: status ${response.status}`);
  return response.json().catch(() => {
    throw new Error('settings.json is not valid JSON');
  });
}
