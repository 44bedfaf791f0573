/*
 * Fits the gift tab of activity 442 to PackPage, which gets its nodes, packs, limit text and
 * picture from the members here.
 */
import { SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { type CmLibao, type CmLibaoPage } from '@game/common/proto';
import { bindAll, Node } from '@game/engine';
import { PackPage } from '../kit/PackPage';
import { Activity442SubMsgMap, Activity442ViewEnum } from './Activity442Data';

export class Activity442Gift extends PackPage<CmLibaoPage> {
  p_node = bindAll(Node);

  protected page = Activity442SubMsgMap[Activity442ViewEnum.GIFT];

  protected get slots() {
    return this.p_node;
  }

  protected packsOf({ libaos }: CmLibaoPage) {
    return libaos;
  }

  protected limitText({ limit, bought }: CmLibao) {
    // Counts down what may still be bought: 2 bought of 5 gives 3/5.
    return `${limit - bought}/${limit}`;
  }

  protected override pictureOf() {
    return SPECIALSHOPICONPATH.activity442;
  }
}
