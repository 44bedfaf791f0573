import type { IncomingMessage, ServerResponse } from 'node:http';
import { Refusal } from '../core/Refusal';
import type { GameServer } from '../createServer';
import type { Scenario } from '../scenarios/Scenario';
import { isFromOwnPage } from './callers';

/** How many scenarios can be open. When another is opened, the oldest ends. */
const MOST_STAGES = 40;
const ON_A_STAGE = /^(\/stage\/\d+)(\/.*)$/;

/** A scenario in play, on a server of its own that forgets everything. */
export interface Stage {
  /** Its socket and its web API lie under this path. */
  path: string;
  server: GameServer;
  /** Fires a cue for the scenario's player, or for the first if there are several. */
  cue(name: string, value?: number): void;
}

/** What the page of scenarios shows. */
export interface Playbill {
  scenarios: { owner: string; name: string; about?: string }[];
  cues: { owner: string; name: string; asks?: string }[];
}

/** The scenarios in play beside the main server. They answer only this machine, and only the site's own pages. */
export class Stages {
  private readonly byPath = new Map<string, Stage>();
  private opened = 0;

  private readonly orders: Record<string, ((query: URLSearchParams) => object) | undefined> = {
    '/scenarios/list': () => this.playbill(),
    '/scenarios/open': query => {
      const { path } = this.byPath.get(query.get('stage') ?? '') ?? this.open(query.get('name') ?? '');
      return { path };
    },
    '/scenarios/cue': query => {
      const stage = this.byPath.get(query.get('stage') ?? '');
      if (!stage) throw new Refusal('This scenario has been closed');
      const { clock } = stage.server.world;
      const before = clock.aheadMs;
      stage.cue(query.get('name') ?? '', query.get('value') ? Number(query.get('value')) : undefined);
      return { hasLeapt: clock.aheadMs !== before };
    },
  };

  constructor(
    private readonly main: GameServer,
    private readonly makeServer: (scenario: Scenario | string) => GameServer,
  ) {}

  open(scenario: Scenario | string): Stage {
    // An unknown name is refused here, before a server is made for it.
    if (typeof scenario === 'string') this.main.world.scenarios.declared.get(scenario);
    const [path, server] = [`/stage/${++this.opened}`, this.makeServer(scenario)];
    const stage: Stage = { path, server, cue: (name, value) => cueFirst(server, name, value) };
    this.byPath.set(path, stage);
    if (this.byPath.size > MOST_STAGES) this.close([...this.byPath.values()][0]);
    return stage;
  }

  /** The server of the stage that a request names. It removes the stage's part of the path from the request. */
  enter(request: IncomingMessage): GameServer | undefined {
    const [, path, rest] = ON_A_STAGE.exec(request.url ?? '') ?? [];
    const stage = this.byPath.get(path);
    if (!stage || !isFromOwnPage(request)) return undefined;
    request.url = rest;
    return stage.server;
  }

  /** Answers the orders of the page of scenarios. Returns false for any other request. */
  serve(request: IncomingMessage, response: ServerResponse): boolean {
    const [path, query] = (request.url ?? '').split('?');
    const order = path.startsWith('/scenarios/') && this.orders[path];
    if (!order) return false;
    const answer = (status: number, body: object) =>
      response.writeHead(status, { 'Content-Type': 'application/json; charset=utf-8' }).end(JSON.stringify(body));
    try {
      if (request.method === 'POST' && isFromOwnPage(request)) answer(200, order(new URLSearchParams(query)));
      else answer(403, { refusal: 'Scenarios are played on the machine that serves them' });
    } catch (error) {
      if (!(error instanceof Refusal)) this.main.world.log.error(`${path} failed`, error);
      answer(200, { refusal: error instanceof Error ? error.message : String(error) });
    }
    return true;
  }

  closeAll(): void {
    for (const stage of this.byPath.values()) this.close(stage);
  }

  private close({ path, server }: Stage): void {
    server.stop();
    this.byPath.delete(path);
  }

  private playbill(): Playbill {
    const { declared, cues } = this.main.world.scenarios;
    return {
      scenarios: [...declared.entries].map(([name, { owner, item }]) => ({ owner, name, about: item.about })),
      cues: [...cues.entries].map(([name, { owner, item }]) => ({ owner, name, asks: item.asks })),
    };
  }
}

function cueFirst({ world }: GameServer, name: string, value?: number): void {
  const [player] = world.accounts.online;
  if (!player) throw new Refusal('Nobody is logged in');
  world.scenarios.cue(name, player, value);
}
