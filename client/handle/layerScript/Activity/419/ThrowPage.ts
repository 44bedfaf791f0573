import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { bind, events, Node } from '@game/engine';
import { EventPage } from '../kit/EventPage';
import { Activity419Config, Activity419ViewEnum } from './Act419Data';

const TIP_SECONDS = 1;

/** What the archery and the ring toss share: the rule, the way to more, and the mask behind which something flies. */
export abstract class ThrowPage<Data extends { rule: string }> extends EventPage<Data> {
  p_maks = bind(Node);

  onClickRule(): void {
    open(ViewConstantVals.ACTIVITY_419RUEL, { str: this.data?.rule ?? '' });
  }

  protected gotoTasks(): void {
    events.emit(Activity419Config.SwitchToTag, Activity419ViewEnum.TASK);
  }

  protected hint(text: string, isShielding: boolean): void {
    void ResourceLoadUtil.openTipsSml(text, { time: TIP_SECONDS, isShielding, pos1: Activity419Config.TIPSPOS });
  }
}
