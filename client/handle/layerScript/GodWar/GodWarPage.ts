import { HandleMsgPack } from '@game/client/mesgutil/HandleMsgPack';
import { ActivitySubContentBaseComponent } from '@game/client/util/Components/tabs/ActivitySubContentBaseComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import type { Node } from '@game/engine';
import { GodWarDataConfig } from './GodWarData';

/** A page of the god war's hub, in the look of the player's camp. What it listens for in `onEnable` ends when it hides. */
export abstract class GodWarPage<Data> extends ActivitySubContentBaseComponent<Data> {
  protected _data?: Data;
  /** The layout of the camp. */
  protected _view: Node | null = null;

  protected abstract initView(data: Data): void;

  override onLoad(): void {
    this._view = GodWarDataConfig.showViewByType(this.node, GameUtil.userInfo.Camp);
  }

  override onDisable(): void {
    HandleMsgPack.getHandleMsgPack().popRegCmdForTarget(this);
  }

  setData(data: Data): void {
    this._data = data;
    if (this._view) this.initView(data);
  }
}
