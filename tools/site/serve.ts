import { addressesOf, type Settings } from '@game/client/settings';
import type { GameServer } from '@game/server/createServer';
import type { Attached, AttachOptions } from '@game/server/listen';
import type { Stage } from '@game/server/node/Stages';
import type { Scenario } from '@game/server/scenarios/Scenario';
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
  /** Starts a server of its own for a scenario. A page plays there when it is given these `settings`. */
  play(scenario: Scenario | string): Stage & { settings: Partial<Settings> };
  close(): Promise<void>;
}

const ANY_FREE_PORT = { host: '127.0.0.1', port: 0 };
/** Neither files that change meanwhile nor a broken one, with its overlay, disturb a page that is open. */
const UNWATCHED: ServerOptions = { ...ANY_FREE_PORT, hmr: { overlay: false }, watch: { ignored: ['**'] } };
/** Quiet too, or what tests and pictures see would change with the date. */
const FORGETFUL: AttachOptions = { dataFolder: null, scenario: {} };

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
  let standIn!: Attached;
  // These hooks run after Vite has written the message types, which the server imports.
  async function join({ httpServer, middlewares }: Vite): Promise<void> {
    standIn = (await loadStandIn()).attach(httpServer!, options);
    middlewares.use(standIn.middleware);
  }
  const vite = await start({ name: 'stand-in', configureServer: join, configurePreviewServer: join });
  const { local, network } = vite.resolvedUrls!;
  const url = local[0] ?? network[0];
  return {
    url,
    server: standIn.game,
    play(scenario) {
      const stage = standIn.stages.open(scenario);
      return { ...stage, settings: addressesOf(new URL(stage.path, url).href) };
    },
    close: () => vite.close(),
  };
}
