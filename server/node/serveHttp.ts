import type { IncomingMessage, ServerResponse } from 'node:http';
import type { GameServer } from '../createServer';

const LARGEST_BODY = 64 * 1024;
const LOOPBACK = new Set(['127.0.0.1', '::1', '::ffff:127.0.0.1']);

/** A browser names the page behind every POST, and a proxy its client: a request with neither is a local tool's. */
const isTrusted = ({ method, socket, headers }: IncomingMessage) =>
  method === 'POST' &&
  LOOPBACK.has(socket.remoteAddress ?? '') &&
  !headers.origin &&
  !headers['x-forwarded-for'] &&
  !headers.forwarded;

/** Answers a request for one of the web API's paths. */
export function serveHttp(game: GameServer, request: IncomingMessage, response: ServerResponse): void {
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
    const answer = game.handleHttp({ url: request.url ?? '', body, trusted: isTrusted(request) });
    response.writeHead(answer.status, { 'Content-Type': 'application/json; charset=utf-8' }).end(answer.body);
  });
}
