/*
 * Prints the addresses of the game and the developers' pages; the empty page name is the game, and
 * untitled pages are called "Also".
 */
import { developersPages } from '../site/builds';
import type { Site } from '../site/serve';

const TITLES: Record<string, string> = { '': 'Play', 'dev.html': 'Workbench', 'scenarios.html': 'Scenarios' };

/** Tells where the site is. */
export function announce(site: Site): void {
  const lineFor = (page: string) => `  ${`${TITLES[page] ?? 'Also'}:`.padEnd(11)}${site.url}${page}`;
  console.log(`\n${['', ...developersPages()].map(lineFor).join('\n')}\n\nCtrl+C stops.`);
}
