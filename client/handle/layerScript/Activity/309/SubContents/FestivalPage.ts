import { SubContentComponent } from '@game/client/util/Components/tabs/SubContentComponent';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import type { Request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import type { Award } from '@game/common/proto';
import type { DF2020ActivityLayer } from '../DF2020ActivityLayer';
import type { DF2020SubContent } from '../DF2020ConstantVals';
import { DF2020Utils } from '../DF2020Utils';

const TYPE = 309;

/** A page of the double festival. It watches the shared record, and asks its hub to fill that again. */
export abstract class FestivalPage extends SubContentComponent<DF2020ActivityLayer> {
  protected abstract readonly page: DF2020SubContent;

  protected askAgain(): void {
    void this.context.fecthSubContentData(this.page);
  }

  /**
   * A claim, a draw or an exchange. The page marks by itself what was taken, and asks again only if the reply is lost.
   */
  protected take<Reply>(
    request: Request<Reply>,
    onTaken: () => void,
    present: (awards: readonly Award[], reply: Reply) => void = DF2020Utils.GetReward,
  ): void {
    void playTurn(this, request, {
      present,
      refresh: wasAnswered => {
        if (wasAnswered) onTaken();
        else this.askAgain();
        GameUtil.sendNewRedPointReq(TYPE);
      },
    });
  }
}
