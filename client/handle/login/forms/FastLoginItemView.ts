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
  /** Whether the layout allows a login without a touch. */
  autoLogin = true;
  private _fastLogin = true;

  /** Whether the scene allows it too. */
  set fastLogin(isAllowed: boolean) {
    this._fastLogin = isAllowed;
  }

  override onLoad(): void {
    const hostButtons = MySdk.ins.getLoginBtns();
    if (hostButtons.length === 0) return;
    this.btn.active = false;
    void LoginCustomLayer.getInstance().creatorLoginbtn(hostButtons, layer => {
      if (!layer) return;
      layer.y = this.btn.y;
      if (this.btn.isValid) this.btn.parent?.addChild(layer);
      else layer.destroy();
    });
  }

  override start(): void {
    const mayStart = this._fastLogin && this.autoLogin && LoginUtil.instance.getUserAgreemetStatus();
    if (mayStart && takeAutomaticLogin()) this.fastGameBtnEvent();
  }

  fastGameBtnEvent(): void {
    if (hasAgreed()) void LoginManger.fastGameLogin();
  }
}
