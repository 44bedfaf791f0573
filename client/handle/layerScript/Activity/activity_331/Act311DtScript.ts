import { GameUtil } from '@game/client/util/GameUtil';
import { ActivityAdComponent } from '../ActivityAdComponent';

/** The activity centre's page of the prizes for firing. Its button leads to a room. */
export class Act311DtScript extends ActivityAdComponent {
  clickEvent(): void {
    GameUtil.queryGameRoomReCommend(true);
  }
}
