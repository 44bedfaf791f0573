/*
 * Shows who has struck most, with points shortened and each share of the pool as a percentage.
 * RankPage gets the rows and the player's own record from the overrides; showRecord then fills
 * both kinds through the same row component.
 */
import { RankListItem } from '@game/client/util/GameLogicCommon/RankListItem';
import { buildProto, CmdCode, type JinQiu6RankPage, type JinQiuRank } from '@game/common/proto';
import { bind, Node } from '@game/engine';
import { RankPage } from '../kit/RankPage';

/** Such as 12.34万, from a hundred thousand on. */
export const scoreText = (points: number): string =>
  points < 100_000 ? `${points}` : `${Math.floor(points / 100) / 100}万`;

/** A share of the prize pool. */
export const shareText = (share: number): string => (share === 0 ? '' : `${Math.round(100 * share)}%`);

/** Who has struck the tree most often shares the prize pool out. */
export class Activity409RankView extends RankPage<JinQiu6RankPage, JinQiuRank> {
  p_myItem = bind(Node);

  protected page = { cmdCode: CmdCode.JIN_QIU6_RANK_PAGE, resp: buildProto.JinQiu6RankPage };

  protected get ownLine() {
    return this.p_myItem;
  }

  protected rowsOf({ rankList }: JinQiu6RankPage) {
    return rankList;
  }

  protected ownOf({ myRank }: JinQiu6RankPage) {
    return myRank;
  }

  protected override showRecord(node: Node, record: JinQiuRank, isOwn: boolean): void {
    const { rank, points, nickname: name, awards: award } = record;
    // A share of 0.29 gives '29%', and zero gives no text at all.
    const percentage = shareText(record.percentage);
    const row = node.component(RankListItem);
    row.bW = true;
    // The two calls order their arguments differently: rank comes before points here, but after
    // name and points in setInfo.
    if (isOwn) row.refreshMyInfo(rank, points, { name, award, percentage });
    else row.setInfo(name, points, rank, null, award, { percentage });
    // Comes last, so the short form is what stays in the label. 123456 points are cut to 1234
    // hundreds and read 12.34万, never rounded up.
    row.p_score.string = scoreText(points);
  }
}
