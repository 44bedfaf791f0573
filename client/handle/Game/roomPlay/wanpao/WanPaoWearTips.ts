import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { tell } from '@game/client/util/shorthands';
import { isStageTaken } from '@game/client/util/views/stage';
import { CmdCode } from '@game/common/proto';
import { log } from '@game/engine';
import { WanPaoSharedData } from './WanPaoData';

const FAINT = 70;

/** The prompt that offers the bow while the Jade Emperor is in the room. */
export class WanPaoWearTips extends WebsocketComponent {
  override onLoad(): void {
    log.info('后羿神弓');
  }

  /** A boss's banner must be legible behind it. */
  override update(): void {
    this.node.opacity = isStageTaken() ? FAINT : 255;
  }

  clickWearHouYiGong(): void {
    if (WanPaoSharedData.data.bowCount < 1) return tell('您的后羿神弓数量不足，赶紧捕获天火凤凰获得精火进行锻造吧！');
    this.sendGameMsg(CmdCode.HOU_YI_FIGHTING_ASSEMBLE_BOW);
    this.clickUnWearHouYiGong();
  }

  clickUnWearHouYiGong(): void {
    this.node.active = false;
  }
}
