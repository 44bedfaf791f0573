import { createServer, preview, type PreviewServer, type ServerOptions, type ViteDevServer } from 'vite';
import { bakeArt } from '../art/bakeArt';

/** The page and a stand-in server on one port. */
export interface Site {
  /** Ends with "/". */
  url: string;
  close(): Promise<void>;
}

const ANY_FREE_PORT = { host: '127.0.0.1', port: 0 };
/** Files that change meanwhile don't disturb a page that is open. */
const UNWATCHED: ServerOptions = { ...ANY_FREE_PORT, hmr: false, watch: null };

/** Bakes what changed and serves the sources as they are, the developers' page included. */
export async function serveSources(server = UNWATCHED): Promise<Site> {
  const { problems } = await bakeArt();
  for (const problem of problems) console.warn(`Broken recipe: ${problem}`);
  const vite = await createServer({ logLevel: 'warn', server });
  return siteOf(await vite.listen());
}

/** Serves what `npm run build` left in `dist/`. */
export async function serveBuild(): Promise<Site> {
  return siteOf(await preview({ logLevel: 'warn', preview: ANY_FREE_PORT }));
}

function siteOf(vite: ViteDevServer | PreviewServer): Site {
  return { url: vite.resolvedUrls!.local[0] ?? vite.resolvedUrls!.network[0], close: () => vite.close() };
}
