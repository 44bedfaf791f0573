import { host } from '@game/engine';
import { fetchFresh } from './fetchFresh';

/** One of the site's lists. A page that embeds the game may bring it along, in its table `packagedJson`. */
export async function fetchJson<T>(file: `${string}.json`): Promise<T> {
  const packed = Object(host.globals.packagedJson)[file.replace(/\.json$/, '')];
  if (packed !== undefined) return packed;
  const response = await fetchFresh(file);
  if (!response.ok) throw new Error(`${file} can't be read: status ${response.status}`);
  return response.json();
}
