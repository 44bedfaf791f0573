import type { GameServer } from '@game/server/createServer';
import type { AttachOptions } from '@game/server/listen';
import { createServer, type Plugin, preview, type PreviewServer, type ServerOptions, type ViteDevServer } from 'vite';
import { bakeArt } from '../art/bakeArt';
import { briefLogger } from './briefLogger';
import { loadStandIn } from './loadModule';

/** The page and a stand-in server on one port. */
export interface Site {
  /** Ends with "/". */
  url: string;
  /** The stand-in server, for faults on demand and a look at its accounts. */
  server: GameServer;
  close(): Promise<void>;
}

const ANY_FREE_PORT = { host: '127.0.0.1', port: 0 };
/** Neither files that change meanwhile nor a broken one, with its overlay, disturb a page that is open. */
const UNWATCHED: ServerOptions = { ...ANY_FREE_PORT, hmr: { overlay: false }, watch: { ignored: ['**'] } };
const FORGETFUL: AttachOptions = { dataFolder: null };

/** Bakes what changed and serves the sources as they are, the developers' page included. */
export function serveSources(server = UNWATCHED, standIn = FORGETFUL): Promise<Site> {
  return withStandIn(standIn, async plugin => {
    for (const problem of (await bakeArt()).problems) console.warn(`Broken recipe: ${problem}`);
    return (await createServer({ customLogger: briefLogger(), plugins: [plugin], server })).listen();
  });
}

/** Serves what `npm run build` left in `dist/`. */
export function serveBuild(): Promise<Site> {
  return withStandIn(FORGETFUL, plugin => preview({ logLevel: 'warn', plugins: [plugin], preview: ANY_FREE_PORT }));
}

type Vite = ViteDevServer | PreviewServer;

async function withStandIn(options: AttachOptions, start: (plugin: Plugin) => Promise<Vite>): Promise<Site> {
  let server!: GameServer;
  // These hooks run after Vite has written the message types, which the server imports.
  async function join({ httpServer, middlewares }: Vite): Promise<void> {
    const { game, middleware } = (await loadStandIn()).attach(httpServer!, options);
    middlewares.use(middleware);
    server = game;
  }
  const vite = await start({ name: 'stand-in', configureServer: join, configurePreviewServer: join });
  const { local, network } = vite.resolvedUrls!;
  return { url: local[0] ?? network[0], server, close: () => vite.close() };
}
