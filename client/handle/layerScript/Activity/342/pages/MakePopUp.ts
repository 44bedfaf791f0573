import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { Animation, bind } from '@game/engine';
import { YXXLHSubContentIndex } from '../Activity_342_data';
import { askAgain, Operation, operation, playOnTab } from '../operations';

/** A pop-up of the kitchen. It closes once the player has seen what he made. */
export abstract class MakePopUp extends WebsocketComponent {
  /** On a hidden node that takes all touches while it plays. */
  makeAnimate = bind(Animation);

  protected close(): void {
    PopDataLayer.of(this).close();
  }

  protected async make(makeId: number, count: number): Promise<void> {
    const tab = YXXLHSubContentIndex.GIFT;
    const reply = await playOnTab(this, tab, operation(Operation.MAKE, makeId, count), {
      show: async ({ awards }) => {
        // Not after the show, which the player may cut short by closing the pop-up.
        askAgain(tab);
        if (awards.length === 0) return;
        this.makeAnimate.node.active = true;
        await this.makeAnimate.perform(0);
      },
      refresh: wasAnswered => !wasAnswered && askAgain(tab),
    });
    if (reply?.awards.length) this.close();
  }
}
