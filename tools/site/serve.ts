import { cpSync } from 'node:fs';
import { relative } from 'node:path';
import { addressesOf, type Settings } from '@game/client/settings';
import type { GameServer } from '@game/server/createServer';
import type { Attached, AttachOptions } from '@game/server/listen';
import type { Stage } from '@game/server/node/Stages';
import type { Scenario } from '@game/server/scenarios/Scenario';
import { createServer, normalizePath, type Plugin, preview, type PreviewServer, type ViteDevServer } from 'vite';
import { bakeArt } from '../art/bakeArt';
import { messageOf } from '../art/files';
import { briefLogger } from './briefLogger';
import type { Build } from './builds';
import { exitOnSignals } from './exitOnSignals';
import { keep, makeForNow } from './keep';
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

export interface SiteOptions {
  /** Any free port of this machine, unless given. */
  address?: { host: string; port: number };
  /** It forgets its accounts, unless told where to keep them. */
  standIn?: AttachOptions;
}

const ANY_FREE_PORT = { host: '127.0.0.1', port: 0 };
/** A developer who opens the address that he knows must not meet another server there. */
const addressOf = ({ address = ANY_FREE_PORT }: SiteOptions) => ({ ...address, strictPort: true });
/** Neither files that change meanwhile nor a broken one, with its overlay, disturb a page that is open. */
const UNWATCHED = { hmr: { overlay: false }, watch: { ignored: ['**'] } };
/** What the stand-in server is made of. */
const SERVER_SOURCE = /^(server|common)\/(?!.*\.test\.).*\.ts$/;
/** An editor, and even more a change of branches, writes several files at once. */
const SETTLED_MS = 200;
/** Quiet too, or what tests and pictures see would change with the date. */
const FORGETFUL: AttachOptions = { dataFolder: null, scenario: {} };

/** Serves the sources as they are, the developers' pages included. With `watch`, open pages follow every change. */
export async function serveSources(options: SiteOptions & { watch?: boolean } = {}): Promise<Site> {
  exitOnSignals();
  await bake();
  const server = { ...addressOf(options), ...(!options.watch && UNWATCHED) };
  return withStandIn(options, async plugin =>
    (await createServer({ customLogger: briefLogger(), plugins: [plugin], server })).listen(),
  );
}

/** Serves a built site: by default what `npm run build` left. */
export function serveBuild(outDir = 'dist', options: SiteOptions = {}): Promise<Site> {
  return withStandIn(options, plugin =>
    preview({ logLevel: 'warn', plugins: [plugin], build: { outDir }, preview: addressOf(options) }),
  );
}

/**
 * Builds into a folder of this process's own, so that no later bake or build disturbs an open page. With `keptIn`, the next
 * run serves the same site again unless a source has changed.
 */
export async function buildAndServe(builds: Build[], options: SiteOptions & { keptIn?: string } = {}): Promise<Site> {
  exitOnSignals();
  async function addPictures(folder: string): Promise<void> {
    await bake();
    cpSync('.baked', folder, { recursive: true });
  }
  async function addPages(folder: string): Promise<void> {
    for (const build of builds) await build(folder);
  }
  // Other processes draw the pictures, so the pages are built meanwhile.
  const make = (folder: string) => Promise.all([addPictures(folder), addPages(folder)]);
  const { keptIn } = options;
  return serveBuild(await (keptIn ? keep(keptIn, make) : makeForNow('.cache/sites', make)), options);
}

async function bake(): Promise<void> {
  for (const problem of (await bakeArt()).problems) console.warn(`Broken recipe: ${problem}`);
}

type Vite = ViteDevServer | PreviewServer;

async function withStandIn(options: SiteOptions, start: (plugin: Plugin) => Promise<Vite>): Promise<Site> {
  let standIn!: Attached;
  let http: Vite['httpServer'];
  let attached = Promise.resolve();
  async function attachAnew(): Promise<void> {
    const { attach } = await loadStandIn();
    // Only one server may hold the accounts.
    standIn?.close();
    standIn = attach(http!, { takesOrders: true, ...(options.standIn ?? FORGETFUL) });
  }
  /** Vite starts anew when its configuration changes, and the server's sources may have changed with it. */
  const attachInTurn = () => (attached = attached.catch(() => undefined).then(attachAnew));
  // These hooks run after Vite has written the message types, which the server imports.
  async function serve({ httpServer, middlewares }: Vite): Promise<void> {
    http = httpServer;
    await attachInTurn();
    middlewares.use((...call) => standIn.middleware(...call));
  }
  async function serveAndFollow(vite: ViteDevServer): Promise<void> {
    await serve(vite);
    followServer(vite, attachInTurn);
  }
  const vite = await start({ name: 'stand-in', configureServer: serveAndFollow, configurePreviewServer: serve });
  const { local, network } = vite.resolvedUrls!;
  const url = local[0] ?? network[0];
  return {
    url,
    get server() {
      return standIn.game;
    },
    play(scenario) {
      const stage = standIn.stages.open(scenario);
      return { ...stage, settings: addressesOf(new URL(stage.path, url).href) };
    },
    close: () => vite.close(),
  };
}

/** Starts the stand-in server anew when its sources change. Players are back by themselves, as after any lost line. */
function followServer({ watcher, ws }: ViteDevServer, attach: () => Promise<void>): void {
  let soon: NodeJS.Timeout | undefined;
  async function startAnew(): Promise<void> {
    try {
      await attach();
      // Scenarios have ended with their server.
      ws.send({ type: 'full-reload', path: '/scenarios.html' });
      console.log('The stand-in server has started anew with your changes.');
    } catch (error) {
      console.error(`The stand-in server waits for a mended source: ${messageOf(error)}`);
    }
  }
  watcher.on('all', (_event, path) => {
    if (!SERVER_SOURCE.test(normalizePath(relative('.', path)))) return;
    clearTimeout(soon);
    soon = setTimeout(startAnew, SETTLED_MS);
  });
}
