/*
 * Reuses the rank page of activity 314, fed by this activity's rank command and reply.
 */
import { DWRankLayer } from '../314/DWRankLayer';
import { VoyageTimesSubContentIndex, VoyageTimesSubMsgMap } from './VoyageTimesConstanVals';

export class VoyageTimesDWRankLayer extends DWRankLayer {
  protected override page = VoyageTimesSubMsgMap[VoyageTimesSubContentIndex.Rank];
}
