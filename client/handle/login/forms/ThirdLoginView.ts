import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { bindOptional, Sprite } from '@game/engine';
import { AccountManger } from '../AccountManger';
import { LoginManger } from '../LoginManger';
import { LoginUtil } from '../LoginUtil';
import { startWithChannel, startWithWeChat } from '../scene/startLogin';

/** The tag of the login that goes through the host's WeChat id. */
const WECHAT = 'wxn';

/** A channel's own ways to log in, a button for each. The way used last starts by itself. */
export class ThirdLoginView extends ResourceKeepComponent {
  /** The button that the host may give a picture of its own. */
  p_btnSp = bindOptional(Sprite);

  private _isCustomBtnImgPath = false;

  override onLoad(): void {
    const lastWay = AccountManger.getLocalStorageAccounts().at(0)?.thirdLoginName;
    if (lastWay && LoginManger.isFirstLogin && LoginUtil.instance.getUserAgreemetStatus()) this.gameLogin(lastWay);
  }

  gameLogin(tag: string): void {
    if (tag === WECHAT) startWithWeChat(tag);
    else void startWithChannel(tag);
  }

  /** Without the picture the button keeps its own look, so that there is still something to touch. */
  async setBtnSprite(url: string): Promise<void> {
    this._isCustomBtnImgPath = true;
    const sprite = this.p_btnSp;
    if (!sprite) return;
    sprite.node.active = false;
    const picture = await ResourceLoadUtil.loadSpriteFrameRemote(url, sprite);
    if (picture) for (const caption of sprite.node.children) caption.active = false;
    sprite.node.active = true;
  }

  fastGameBtnEvent(): void {
    this.gameLogin('fast');
  }

  qqBtnEvent(): void {
    this.gameLogin('qq');
  }

  wxBtnEvent(): void {
    this.gameLogin('wx');
  }

  bdBtnEvent(): void {
    this.gameLogin('bd');
  }

  vivoBtnEvent(): void {
    this.gameLogin('vivo');
  }

  samsungBtnEvent(): void {
    this.gameLogin(this._isCustomBtnImgPath ? 'customBtnImgPath' : 'samsung');
  }

  wxbBtnEvent(): void {
    this.gameLogin(WECHAT);
  }
}
