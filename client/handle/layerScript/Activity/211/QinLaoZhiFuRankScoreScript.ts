/*
 * Builds the rank as lines named by their place, a page at a time. Reaching the end of the scroll
 * view sets a lock and emits a global event, and the lock stays until setData brings the next
 * page. setMyData fills a separate row for the player and does not touch the lock.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { addComma } from '@game/client/util/math/amounts';
import type { PlanterRank, ScoreRankResp } from '@game/common/proto';
import { bind, Component, events, Label, Layout, Prefab, ScrollView } from '@game/engine';
import { placeText } from './planting';
import { QinLaoZhiFuRankScoreLineScript } from './QinLaoZhiFuRankScoreLineScript';

const OWN_COLOR = 0x810101;

function paint(color: number, ...labels: Label[]): void {
  for (const { node } of labels) node.color = color;
}

/** The rank, which grows by a page when it is scrolled to its end. */
export class QinLaoZhiFuRankScoreScript extends Component {
  lb_my_no = bind(Label);
  lb_my_name = bind(Label);
  lb_my_score = bind(Label);
  scrollview = bind(ScrollView);
  lay_content = bind(Layout);
  pre_rank_line = bind(Prefab);

  private scrollViewLock = false;
  /**
   * The colour a fresh line has before any painting, taken once from the first line shown.
   */
  private plainColor?: number;

  override onLoad(): void {
    this.scrollview.node.on('endReached', this.onScrollViewEvent, this);
  }

  setData({ rankList }: ScoreRankResp): void {
    for (const entry of rankList) this.showLine(entry);
    this.lay_content.updateLayout();
    // An empty page opens the lock as well.
    this.operationScrollViewLock('set', false);
  }

  setMyData({ rank, nickname, score }: PlanterRank): void {
    paint(OWN_COLOR, this.lb_my_no, this.lb_my_name, this.lb_my_score);
    this.lb_my_no.string = placeText(rank);
    this.lb_my_name.string = nickname;
    this.lb_my_score.string = addComma(score);
  }

  private operationScrollViewLock(operation: 'get' | 'set', isLocked = false): boolean {
    if (operation === 'set') this.scrollViewLock = isLocked;
    return this.scrollViewLock;
  }

  private showLine({ rank, userId, nickname, score }: PlanterRank): void {
    const { node } = this.lay_content;
    // A place that is already listed keeps its line and gets new contents, so a page that arrives
    // twice adds no duplicates.
    const line = node.child(`${rank}`) ?? node.addChild(this.pre_rank_line.instantiate());
    line.name = `${rank}`;
    const { lb_no, lb_name, lb_score } = line.component(QinLaoZhiFuRankScoreLineScript);
    lb_no.string = `${rank}`;
    lb_name.string = nickname;
    // Works on the label itself, so the name has to be in it by now.
    GameUtil.onDealNickNameAddStar(lb_name);
    lb_score.string = `${score}`;
    // The place may have been the player's own the last time.
    const plain = (this.plainColor ??= lb_no.node.color);
    paint(userId === GameUtil.userInfo.dwUserID ? OWN_COLOR : plain, lb_no, lb_name, lb_score);
  }

  private onScrollViewEvent(): void {
    // The end can be reached several times before the reply comes, and each event would ask for
    // one more page.
    if (this.operationScrollViewLock('get')) return;
    this.operationScrollViewLock('set', true);
    events.emit(ConstantVals.QINLAOZHIFU_REQ_SCORE_NEXT_PAGE);
  }
}
