import type { GameAutoFireProp } from '@game/client/handle/Game/btn/GameAutoFireProp';
import type { AccountManger } from '@game/client/handle/login/AccountManger';
import type { NativeStart } from '@game/client/handle/welcome/NativeStart';
import type { InstalledUpdate } from '@game/client/sdk/versionCheck';
import type { ConnectionManger } from '@game/client/net/ConnectionManger';
import type { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import type { GameUtil } from '@game/client/util/GameUtil';
import type { LoginManger } from '@game/client/handle/login/LoginManger';
import type { LoginUtil } from '@game/client/handle/login/LoginUtil';
import type { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import type { SimplePaoMaDengBase } from '@game/client/handle/hall/marquee/SimplePaoMaDengBase';

/**
 * The way up. A module that lies below a manager in the order of imports reaches it through here, inside its
 * functions, never while it loads. Only types are imported; `app/fillServices.ts` fills the members before the first
 * scene.
 */
export interface Services {
  AccountManger: typeof AccountManger;
  /** Only a packaged app has one. */
  installedUpdate?: InstalledUpdate;
  nativeStart?: NativeStart;
  ConnectionManger: typeof ConnectionManger;
  GameAutoFireProp?: GameAutoFireProp;
  GameUtil: typeof GameUtil;
  LoginManger: typeof LoginManger;
  LoginUtil: typeof LoginUtil;
  PlatformAPI: typeof PlatformAPI;
  PopLayerManger: typeof PopLayerManger;
  /** The queue of the activities' banners. */
  SimplePaoMaDengBase?: typeof SimplePaoMaDengBase;
}

export const services = {} as Services;
