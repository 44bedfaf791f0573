/*
 * Shows the event's ranking through the common rank page, and changes only how a row writes its
 * score.
 */
import type { RankRecord } from '@game/client/util/Components/rows/records';
import { RankListItem } from '@game/client/util/GameLogicCommon/RankListItem';
import { Node } from '@game/engine';
import { CommonRankPage } from '../kit/CommonRankPage';
import { Activity448SubMsgMap, Activity448ViewEnum } from './Activity448Data';

/** The rank of the event, which writes out every digit of a score. */
export class Activity448Rank extends CommonRankPage {
  protected page = Activity448SubMsgMap[Activity448ViewEnum.RANK];

  protected override showRecord(node: Node, record: RankRecord, isOwn: boolean): void {
    super.showRecord(node, record, isOwn);
    // Must follow the super call, so that this plain number is the text that stays.
    node.component(RankListItem).p_score.string = String(record.points);
  }
}
