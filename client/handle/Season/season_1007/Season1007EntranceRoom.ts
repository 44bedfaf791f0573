import { RoomPlayEntrance } from '@game/client/handle/Game/roomPlay/RoomPlayEntrance';
import { open } from '@game/client/util/shorthands';
import { Season1007Config } from './Season1007Config';

/** The way to the climb from the season's rooms. */
export class Season1007EntranceRoom extends RoomPlayEntrance {
  clickMainLayer(): void {
    open(Season1007Config.SubViewConfig.SKY);
  }
}
