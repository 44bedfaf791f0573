/*
 * Names the request whose reply feeds the base panel's score and red point, and the view that a
 * click on the panel opens.
 */
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import { SeasonPlayEntrance } from '../plays/SeasonPlayEntrance';

/** The panel of the prayers at the temple. */
export class praysGiftEntrance extends SeasonPlayEntrance {
  protected readonly status = { cmd: CmdCode.SEASON_YUMIAO_RP, reply: buildProto.YueMiaoRpResp };
  protected readonly mainView = ViewConstantVals.SEASON_1_PRAYSGIFT;
}
