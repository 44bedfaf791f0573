/*
 * Gives SeasonPlayEntrance the two settings it works with here, the status command with its reply
 * type and the main view, and adds no behaviour.
 */
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import { SeasonPlayEntrance } from '../plays/SeasonPlayEntrance';

/** The panel of the three visits. */
export class season3SgmlEntrance extends SeasonPlayEntrance {
  protected readonly status = { cmd: CmdCode.SEASON_SGML_SCORE, reply: buildProto.SeasonSgmlScoreResp };
  protected readonly mainView = ViewConstantVals.SEASON_3_SGMLMAIN;
}
