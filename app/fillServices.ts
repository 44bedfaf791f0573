import { LoginManger } from '@game/client/handle/login/LoginManger';
import { ConnectionManger } from '@game/client/net/ConnectionManger';
import { GameUtil } from '@game/client/util/GameUtil';
import { services } from '@game/client/util/services';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';

/** Hands the managers to the modules that lie below them in the order of imports. Runs before the first scene. */
export function fillServices(): void {
  services.ConnectionManger = ConnectionManger;
  services.GameUtil = GameUtil;
  services.LoginManger = LoginManger;
  services.PopLayerManger = PopLayerManger;
}
