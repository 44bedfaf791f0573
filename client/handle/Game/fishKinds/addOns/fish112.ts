/*
 * Keeps a label and a badge picture in step with one rate. Setting Count writes the text and then
 * sets Box, and both the start value and the pushed ones take that path.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { buildProto, CmdCode } from '@game/common/proto';
import { bind, bindAll, Label, Node, Sprite, SpriteFrame } from '@game/engine';

const GRAND_RATE = 1000;

/** The badge on which Cupid shows the rate that the server pushes. */
export class fish112 extends WebsocketComponent {
  box = bind(Node);
  max = bind(Node);
  count = bind(Label);
  box_spAry = bindAll(SpriteFrame);

  set Count(rate: number) {
    this.count.string = rate === 0 ? '' : String(rate);
    this.Box = rate;
  }

  set Box(rate: number) {
    // A rate of 999 takes the first picture, 1000 the second.
    this.box.component(Sprite).spriteFrame = this.box_spAry[rate >= GRAND_RATE ? 1 : 0];
  }

  override start(): void {
    this.listen(CmdCode.AISHEN_FISH_RATE, buildProto.PushCupidInfoResp, ({ rate }) => (this.Count = rate));
    this.Count = GameUtil.globalDataInfo.AiShenRate;
    this.max.active = false;
  }
}
