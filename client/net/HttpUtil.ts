import { md5, md5Upper } from '@game/common/md5';
import { settings } from '@game/client/settings';
import { gameState } from '@game/client/util/gameutil/gameState';
import { services } from '@game/client/util/services';
import { clock, type Component, host } from '@game/engine';

export type HttpParams = Readonly<Record<string, string | number | boolean | null | undefined>>;

export interface HttpOptions {
  /** Marks the URL as running until the request ends; see `checkQueryFinished`. */
  single?: boolean;
  /**
   * The view that shows the answer. It would stay blank without one, so the request is repeated until it is answered.
   * Once the view is destroyed the promise stays pending, so the code behind it needs no validity test.
   */
  view?: Component;
}

interface Limits {
  timeoutMs?: number;
  lastGoodStatus?: number;
}

const TIMEOUT_MS = 5000;
const RETRY_SECONDS = 3;
/** Callers parse what they get as JSON, so a failure reads as a reply without data. */
const NO_DATA = '{}';

const SDK_HOSTS: Readonly<Record<string, (() => string) | undefined>> = {
  A: () => settings.sdkUrl,
  B: () => settings.secondSdkUrl,
  C: () => settings.partnerSdkUrl,
  D: () => settings.payUrl,
};

/**
 * Calls the game's web API. No failure is thrown, and only a request for a `view` is repeated. Requests are signed, so
 * pass only our own services' addresses.
 */
export class HttpUtil {
  static readonly instance = new HttpUtil();

  readonly queryUrlMap = new Map<string, true>();

  /** The parameters follow the URL directly, so it ends with "?". */
  static sendGet(url: string, params: HttpParams, callback: (text: string) => void, options?: HttpOptions): void {
    void HttpUtil.sendAsyncGet(url, params, options).then(text => callback(text ?? NO_DATA));
  }

  static sendPost(url: string, params: HttpParams, callback: (text: string) => void): void {
    void HttpUtil.sendAsyncPost(url, params).then(text => callback(text ?? NO_DATA));
  }

  static async sendAsyncGet(url: string, params: HttpParams, options?: HttpOptions): Promise<string | undefined> {
    const { queryUrlMap } = HttpUtil.instance;
    if (options?.single) queryUrlMap.set(url, true);
    const text = await send(url + HttpUtil.parseData(params), { method: 'GET' }, response => response.text());
    if (options?.single) queryUrlMap.delete(url);
    const view = options?.view;
    if (view?.isValid === false) return new Promise(() => {});
    if (!view || text !== undefined) return text;
    await view.wait(RETRY_SECONDS);
    return HttpUtil.sendAsyncGet(url, params, options);
  }

  static sendAsyncPost(url: string, params: HttpParams): Promise<string | undefined> {
    const headers = { 'Content-Type': 'application/x-www-form-urlencoded' };
    return send(url, { method: 'POST', headers, body: HttpUtil.parseData(params) }, response => response.text());
  }

  /** This request is unsigned, so the address may be anybody's. */
  static getFileArrayBuffer(url: string): Promise<ArrayBuffer | undefined> {
    return send(url, { method: 'GET' }, response => response.arrayBuffer());
  }

  static checkQueryFinished(url: string): boolean {
    return !HttpUtil.instance.queryUrlMap.has(url);
  }

  static parseData(params: HttpParams): string {
    const text = Object.entries(params)
      .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`)
      .join('&');
    return Object.hasOwn(params, 'sign') || services.GameUtil.getIsLoginScene() ? text : `${text}&sign=${signature()}`;
  }

  /** The base address of the channel service for a server type letter. */
  static getUrlPrefix(serverType: string): { sdkUrlPrefix: string | undefined } {
    return { sdkUrlPrefix: SDK_HOSTS[serverType]?.() };
  }
}

/** Proves to the web API who is logged in. */
export function signature(): string {
  return md5((gameState.lastLoginAccount ?? '') + md5Upper(gameState.lastLoginPassword ?? ''));
}

/** An unsigned GET of the address as it stands, for the callers that have limits of their own. */
export function getText(url: string, limits: Limits): Promise<string | undefined> {
  return send(url, { method: 'GET', cache: 'no-store' }, response => response.text(), limits);
}

/** The first outcome wins: the body, or nothing after an error, a bad status or the time-out. */
function send<Body>(
  url: string,
  init: RequestInit,
  read: (response: Response) => Promise<Body>,
  { timeoutMs = TIMEOUT_MS, lastGoodStatus = 206 }: Limits = {},
): Promise<Body | undefined> {
  const abort = new AbortController();
  return new Promise(resolve => {
    const timeout = clock.setTimeout(() => {
      abort.abort();
      resolve(undefined);
    }, timeoutMs);
    host
      .fetch(url, { ...init, signal: abort.signal })
      .then(response => (response.status >= 200 && response.status <= lastGoodStatus ? read(response) : undefined))
      .then(resolve, () => resolve(undefined))
      .finally(() => timeout.cancel());
  });
}
