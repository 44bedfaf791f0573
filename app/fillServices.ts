import { AccountManger } from '@game/client/handle/login/AccountManger';
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { LoginUtil } from '@game/client/handle/login/LoginUtil';
import { ConnectionManger } from '@game/client/net/ConnectionManger';
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { GameUtil } from '@game/client/util/GameUtil';
import { services } from '@game/client/util/services';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';

/** Hands the managers to the modules that lie below them in the order of imports. Runs before the first scene. */
export function fillServices(): void {
  services.AccountManger = AccountManger;
  services.ConnectionManger = ConnectionManger;
  services.GameUtil = GameUtil;
  services.LoginManger = LoginManger;
  services.LoginUtil = LoginUtil;
  services.PlatformAPI = PlatformAPI;
  services.PopLayerManger = PopLayerManger;
}
