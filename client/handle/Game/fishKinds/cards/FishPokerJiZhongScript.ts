import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { CmdCode } from '@game/common/proto';
import { events } from '@game/engine';

/** The card game's first stage: play, or take the stake and go. */
export class FishPokerJiZhongScript extends WebsocketComponent {
  onBtnStart(): void {
    this.node.destroy();
    events.emit(ConstantVals.FISHFOKERZHANSHI);
  }

  onBtnClose(): void {
    this.sendGameMsg(CmdCode.CARD_FISH_QUIT);
  }
}
