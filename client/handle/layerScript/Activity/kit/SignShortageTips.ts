import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { Component } from '@game/engine';

/** Tells a player who has no chance left to sign out of turn how to get one. */
export class SignShortageTips extends Component {
  clickCloseCb(): void {
    PopDataLayer.of(this).close();
  }

  clickGoToCb(): void {
    this.clickCloseCb();
    GameUtil.openTopUp();
  }
}
