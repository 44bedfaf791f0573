/*
 * Draws the event's ranking as the common rank page does, but gives the first row its own ink.
 */
import type { ActRankItem } from '@game/common/proto';
import type { Node } from '@game/engine';
import { RankListItem } from '@game/client/util/GameLogicCommon/RankListItem';
import { CommonRankPage } from '../kit/CommonRankPage';
import { Activity433SubMsgMap, Activity433ViewEnum } from './Activity433Data';

const WINNER_INK = 0x004caa;

export class Activity433Rank extends CommonRankPage {
  protected page = Activity433SubMsgMap[Activity433ViewEnum.RANK];

  /** The colours of the name and the value in all rows but the first. */
  private inks?: readonly number[];

  /**
   * The original colours are read once, before any label is recoloured. Reading them at each call
   * could pick up WINNER_INK from a node that had served as the first row. Rows after the first
   * are set back explicitly for the same reason.
   */
  protected override showRow(node: Node, record: ActRankItem, index: number): void {
    super.showRow(node, record, index);
    const { p_name, p_score } = node.component(RankListItem);
    const labels = [p_name, p_score].map(label => label.node);
    this.inks ??= labels.map(({ color }) => color);
    for (const [place, label] of labels.entries()) label.color = index === 0 ? WINNER_INK : this.inks[place];
  }
}
