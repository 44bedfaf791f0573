import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { bind, events, Label } from '@game/engine';
import { openOldestRedPack, waitingRedPacks } from './notifyIcons';

/** Counts the red packets that wait, opens one with each tap, and goes with the last. */
export class GameRedPackView extends ResourceKeepComponent {
  p_redPackNum = bind(Label);

  override onLoad(): void {
    events.on(ConstantVals.NOTIFY_GAME_REDPACK_CHANGE_NUM, this.refresh, this);
  }

  override start(): void {
    this.refresh();
  }

  click(): void {
    openOldestRedPack();
    this.refresh();
  }

  private refresh(): void {
    const count = waitingRedPacks().length;
    this.p_redPackNum.string = `${count}`;
    if (count === 0) this.node.destroy();
  }
}
