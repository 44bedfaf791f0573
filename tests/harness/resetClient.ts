/*
 * Puts the client's long-lived objects back to where they stood when this module was loaded, so
 * that one test's state doesn't reach the next. The list of resets is built once, at import, and
 * the snapshots in it are taken at that moment, so whatever changes those objects earlier becomes
 * part of the starting state. `resetClient` then runs the list from top to bottom. The order
 * counts: `settings` is put back before the socket's address is read from it.
 */
import { PropFrameNoolPoolUtil } from '@game/client/handle/layerScript/bag/PropFrameNoolPoolUtil';
import { AccountManger } from '@game/client/handle/login/AccountManger';
import { CredentialStore } from '@game/client/handle/login/accounts/CredentialStore';
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { LoginUtil } from '@game/client/handle/login/LoginUtil';
import { ConnectionManger } from '@game/client/net/ConnectionManger';
import { WebSocketUtil } from '@game/client/net/WebSocketUtil';
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { CheckUrl } from '@game/client/sdk/CheckUrl';
import { MySdk } from '@game/client/sdk/MySdk';
import { settings } from '@game/client/settings';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameState, gameState } from '@game/client/util/gameutil/gameState';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { endSession } from '@game/client/util/sessionState';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { host, memoryStorage } from '@game/engine';

/** Notes an object's flags, numbers and texts as they are now, and answers how to put them back. */
function keepPlainFields(owner: object): () => void {
  // Accessors have no `writable` and drop out, as do read-only properties, which `Object.assign`
  // would throw on. `Object(value) !== value` holds for primitives alone, null and undefined
  // included, so objects and functions are left to resets of their own.
  const plain = Object.entries(Object.getOwnPropertyDescriptors(owner))
    .filter(([, { writable, value }]) => writable && Object(value) !== value)
    .map(([name, { value }]) => [name, value]);
  // Writes back the noted names and no others: a number that was 3 at import and is 7 now becomes
  // 3, while a field added since then stays.
  return () => Object.assign(owner, Object.fromEntries(plain));
}

const socket = WebSocketUtil.getWebSocketUil();
/**
 * A shallow copy is enough for `device`, because `startGame` replaces that object instead of
 * changing it.
 */
const firstHost = { ...host };

/** The client's foundations, which outlive a session. Features add nothing here, since theirs is `sessionState`. */
const RESETS = [
  () => LoginManger.releaseAssets(),
  ...[settings, ConstantVals, LoginManger, ConnectionManger.instance, CheckUrl.getInstance(), socket].map(
    keepPlainFields,
  ),
  ...[LoginUtil.instance, LoginUtil.LoginBtnClickView].map(keepPlainFields),
  () => Object.assign(host, firstHost, { storage: memoryStorage(), windowStorage: memoryStorage(), globals: {} }),
  () => Object.assign(gameState, new GameState()),
  () => (WebSocketUtil.WEBSOCKETURL = settings.serverUrl),
  () => socket.line.forget(),
  () => socket.clearErrorNetMessage(),
  () => WebSocketUtil.clearLoginReadCmd(),
  () => PopLayerManger.clearLoadingMap(),
  () => MySdk.reset(),
  () => PlatformAPI.reset(),
  () => (AccountManger.credentials = new CredentialStore(null)),
  () => PropFrameNoolPoolUtil.destroy(),
  () => RedPointManager.clearMapData(),
  () => (PropmultManager.MultRate = 1),
  endSession,
];

/** Makes the client forget the last test, as far as a new start would. */
export function resetClient(): void {
  for (const reset of RESETS) reset();
}
