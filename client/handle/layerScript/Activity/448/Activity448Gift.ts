/*
 * Lists the packs of activity 448 with how many may still be bought today, giving the shared
 * `PackPage` its slots, text and picture.
 */
import { SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { type CmLibao, type LibaoPage } from '@game/common/proto';
import { bindAll, Node } from '@game/engine';
import { PackPage, packsLeftIn } from '../kit/PackPage';
import { Activity448SubMsgMap, Activity448ViewEnum } from './Activity448Data';

export class Activity448Gift extends PackPage<LibaoPage> {
  p_node = bindAll(Node);

  protected page = Activity448SubMsgMap[Activity448ViewEnum.GIFT];

  protected get slots() {
    return this.p_node;
  }

  protected packsOf(data: LibaoPage) {
    return packsLeftIn(data);
  }

  protected limitText({ limit, bought }: CmLibao) {
    // With a limit of 5 and 2 bought, the text ends in 3/5.
    return `今日剩余购买次数:${limit - bought}/${limit}`;
  }

  protected override pictureOf() {
    return SPECIALSHOPICONPATH.activity448;
  }
}
