import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { bind, Label, Node, Sprite } from '@game/engine';

export interface StateLook {
  /** The paths of pictures. */
  btnBg: string;
  icon?: string;
  content?: string;
}

/** A button whose plate, icon and text follow a numbered state. */
export class StateBtn extends ResourceKeepComponent {
  icon = bind(Node);
  content = bind(Label);
  btnBg = bind(Node);

  private _stateData: ReadonlyMap<number, StateLook> = new Map();
  private _currentState = 0;

  set StateData(looks: ReadonlyMap<number, StateLook>) {
    this._stateData = looks;
  }

  /** A state without a look changes nothing on the screen. */
  setBtnCurrentState(state: number): void {
    this._currentState = state;
    const look = this._stateData.get(this._currentState);
    if (!look) return;
    const icon = this.icon.getOrAddComponent(Sprite);
    void this.loadSpriteFrame(look.btnBg, this.btnBg.getOrAddComponent(Sprite));
    if (look.icon) void this.loadSpriteFrame(look.icon, icon);
    // Hidden rather than cleared: the icon of the state before may still be on its way.
    this.icon.active = Boolean(look.icon);
    this.content.string = look.content ?? '';
  }
}
