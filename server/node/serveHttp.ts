import type { IncomingMessage, ServerResponse } from 'node:http';
import type { GameServer } from '../createServer';
import { isFromLocalTool } from './callers';

const LARGEST_BODY = 64 * 1024;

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
    const answer = game.handleHttp({ url: request.url ?? '', body, trusted: isFromLocalTool(request) });
    response.writeHead(answer.status, { 'Content-Type': 'application/json; charset=utf-8' }).end(answer.body);
  });
}
