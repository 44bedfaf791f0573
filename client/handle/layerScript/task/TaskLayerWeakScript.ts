/*
 * Fills the page of the week's awards from one server reply and lets the player claim its
 * milestones. Enabling the page asks for the data; the reply is kept in `_data` before the lists
 * get their lengths, since the row callbacks look up their entry there by index. A tap on a row
 * finds its milestone by the row's place in the list. After a claim the pages are asked for again,
 * so the screen changes only by way of the same reply.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { GameTaskCommonState, SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ask } from '@game/client/util/shorthands';
import { type Award, buildProto, CmdCode, type HallTaskWeekPageResp } from '@game/common/proto';
import { bind, type ClickEvent, Label, List, Node } from '@game/engine';
import { PropFrameScript } from '../bag/PropFrameScript';
import { sendGetActivityAward } from './boxClaims';
import { TaskHallGift } from './TaskHallGift';
import { TaskWeekRow } from './TaskWeekRow';

/** The week's milestones, whose better awards the sea king's pack unlocks. */
export class TaskLayerWeakScript extends WebsocketComponent {
  p_itemList = bind(List);
  p_awardList = bind(List);
  p_weekActivtyLb = bind(Label);
  p_getAwardLb = bind(Label);
  p_buyBtn = bind(Node);
  p_tagList = bind(TagList);
  giftView = bind(TaskHallGift);

  private _data?: HallTaskWeekPageResp;
  private _libaoInfo?: { awards: readonly Award[] } | null;

  override onLoad(): void {
    this.listen(CmdCode.HALL_TASK_WEEK_PAGE, buildProto.HallTaskWeekPageResp, this.reciveMain);
  }

  override onEnable(): void {
    ask(CmdCode.HALL_TASK_WEEK_PAGE);
  }

  itemCallBack(row: Node, index: number): void {
    if (this._data) row.component(TaskWeekRow).show(this._data.tasks[index]);
  }

  awardCallBack(cell: Node, index: number): void {
    const award = this._libaoInfo?.awards[index];
    if (award) cell.get('propFrame', PropFrameScript).onSetProp(award.id, award.count, 0.5);
  }

  onGetClick({ target }: ClickEvent): void {
    const milestone = this._data?.tasks[this.p_itemList.indexOf(target)];
    if (!milestone) return;
    // Either state is enough for a claim, and KLJ is tested before WWC. So a milestone with status
    // YLJ and haiWangStatus KLJ still sends a claim, and one with YLJ in both does nothing.
    const states = [milestone.status, milestone.haiWangStatus];
    const refresh = () => ask(CmdCode.HALL_TASK_PAGE, CmdCode.HALL_TASK_MAIN_PAGE, CmdCode.HALL_TASK_WEEK_PAGE);
    if (states.includes(GameTaskCommonState.KLJ))
      sendGetActivityAward(this, { activity: milestone.needActs, isWeek: 1 }, refresh);
    else if (states.includes(GameTaskCommonState.WWC)) this.p_tagList.setTag(0);
  }

  private reciveMain(data: HallTaskWeekPageResp): void {
    this._data = data;
    this.refreshInfo(data);
    this.setGiftViewByState(data);
  }

  private refreshInfo({ liBaoId, liBaoDone, weekActs, leiJiDesc, tasks }: HallTaskWeekPageResp): void {
    const img = SPECIALSHOPICONPATH.haiwangling;
    GameUtil.setBuyPackgeGiftBtnB(this.p_buyBtn, liBaoId, { currentBuyCnt: liBaoDone, maxBuyCnt: 1, img });
    this.p_weekActivtyLb.string = `${weekActs}`;
    this.p_getAwardLb.string = leiJiDesc;
    this.p_itemList.numItems = tasks.length;
    // Must be set before the award list gets its length, because awardCallBack takes its award
    // from here. Without pack info the length is 0.
    this._libaoInfo = GameUtil.getGiftPackPropInfo(liBaoId);
    this.p_awardList.numItems = this._libaoInfo?.awards.length ?? 0;
  }

  /** The panel opens by itself once, and stays until the player closes it or has bought the pack. */
  private setGiftViewByState({ liBaoId, liBaoDone, ptView, zzView }: HallTaskWeekPageResp): void {
    const panel = this.giftView;
    if (liBaoDone > 0) panel.node.active = false;
    else if (!panel.IsInitGift) {
      panel.node.active = true;
      panel.initGiftView(liBaoId, ptView, zzView);
    }
  }
}
