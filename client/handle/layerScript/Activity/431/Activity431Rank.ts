/*
 * Shows a ranking with a countdown and marks its leading rows while time is left. The page's
 * answer sets the clock in initView, and showRecord reads the same remaining seconds from
 * this.data for its rows. The player's own row also gets a medal if there is one for its rank.
 */
import { PlainRankPage } from '@game/client/handle/layerScript/Activity/kit/StandingRankPage';
import { RankListItem } from '@game/client/util/GameLogicCommon/RankListItem';
import { converCutDownToDHMS } from '@game/client/util/math/time';
import { type ActRankPage, buildProto, CmdCode } from '@game/common/proto';
import { bind, Label, Node } from '@game/engine';

const FIGHTERS = 16;

/** The first sixteen are marked while the ranking runs. */
export class Activity431Rank extends PlainRankPage<ActRankPage> {
  /** What is left of the ranking's time. */
  p_stimeLb = bind(Label);
  /** Shown while it runs. */
  p_hideNode = bind(Node);

  protected page = { cmdCode: CmdCode.JQCZ_RANK_PAGE, resp: buildProto.ActRankPage };

  protected override initView(data: ActRankPage): void {
    super.initView(data);
    this.p_hideNode.active = data.remainSeconds > 0;
    this.p_stimeLb.string = '';
    if (data.remainSeconds > 0)
      this.countDown(data.remainSeconds, left => (this.p_stimeLb.string = `(剩余:${converCutDownToDHMS(left)})`));
  }

  protected override showRecord(node: Node, record: ActRankPage['rankList'][number], isOwn: boolean): void {
    super.showRecord(node, record, isOwn);
    const { rank } = record;
    const isRunning = (this.data?.remainSeconds ?? 0) > 0;
    // With FIGHTERS at 16, ranks 1 to 16 are marked; rank 0 and rank 17 are not.
    node.get('16').active = isRunning && rank > 0 && rank <= FIGHTERS;
    if (isOwn) showMedal(node.component(RankListItem), rank);
  }
}

function showMedal(line: RankListItem, rank: number): void {
  // Ranks count from 1 and icons from 0, so rank 1 takes entry 0. Rank 0 or a rank past the last
  // icon finds undefined, and the line stays as it was.
  const medal = line.p_rankIconSpAry[rank - 1];
  if (!medal || !line.p_rankIcon) return;
  line.p_rankIcon.spriteFrame = medal;
  line.setRankIconAndLb(true);
}
