/*
 * Puts the server addresses where the client reads them: the socket address in WebSocketUtil, the
 * others in the config values. Start-up stores what is known at once; a refresh sends the same
 * addresses along with its question and writes the reply over them. Both end in store, which skips
 * empty fields, so an address can be replaced but not cleared.
 */
import { WebSocketUtil } from '@game/client/net/WebSocketUtil';
import { settings } from '@game/client/settings';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { setValForKey } from '@game/client/util/gameutil/config';
import { CheckUrl, type Addresses } from './CheckUrl';
import type { HostQuestions } from './HostQuestions';

const MIN_MS_BETWEEN_RUNS = 3000;

const CONFIG_KEYS = [
  ['apiurl', ConstantVals.WWWAPI],
  ['payurl', ConstantVals.WWWPAY],
  ['realNameUrl', ConstantVals.REALAUTHURL],
  ['ossUrl', ConstantVals.WWWOSS],
  ['live800Url', ConstantVals.LIVE800URL],
  ['cdnUrl', ConstantVals.WWWCDN],
  ['officialUrl', ConstantVals.OFFICIALURL],
] as const;

/** Stores the addresses that the host and the build know. */
export function storeStartAddresses(bridge: HostQuestions): void {
  // Goes in first, so that any address the bridge does know overwrites the build's own.
  if (!bridge.sdk) store({ apiurl: settings.apiUrl, payurl: settings.payUrl });
  store(knownAddresses(bridge));
}

/** Asks the web API, or else its mirrors, for the current addresses and stores them. */
export async function refreshAddresses(bridge: HostQuestions): Promise<void> {
  const checkUrl = CheckUrl.getInstance();
  // A refused call restarts the wait as well: calls 2 s apart keep putting off the next run.
  if (!checkUrl.timeDifference(MIN_MS_BETWEEN_RUNS)) return;
  const addresses = await checkUrl.getInitUrl({
    ...knownAddresses(bridge),
    officialUrl: ConstantVals.officialUrlStr,
    version: bridge.getControlVersion(),
    serverid: bridge.getServerType(),
    spreadid: bridge.getSpreadId(),
    native: bridge.getIsNative(),
    otherParams: bridge.getDeviceModel(),
  });
  // The adjusted loginurl must follow the spread, or the one from the reply would win.
  store({ ...addresses, loginurl: socketAddress(addresses) });
}

/** The gateway speaks to native shells without TLS. */
function socketAddress({ loginurl, native }: Addresses): Addresses['loginurl'] {
  // Number() makes the text "1" count like the number.
  return Number(native) === 1 ? loginurl?.replace(/^wss:\/\//, 'ws://') : loginurl;
}

function knownAddresses(bridge: HostQuestions): Addresses {
  return {
    payurl: bridge.getWwwPayUrl(),
    apiurl: bridge.getWwwApiUrl(),
    loginurl: bridge.getLoginUrl(),
    realNameUrl: ConstantVals.realAuthUrl,
    live800Url: ConstantVals.live800Url,
    ossUrl: ConstantVals.wwwOssUrl,
    cdnUrl: ConstantVals.wwwCdnUrl,
  };
}

function store(addresses: Addresses): void {
  if (addresses.loginurl) WebSocketUtil.WEBSOCKETURL = addresses.loginurl;
  for (const [field, key] of CONFIG_KEYS) {
    const address = addresses[field];
    if (address) setValForKey(key, address);
  }
}
