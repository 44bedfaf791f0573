import { GameUtil } from '@game/client/util/GameUtil';
import { EventPage } from '../Activity/kit/EventPage';

/** A page of the hunt. It shows its awards at once, without the pop-up queue. */
export abstract class ShanHaiSubContent<Data> extends EventPage<Data> {
  protected override present = GameUtil.GetReward;
}
