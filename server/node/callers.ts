import type { IncomingMessage } from 'node:http';

const LOOPBACK = new Set(['127.0.0.1', '::1', '::ffff:127.0.0.1']);
const LOCAL_HOST = /^(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/;

/** Many a proxy names its client, but not all. */
const isFromThisMachine = ({ socket, headers }: IncomingMessage) =>
  LOOPBACK.has(socket.remoteAddress ?? '') && !headers['x-forwarded-for'] && !headers.forwarded;

/** A browser names the page behind every POST: one without is a tool's. */
export const isFromLocalTool = (request: IncomingMessage): boolean =>
  request.method === 'POST' && isFromThisMachine(request) && !request.headers.origin;

/** From a page of this very site, or a tool. The host's name counts too, since a foreign name can be made to lead here. */
export function isFromOwnPage(request: IncomingMessage): boolean {
  const { host = '', origin = `http://${host}`, 'sec-fetch-site': site = 'none' } = request.headers;
  const isOwn = origin === `http://${host}` && (site === 'same-origin' || site === 'none');
  return isFromThisMachine(request) && LOCAL_HOST.test(host) && isOwn;
}

const MOST_SITES_TOLD = 20;

/** Tells the operator of each site that he has not listed, once. It may be his own. */
export function makeSiteTeller(tell: (message: string) => void): (request: IncomingMessage) => void {
  const told = new Set<string>();
  return ({ headers: { origin = '' } }) => {
    // Spelt anew, since a caller may have put anything into it.
    const site = URL.canParse(origin) ? new URL(origin).origin : '';
    if (!site || told.has(site) || told.size >= MOST_SITES_TOLD) return;
    told.add(site);
    tell(`Refused a page of ${site}. To let it play here: SITES=${site} npm run server`);
  };
}

const hostnameOf = (url: string) => (URL.canParse(url) ? new URL(url).hostname : undefined);

/** From no page at all, or from one on the server's own host, whatever its port, or on a site that is listed. */
export function isFromKnownSite(
  { headers: { host = '', origin } }: IncomingMessage,
  sites: readonly string[],
): boolean {
  if (origin === undefined || sites.includes(origin)) return true;
  const page = hostnameOf(origin);
  if (!page) return false;
  return page === hostnameOf(`http://${host}`) || (LOCAL_HOST.test(page) && LOCAL_HOST.test(host));
}
