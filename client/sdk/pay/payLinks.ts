import { host } from '@game/engine';

const ALIPAY_PREFIX = 'alipay://alipayclient/?';

/** The empty text for what is no Base64. */
export function decodeAddress(base64: string): string {
  try {
    return new TextDecoder().decode(Uint8Array.from(atob(base64), char => char.charCodeAt(0)));
  } catch {
    return '';
  }
}

/** Hands the address to the system: its browser, or a pay app. */
export function openOutside(url: string): void {
  // iOS opens no address with the raw JSON that this app takes.
  const needsEncoding = host.device.os === 'ios' && url.startsWith(ALIPAY_PREFIX);
  host.openUrl(needsEncoding ? ALIPAY_PREFIX + encodeURIComponent(url.slice(ALIPAY_PREFIX.length)) : url);
}
