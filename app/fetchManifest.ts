import { type ArtManifest, host } from '@game/engine';
import { writeManifest } from '@game/engine/assets/sheetLists';
import { fetchFresh } from './fetchFresh';

/** One of the site's lists of art. A page that embeds the game may bring it along, in its table `packagedJson`. */
export async function fetchManifest(file: `${string}.json`): Promise<string> {
  const packed: ArtManifest | undefined = Object(host.globals.packagedJson)[file.replace(/\.json$/, '')];
  if (packed) return writeManifest(packed);
  const response = await fetchFresh(file);
  if (!response.ok) throw new Error(`${file} can't be read: status ${response.status}`);
  return response.text();
}
