import type { ActivityMsgBaseLayerComponent } from '@game/client/util/Components/tabs/ActivityMsgBaseLayerComponent';
import type { Request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import type { Award } from '@game/common/proto';
import { EventPage } from '../kit/EventPage';
import { FestivalHub } from './FestivalHub';

/** A page of the dragon-boat festival or of the age of sail. */
export abstract class DWSubContent<Data> extends EventPage<Data> {
  protected hub?: FestivalHub;

  override setData(data: Data, hub?: ActivityMsgBaseLayerComponent): void {
    if (hub instanceof FestivalHub) this.hub = hub;
    super.setData(data);
  }

  /** A claim whose awards show at once. One that brings nothing leaves the page as it is. */
  protected claim<Reply>(request: Request<Reply>): Promise<Reply | null> {
    let isPaid = true;
    return this.play(request, {
      present(awards: readonly Award[]) {
        isPaid = awards.length > 0;
        GameUtil.GetReward(awards);
      },
      refresh: () => {
        if (isPaid) this.refresh();
        this.hub?.refreshRedPoints();
      },
    });
  }
}
