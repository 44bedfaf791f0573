import type { ConnectionManger } from '@game/client/net/ConnectionManger';
import type { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import type { GameUtil } from '@game/client/util/GameUtil';
import type { LoginManger } from '@game/client/handle/login/LoginManger';
import type { PopLayerManger } from '@game/client/util/views/PopLayerManger';

/**
 * The way up. A module that lies below a manager in the order of imports reaches it through here, inside its
 * functions, never while it loads. Only types are imported; `app/fillServices.ts` fills the members before the first
 * scene.
 */
export interface Services {
  ConnectionManger: typeof ConnectionManger;
  GameUtil: typeof GameUtil;
  LoginManger: typeof LoginManger;
  PlatformAPI: typeof PlatformAPI;
  PopLayerManger: typeof PopLayerManger;
}

export const services = {} as Services;
