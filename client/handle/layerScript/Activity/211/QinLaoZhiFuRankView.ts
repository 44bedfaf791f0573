/*
 * Shows three tabs, for the rank, the prizes and the rules, and passes each server reply to the
 * script on that tab's node. Opening the view asks for the first rank page, and later pages are
 * asked for by the event from the score list. Prizes and rules are asked for each time their tab
 * is selected. The player's own row starts from the data given on opening and follows the pages in
 * which the player appears.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import {
  type AwardsResp,
  buildProto,
  CmdCode,
  type PlanterRank,
  type PlayRulesResp,
  type ScoreRankResp,
} from '@game/common/proto';
import { bind, bindAll, events, Label, Node, Sprite, SpriteFrame, Toggle } from '@game/engine';
import { QinLaoZhiFuRankRewardScript } from './QinLaoZhiFuRankRewardScript';
import { QinLaoZhiFuRankRuleScript } from './QinLaoZhiFuRankRuleScript';
import { QinLaoZhiFuRankScoreScript } from './QinLaoZhiFuRankScoreScript';

/**
 * The numbers are positions in TABS, in the toggles, in the button sprites and in the content
 * nodes, so all of these have to keep one order.
 */
const vType = { rank: 0, reward: 1, rule: 2 };

export interface RankOpening {
  vType?: keyof typeof vType;
  myRankInfo: PlanterRank | null;
}

const POINTS_TIP = '活动结束后,无法再获得积分;若积分相同,先达到该积分的玩家排名靠前';
const TABS = [
  { tip: POINTS_TIP },
  { tip: '奖品在活动结束后,系统将通过邮箱自动发送,请注意查收', cmd: CmdCode.LABOUR_DAY_AWARDS },
  { tip: POINTS_TIP, cmd: CmdCode.LABOUR_DAY_PLAY_RULES },
];

/** The planting's rank, its prizes and the rules. */
export class QinLaoZhiFuRankView extends WebsocketComponent {
  lb_tips = bind(Label);
  check_box_list = bindAll(Toggle);
  spr_btn_list = bindAll(Sprite);
  /** Normal, and selected. */
  spr_frame_list = bindAll(SpriteFrame);
  pre_content_list = bindAll(Node);

  private pageNumber = 0;
  private rankData?: ScoreRankResp;
  /** As the view was told at first, and then as the list has it, which moves while the view is open. */
  private myRankInfo: PlanterRank | null = null;

  private get view() {
    return PopDataLayer.of(this, ViewConstantVals.QINLAOZHIFURANKVIEW);
  }

  override onLoad(): void {
    this.listen(CmdCode.LABOUR_DAY_RANK, buildProto.ScoreRankResp, this.queryRankResp);
    this.listen(CmdCode.LABOUR_DAY_AWARDS, buildProto.AwardsResp, this.queryRewardResp);
    this.listen(CmdCode.LABOUR_DAY_PLAY_RULES, buildProto.PlayRulesResp, this.queryRuleResp);
    events.on(ConstantVals.QINLAOZHIFU_REQ_SCORE_NEXT_PAGE, this.reqQueryRankScoreNextPage, this);
  }

  override start(): void {
    this.myRankInfo = this.view.data.myRankInfo;
    this.selectCheckBox(vType[this.view.data.vType ?? 'rank']);
    // Asked for whichever tab is opened, since the rank tab has no command of its own in TABS.
    this.reqQueryRankScoreNextPage();
  }

  onCheckBoxEvent(_toggle: Toggle, tab: string): void {
    this.selectCheckBox(Number(tab));
  }

  onClickBtnClose(): void {
    this.view.close();
  }

  private selectCheckBox(tab: number): void {
    this.check_box_list.forEach((toggle, index) => {
      toggle.isChecked = this.pre_content_list[index].active = index === tab;
      // Number(true) is 1, the selected frame, and Number(false) is 0, the normal one.
      this.spr_btn_list[index].spriteFrame = this.spr_frame_list[Number(index === tab)];
    });
    const { tip, cmd } = TABS[tab];
    this.lb_tips.string = tip;
    if (cmd) this.sendLoginMsg(cmd);
  }

  private reqQueryRankScoreNextPage(): void {
    const pageNumber = ++this.pageNumber;
    // Before the first reply there is no rankData and the request goes out. Once a reply's
    // currentPage is above its totalPages nothing is sent, so the score list gets no answer and
    // stays locked.
    if (this.rankData && this.rankData.currentPage > this.rankData.totalPages) return;
    this.sendLoginMsg(CmdCode.LABOUR_DAY_RANK, buildProto.ScoreRankReq, { pageNumber });
  }

  private queryRewardResp({ awardList }: AwardsResp): void {
    this.pre_content_list[vType.reward].component(QinLaoZhiFuRankRewardScript).setData(awardList);
  }

  private queryRuleResp({ playRules }: PlayRulesResp): void {
    this.pre_content_list[vType.rule].component(QinLaoZhiFuRankRuleScript).setData(playRules);
  }

  private queryRankResp(reply: ScoreRankResp): void {
    this.rankData = reply;
    const page = this.pre_content_list[vType.rank].component(QinLaoZhiFuRankScoreScript);
    page.setData(reply);
    // Most pages need not contain the player, and then the last known row is kept. It is null for
    // a player who had none on opening and has not appeared since.
    this.myRankInfo = reply.rankList.find(({ userId }) => userId === GameUtil.userInfo.dwUserID) ?? this.myRankInfo;
    if (this.myRankInfo) page.setMyData(this.myRankInfo);
  }
}
