import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import { SeasonPlayEntrance } from '../plays/SeasonPlayEntrance';

/** The panel of the drinks with the tiger slayer. */
export class season2DrinkEntrance extends SeasonPlayEntrance {
  protected readonly status = { cmd: CmdCode.SEASON_XZDY_ROOM_RP, reply: buildProto.XzdyRpResp };
  protected readonly mainView = ViewConstantVals.SEASON_2_DRINK;
}
