import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { parseJson } from '@game/common/parseJson';
import { bind, events, Node, Prefab } from '@game/engine';
import { LOGINVIEWNAME, switchLoginView } from '../LoginUtil';
import { hasAgreed, startWithChannel } from '../scene/startLogin';
import { CUSTOM_BUTTON_CLICK, loginCustomButton } from './loginCustomButton';

interface HostButton {
  resPath: string;
  channel: string;
}

/** A row of the login buttons that the host describes. */
export class LoginCustomLayer extends ResourceKeepComponent {
  loginBtnLayout = bind(Node);
  p_btn = bind(Prefab);

  private imageArray: HostButton[] = [];

  /** Takes the host's JSON texts before the layer loads. One that can't be read gets no button. */
  creatorLoginbtn(descriptions: readonly string[]): void {
    this.imageArray = descriptions.flatMap(text => parseJson<HostButton>(text) ?? []);
  }

  override onLoad(): void {
    for (const { resPath, channel } of this.imageArray) {
      const button = this.p_btn.instantiate();
      Object.assign(button.get('.', loginCustomButton), { imagePath: resPath, channel });
      this.loginBtnLayout.addChild(button);
    }
    events.on(CUSTOM_BUTTON_CLICK, this.clickBtn, this);
  }

  clickBtn({ id }: { id: string }): void {
    this.gameLogin(id);
  }

  gameLogin(tag: string): void {
    if (tag !== 'account') void startWithChannel(tag);
    else if (hasAgreed()) switchLoginView(LOGINVIEWNAME.ACCOUNTLISTVIEW);
  }
}
