import type { IncomingMessage } from 'node:http';

const LOOPBACK = new Set(['127.0.0.1', '::1', '::ffff:127.0.0.1']);
const LOCAL_HOST = /^(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/;

/** Whether this machine made the request. Most proxies name their client, but not all. */
const isFromThisMachine = ({ socket, headers }: IncomingMessage) =>
  LOOPBACK.has(socket.remoteAddress ?? '') && !headers['x-forwarded-for'] && !headers.forwarded;

/** Whether a tool on this machine made the request. A browser names the page behind every POST, and a tool doesn't. */
export const isFromLocalTool = (request: IncomingMessage): boolean =>
  request.method === 'POST' && isFromThisMachine(request) && !request.headers.origin;

/** Whether a page of this site or a tool made it. The host's name counts, too, since a foreign name can lead here. */
export function isFromOwnPage(request: IncomingMessage): boolean {
  const { host = '', origin = `http://${host}`, 'sec-fetch-site': site = 'none' } = request.headers;
  const isOwn = origin === `http://${host}` && (site === 'same-origin' || site === 'none');
  return isFromThisMachine(request) && LOCAL_HOST.test(host) && isOwn;
}

const MOST_SITES_TOLD = 20;

/** Tells the operator once of each site that he has not listed. It may be his own. */
export function makeSiteTeller(tell: (message: string) => void): (request: IncomingMessage) => void {
  const told = new Set<string>();
  return ({ headers: { origin = '' } }) => {
    // The address is parsed and written anew, since a caller may have put anything into it.
    const site = URL.canParse(origin) ? new URL(origin).origin : '';
    if (!site || told.has(site) || told.size >= MOST_SITES_TOLD) return;
    told.add(site);
    tell(`Refused a page of ${site}. To let it play here: SITES=${site} npm run server`);
  };
}

const hostnameOf = (url: string) => (URL.canParse(url) ? new URL(url).hostname : undefined);

/** Whether it comes from no page, from a page on the server's own host with any port, or from a listed site. */
export function isFromKnownSite(
  { headers: { host = '', origin } }: IncomingMessage,
  sites: readonly string[],
): boolean {
  if (origin === undefined || sites.includes(origin)) return true;
  const page = hostnameOf(origin);
  if (!page) return false;
  return page === hostnameOf(`http://${host}`) || (LOCAL_HOST.test(page) && LOCAL_HOST.test(host));
}
