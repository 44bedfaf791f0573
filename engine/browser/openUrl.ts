import { log } from '../core/log';

const WEB_PAGE = /^https?:\/\//i;
const APP = /^(weixin|alipays?|mqqapi|uppaywallet):\/\//i;
const PHONE_NUMBER = /^(tel:|telprompt:\/\/)[\d +-]+$/;

/** Addresses come from servers and pay pages, so what isn't listed above isn't opened. A page gets no hold on this window. */
export function openUrl(url: string): void {
  if (WEB_PAGE.test(url)) window.open(url, '_blank', 'noopener,noreferrer');
  else if (APP.test(url) || PHONE_NUMBER.test(url)) window.open(url, '_self');
  else log.warn('This address is not opened:', url.split(':')[0]);
}
