import type { SeasonRoomInfoResp } from '@game/common/proto';
import { bindAll, Label, Node } from '@game/engine';
import { SeasonHallRoom } from './SeasonHallRoom';

/** The page of the seasons that have none of their own. It names the combat power that a room asks for. */
export class seasonHallRoomList extends SeasonHallRoom {
  p_noLimit = bindAll(Node);
  p_limitLb = bindAll(Label);

  protected initView({ rooms }: SeasonRoomInfoResp): void {
    for (const index of Object.values(this._roomNmae)) if (rooms[index]) this.setRoomLimit(index, rooms[index].zhanli);
  }

  private setRoomLimit(index: number, limit: number): void {
    this.p_limitLb[index].string = String(limit);
    this.p_limitLb[index].node.active = limit > 0;
    this.p_noLimit[index].active = limit < 1;
  }
}
