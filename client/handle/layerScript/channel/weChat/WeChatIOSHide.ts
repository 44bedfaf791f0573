import { GameUtil } from '@game/client/util/GameUtil';
import { Component } from '@game/engine';

/** Hides its node where WeChat allows no payment. */
export class WeChatIOSHide extends Component {
  override start(): void {
    this.node.active = !(GameUtil.bWXApp() && GameUtil.bHidePay());
  }
}
