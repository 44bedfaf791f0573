import type { IncomingMessage, ServerResponse } from 'node:http';
import type { GameServer } from '../createServer';
import { isFromKnownSite, isFromLocalTool } from './callers';

const LARGEST_BODY = 64 * 1024;

/** Answers a request for one of the web API's paths. */
export function serveHttp(
  game: GameServer,
  request: IncomingMessage,
  response: ServerResponse,
  { sites, takesOrders }: { sites: readonly string[]; takesOrders: boolean },
): void {
  // The page may be served from anywhere, and the API uses no cookies.
  response.setHeader('Access-Control-Allow-Origin', '*');
  response.setHeader('Access-Control-Allow-Headers', 'Content-Type');
  if (request.method === 'OPTIONS') return void response.writeHead(204).end();

  let body = '';
  request.setEncoding('utf8');
  request.on('data', (chunk: string) => {
    body += chunk;
    if (body.length > LARGEST_BODY) request.destroy();
  });
  request.on('end', () => {
    if (body.length > LARGEST_BODY) return;
    const answer = game.handleHttp({
      url: request.url ?? '',
      body,
      trusted: takesOrders && isFromLocalTool(request),
      address: request.socket.remoteAddress,
      // A browser names the page with certainty only for a POST.
      isForeign: request.method !== 'POST' || !isFromKnownSite(request, sites),
    });
    response.writeHead(answer.status, { 'Content-Type': answer.type }).end(answer.body);
  });
}
