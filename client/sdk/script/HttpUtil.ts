import { host } from '@game/engine';
import { settings } from '@game/client/settings';
import { FORM_HEADERS } from '../form';

type Reply = (text?: string) => void;

/** The host script's own requests: unsigned, and without a time-out, since an order may take long. */
export class HttpUtil {
  static getUrlPrefix(serverType: string): { sdkUrlPrefix: string | undefined } {
    const { sdkUrl: A, secondSdkUrl: B, partnerSdkUrl: C, payUrl: D } = settings;
    const prefixes: Partial<Record<string, string>> = { A, B, C, D };
    return { sdkUrlPrefix: prefixes[serverType] };
  }

  static getRequest(url: string, reply: Reply): void {
    this.httpRequest(url, 'GET', undefined, reply);
  }

  static postRequest(url: string, body: string, reply: Reply): void {
    this.httpRequest(url, 'POST', body, reply);
  }

  /** Replies with nothing when the request failed. */
  static httpRequest(url: string, method: 'GET' | 'POST', body: string | undefined, reply: Reply): void {
    void host
      .fetch(url, { method, body, headers: FORM_HEADERS })
      .then(response => (response.status >= 200 && response.status < 400 ? response.text() : undefined))
      .catch(() => undefined)
      .then(reply);
  }
}
