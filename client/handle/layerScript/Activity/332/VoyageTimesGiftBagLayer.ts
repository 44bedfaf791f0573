/*
 * Reuses the gift bag page of activity 314, replacing just the page message and the picture with
 * this activity's own.
 */
import { SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { GiftBagLayer } from '../314/GiftBagLayer';
import { VoyageTimesSubContentIndex, VoyageTimesSubMsgMap } from './VoyageTimesConstanVals';

export class VoyageTimesGiftBagLayer extends GiftBagLayer {
  protected override page = VoyageTimesSubMsgMap[VoyageTimesSubContentIndex.giftBag];
  protected override picture = SPECIALSHOPICONPATH.hanghaishidai;
}
