/*
 * Shows a task list and, beside it, an exchange of token pieces for a token. TaskPage takes the
 * rows and the claim request from the overrides here. The exchange part is drawn by
 * initExchangeInfo, which runs both for a whole page and for the reply to an exchange.
 */
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { newTaskItem } from '@game/client/util/Components/rows/newTaskItem';
import { request } from '@game/client/util/Components/turn/request';
import { getNumStrKeepPointTwo } from '@game/client/util/math/amounts';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { props } from '@game/common/props/activity408';
import { buildProto, CmdCode, type ShenHaiTanXianTokenPageResp } from '@game/common/proto';
import { bind, Node } from '@game/engine';
import { type Task, TaskPage } from '../kit/TaskPage';
import { Activity408Data, isShowEnoughTips } from './Activity408Data';

/**
 * The page and the exchange reply both carry these two counts, so one method can draw from either.
 */
type Pieces = Pick<ShenHaiTanXianTokenPageResp, 'smallTokenPieces' | 'smallTokenNeed'>;

const INKS = { content: '#c24d1a', num: '#c24d1a' };

/** Tasks that pay tokens, and pieces that make one. */
export class Activity_408_token extends TaskPage<ShenHaiTanXianTokenPageResp> {
  unEnoughTips = bind(Node);
  redPoint = bind(Node);
  /** The pieces, and what they make. */
  award_1 = bind(AwardIconComponent);
  award_2 = bind(AwardIconComponent);

  protected page = { cmdCode: CmdCode.SHTX_TOKEN_PAGE, resp: buildProto.ShenHaiTanXianTokenPageResp };
  /**
   * Holds the main page's command besides this page's own, for the base class to use after a turn.
   */
  protected override afterTurn = [CmdCode.SHTX_TOKEN_PAGE, CmdCode.SHTX_MAIN_PAGE];

  override onLoad(): void {
    super.onLoad();
    void isShowEnoughTips(this.unEnoughTips, PopDataLayer.of(this, Activity408Data.tokenView).data);
  }

  clickExchangeCb(): void {
    // The reply brings the new counts itself, so the pieces are redrawn from it and not from a
    // page asked for later.
    void this.play(request(CmdCode.SHTX_TOKEN_COMPOSE, buildProto.ShenHaiTanXiaTokenComposeResp), {
      show: reply => this.initExchangeInfo(reply),
    });
  }

  protected rowsOf({ tasks }: ShenHaiTanXianTokenPageResp) {
    return tasks;
  }

  protected claimOf({ taskId }: Task) {
    return request(
      CmdCode.SHTX_TOKEN_TASK_AWARD,
      buildProto.ShenHaiTanXianTaskAwardResp,
      buildProto.ShenHaiTanXianTaskAwardResq,
      { taskId },
    );
  }

  protected override initView(page: ShenHaiTanXianTokenPageResp): void {
    super.initView(page);
    this.initExchangeInfo(page);
  }

  protected override showRow(node: Node, task: Task, index: number): void {
    // Set before super.showRow, so that the colours are in place when the row is filled.
    node.component(newTaskItem).RichTextColorConfig = INKS;
    super.showRow(node, task, index);
  }

  private initExchangeInfo({ smallTokenPieces: pieces, smallTokenNeed: need }: Pieces): void {
    // Twelve pieces where ten are needed read '12/10'; after one exchange the same text is '2/10'.
    const text = [pieces, need].map(count => getNumStrKeepPointTwo(count)).join('/');
    this.award_1.setIconCustomCount(props.SMALL_TOKEN_PIECE.id, text);
    this.award_2.setIconCustomCount(props.SMALL_TOKEN.id, '');
    // Just enough is enough: 10 of 10 lights the dot, 9 of 10 puts it out.
    this.redPoint.active = pieces >= need;
  }
}
