/*
 * Draws an icon of the bar, and on a tap runs the action registered under its name. `iconName` and
 * `icon` must be set before `onLoad`, which reads both.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { bind, events, Node, Sprite } from '@game/engine';
import { notifyIconNamed } from './notifyIcons';

/** One icon of the notification bar. */
export class GameNotifyItemView extends ResourceKeepComponent {
  p_icon = bind(Sprite);
  p_iconBg = bind(Node);
  p_redPoint = bind(Node);
  iconName = '';
  /** The path of its picture. */
  icon = '';
  callBackData: unknown;

  override async onLoad(): Promise<void> {
    const isChat = this.iconName === ConstantVals.GAME_NOTIFY_ICON_CHAT;
    if (isChat) events.on(ConstantVals.GAME_NOTIFY_CHAT_REDPOINT, () => (this.p_redPoint.active = true), this);
    // Hidden until the picture has loaded, because the background takes its size from it.
    GameUtil.visibleOpacityNode(this.node, false);
    await this.loadSpriteFrame(this.icon, this.p_icon);
    // The node may have been destroyed during the wait.
    if (!this.isValid) return;
    this.p_iconBg.setSize(this.p_icon.node.width, this.p_icon.node.height);
    this.p_iconBg.active = !isChat;
    GameUtil.visibleOpacityNode(this.node, true);
  }

  override onDestroy(): void {
    // Sent however the icon goes, so the bar can mark its name as gone.
    events.emit(ConstantVals.GAME_NOTIFY_ICON_REMOVE_ARRAY, { name: this.iconName });
  }

  click(): void {
    const icon = notifyIconNamed(this.iconName);
    icon?.open();
    // An icon without an entry, or whose entry has no `stays`, goes with the tap.
    if (!icon?.stays?.()) this.node.destroy();
  }
}
