import { host, log } from '@game/engine';

/** A pay page is outside input: it may send the player to the web and to the pay apps, and nowhere else. */
const ALLOWED_SCHEMES = ['http', 'https', 'weixin', 'alipay', 'alipays', 'mqqapi', 'uppaywallet'];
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
  const scheme = /^([a-z]+):\/\//i.exec(url)?.[1].toLowerCase() ?? '';
  if (!ALLOWED_SCHEMES.includes(scheme)) return log.warn('支付页面要求打开不支持的地址:', scheme);
  // iOS opens no address with the raw JSON that this app takes.
  const needsEncoding = host.device.os === 'ios' && url.startsWith(ALIPAY_PREFIX);
  host.openUrl(needsEncoding ? ALIPAY_PREFIX + encodeURIComponent(url.slice(ALIPAY_PREFIX.length)) : url);
}
