/*
 * Fills the slots with tomorrow's free props and writes how many hours are left until then.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import type { ThreefoldSail } from '@game/common/proto';
import { bind, bindAll, Node, Prefab, RichText } from '@game/engine';
import { PropFrameScript } from '../../bag/PropFrameScript';
import { addRow } from '../centre/addRow';
import { DAY_MINUTES } from './phases';

/** What tomorrow brings for free. */
export class Activity218giftAwardScript extends ResourceKeepComponent {
  timeRich = bind(RichText);
  awardNode = bindAll(Node);
  itemPre = bind(Prefab);

  show({ tomorrowAward, tomorrowLeftMinutes, timeLeftMinutes }: ThreefoldSail): void {
    // Each award goes into the slot of the same index, so those beyond the last slot are dropped.
    tomorrowAward
      .slice(0, this.awardNode.length)
      .forEach(({ id, count }, slot) =>
        addRow(this.awardNode[slot], this.itemPre, PropFrameScript).onSetProp(id, count, 0.9),
      );
    // Rounded down: 150 minutes read as 2 hours, and anything under 60 as 0.
    const hours = Math.floor(tomorrowLeftMinutes / 60);
    // Only the distance counts, not its sign; exactly one day already gives the ending words.
    const outlook = Math.abs(timeLeftMinutes) > DAY_MINUTES ? '免费拿全部' : '结束';
    this.timeRich.string = `<color=#0b518d>(</color><color=#a81c12>${hours}小时后</c><color=#0b518d> ${outlook})</color>`;
  }
}
