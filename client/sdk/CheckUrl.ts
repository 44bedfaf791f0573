/*
 * Asks the web API for the current addresses, then the mirrors in turn, and settles for the
 * caller's own record if none replies. Requests go through makeRequest, which turns failure into
 * null, so the fallbacks are chained by null checks instead of caught errors.
 */
import { clock, host, log } from '@game/engine';
import { settings } from '@game/client/settings';
import { CallSpacing } from './CallSpacing';
import { FORM_HEADERS, sortUrlParams } from './form';

type AddressName =
  | 'apiurl'
  | 'payurl'
  | 'loginurl'
  | 'realNameUrl'
  | 'ossUrl'
  | 'live800Url'
  | 'cdnUrl'
  | 'officialUrl';

/** Where the services are, and who is asking. */
export type Addresses = Partial<
  Record<AddressName | 'version' | 'serverid' | 'otherParams', string | null> &
    Record<'spreadid' | 'native', number | string | null>
>;

const TIMEOUT_MS = 5000;
/**
 * An attempt makes up to two requests of 5 seconds each, so one mirror can take 2 x 2 x 5 = 20
 * seconds before the next is asked.
 */
const ATTEMPTS_PER_MIRROR = 2;

/** Finds out where the servers have moved to: from the web API or, when that is unreachable, through mirrors. */
export class CheckUrl extends CallSpacing {
  private static _instance: CheckUrl | undefined;

  static getInstance(): CheckUrl {
    return (this._instance ??= new CheckUrl());
  }

  readonly sortUrlParams = sortUrlParams;

  /** The first answer that comes, or the record itself when nobody answers. */
  async getInitUrl(record: Addresses): Promise<Addresses> {
    const url = `${record.apiurl ?? ''}/index.php/Domainchange/index`;
    const answer = await this.makeRequest<Addresses>(url, 'POST', this.sortUrlParams(record));
    if (answer) log.info('CheckUrl:', url);
    return answer ?? (await this.askMirrors(record)) ?? record;
  }

  getConfigJson(record: Addresses): readonly string[] {
    return record.serverid === 'B' ? settings.mirrorsB : settings.mirrors;
  }

  async getOssUrl(mirror: string, record: Addresses): Promise<Addresses | null> {
    const config = await this.makeRequest<{ url?: string }>(`${mirror}/nqUrlConfig/config.json`, 'GET');
    // The mirror only names the address to ask; the answer comes from the POST to it. A config
    // with no url, or an empty one, counts as a failed attempt.
    return config?.url ? this.makeRequest<Addresses>(config.url, 'POST', this.sortUrlParams(record)) : null;
  }

  /** The reply read as a JSON object; null for every kind of failure. */
  makeRequest<T extends object>(url: string, method: 'GET' | 'POST', body?: string): Promise<T | null> {
    const abort = new AbortController();
    const headers = method === 'POST' ? FORM_HEADERS : undefined;
    return new Promise(resolve => {
      // The abort makes a pending fetch reject, but resolve(null) has run by then, so the null
      // that follows from the catch changes nothing.
      const timeout = clock.setTimeout(() => {
        abort.abort();
        resolve(null);
      }, TIMEOUT_MS);
      void host
        .fetch(url, { method, body, headers, signal: abort.signal })
        .then(response => (response.ok ? response.json() : null))
        .catch(() => null)
        .then(reply => {
          // Cancelled only once the body has been read, so the limit covers the whole reply and
          // not just its headers.
          timeout.cancel();
          // A bare number, string or boolean in the JSON becomes null. A JSON null passes the
          // test, since its typeof is "object", and comes out as null all the same.
          resolve(typeof reply === 'object' ? reply : null);
        });
    });
  }

  private async askMirrors(record: Addresses): Promise<Addresses | null> {
    for (const mirror of this.getConfigJson(record)) {
      log.info('CheckUrl:', mirror);
      for (let attempt = 0; attempt < ATTEMPTS_PER_MIRROR; attempt++) {
        const answer = await this.getOssUrl(mirror, record);
        if (!answer) continue;
        log.info('CheckUrl2:', answer);
        return answer;
      }
    }
    return null;
  }
}
