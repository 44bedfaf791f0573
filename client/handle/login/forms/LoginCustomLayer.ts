/*
 * Builds a row of login buttons from JSON descriptions and acts on their clicks. A builder
 * instance without a node loads the prefab, fills the new layer's array and hands the layer to the
 * caller. The layer's onLoad then makes a button for each entry, and a click comes back as a
 * CUSTOM_BUTTON_CLICK event whose id is the channel.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { parseJson } from '@game/common/parseJson';
import { bind, events, Layout, type Node, Prefab } from '@game/engine';
import { LOGINVIEWNAME, switchLoginView } from '../LoginUtil';
import { hasAgreed, startWithChannel } from '../scene/startLogin';
import { CUSTOM_BUTTON_CLICK, loginCustomButton } from './loginCustomButton';

interface HostButton {
  resPath: string;
  channel: string;
}

/** A row of the login buttons that the host describes. */
export class LoginCustomLayer extends ResourceKeepComponent {
  private static _builder: LoginCustomLayer | undefined;

  /** The one that sits on no node, and builds the others. */
  static getInstance(): LoginCustomLayer {
    return (this._builder ??= new LoginCustomLayer());
  }

  loginBtnLayout = bind(Layout);
  p_btn = bind(Prefab);
  spacingX = 100;
  private readonly _imageArray: HostButton[] = [];

  get imageArray(): HostButton[] {
    return this._imageArray;
  }

  /** Builds a layer from the host's JSON texts. One that can't be read gets no button. */
  async creatorLoginbtn(descriptions: readonly string[], onBuilt: (layer: Node | null) => void): Promise<void> {
    const layer = await this.loadPreToNode('fish/new_login/login_two/loginCustomLayer');
    layer
      ?.component(LoginCustomLayer)
      .imageArray.push(...descriptions.flatMap(text => parseJson<HostButton>(text) ?? []));
    // The layer is handed over only after its array is filled, because onLoad reads the array once
    // and later entries would get no button. A failed load hands over null.
    onBuilt(layer);
  }

  override onLoad(): void {
    this.loginBtnLayout.gap = this.spacingX;
    for (const { resPath, channel } of this._imageArray) {
      const button = this.p_btn.instantiate();
      // Set before the button joins the tree, since its onLoad reads the picture's path.
      Object.assign(button.component(loginCustomButton), { imagePath: resPath, channel });
      this.loginBtnLayout.node.addChild(button);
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
