import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { MySdk } from '@game/client/sdk/MySdk';
import { bind, Node } from '@game/engine';
import { LoginManger } from '../LoginManger';
import { LoginUtil } from '../LoginUtil';
import { hasAgreed, takeAutomaticLogin } from '../scene/startLogin';
import { LoginCustomLayer } from './LoginCustomLayer';

/** The button that logs in without an account. Buttons of the host's own take its place. */
export class FastLoginItemView extends ResourceKeepComponent {
  btn = bind(Node);
  /** The layout's wish, and the scene's: both must hold for a login without a touch. */
  autoLogin = true;
  fastLogin = true;

  override onLoad(): void {
    const hostButtons = MySdk.ins.getLoginBtns();
    if (hostButtons.length === 0) return;
    this.btn.active = false;
    void this.spawnScript('fish/new_login/login_two/loginCustomLayer', LoginCustomLayer, {
      at: { x: this.btn.x, y: this.btn.y },
      setup: layer => layer.creatorLoginbtn(hostButtons),
    });
  }

  override start(): void {
    const mayStart = this.fastLogin && this.autoLogin && LoginUtil.instance.getUserAgreemetStatus();
    if (mayStart && takeAutomaticLogin()) this.fastGameBtnEvent();
  }

  fastGameBtnEvent(): void {
    if (hasAgreed()) void LoginManger.fastGameLogin();
  }
}
