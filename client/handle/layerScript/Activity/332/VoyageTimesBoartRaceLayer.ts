/*
 * Reuses the boat race of activity 314 with this activity's own messages. The base class keeps the
 * behaviour, while the page, the rowing request and the claim request are replaced here. A claim
 * is identified by its stage shift and type together, so both travel in the request.
 */
import { request } from '@game/client/util/Components/turn/request';
import { buildProto, CmdCode } from '@game/common/proto';
import { BoartRaceLayer } from '../314/BoartRaceLayer';
import { VoyageTimesSubContentIndex, VoyageTimesSubMsgMap } from './VoyageTimesConstanVals';

export class VoyageTimesBoartRaceLayer extends BoartRaceLayer {
  protected override page = VoyageTimesSubMsgMap[VoyageTimesSubContentIndex.boartRace];
  protected override rowing = request(CmdCode.VOYAGE_TIMES_JING_DU_BOWING, buildProto.VoyageTimesJingDuRowingResp);

  protected override claimOf(stageShift: number, type: number) {
    return request(
      CmdCode.VOYAGE_TIMES_JING_DU_GET_AWARD,
      buildProto.VoyageTimesJingDuGetAwardResp,
      buildProto.VoyageTimesJingDuGetAwardReq,
      { stageShift, type },
    );
  }
}
