import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import type { PageReply } from '@game/client/util/Components/tabs/ActivityMsgBaseLayerComponent';
import type { Request } from '@game/client/util/Components/turn/request';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { CmdCode } from '@game/common/proto';
import { bind, events, Node } from '@game/engine';
import { EventPage } from '../kit/EventPage';
import { Activity419Config, Activity419ViewEnum } from './Act419Data';

const TIP_SECONDS = 1;

/** What the archery and the ring toss share: the rule, the way to more, and a throw behind a mask. */
export abstract class ThrowPage<Data extends { rule: string }> extends EventPage<Data> {
  p_maks = bind(Node);

  protected abstract override readonly page: PageReply<Data>;
  protected override purchases = [];

  onClickRule(): void {
    if (this.data) open(ViewConstantVals.ACTIVITY_419RUEL, { str: this.data.rule });
  }

  protected gotoTasks(): void {
    events.emit(Activity419Config.SwitchToTag, Activity419ViewEnum.TASK);
  }

  protected hint(text: string, isShielding: boolean): void {
    void ResourceLoadUtil.openTipsSml(text, { time: TIP_SECONDS, isShielding, pos1: Activity419Config.TIPSPOS });
  }

  /** The page and the red points are asked for while the show runs. Gives null when nothing was thrown. */
  protected throwOne<Reply>(throwing: Request<Reply>, show: (reply: NoInfer<Reply>) => unknown): Promise<Reply | null> {
    const ask = () => this.askFor([this.page.cmdCode, CmdCode.FUTU_MAIN_PAGE]);
    let isAsked = false;
    return this.play(throwing, {
      shield: this.p_maks,
      show: reply => {
        ask();
        isAsked = true;
        return show(reply);
      },
      // Unless there was no show. It comes once more when the line has broken, and then must ask again.
      refresh() {
        if (!isAsked) ask();
        isAsked = false;
      },
    });
  }
}
