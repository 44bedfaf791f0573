/*
 * Keeps the server's last reply in data and the room on view in shown, and draws the page from
 * these two. onLoad registers the listener and the row events before it sends the first request.
 * Each reply runs through setData, which updates the tabs and dots and then redraws the current
 * room; a tab click redraws from the stored reply without asking again. Claims from the rows and
 * the box meet in reqReward, whose refresh requests the data anew, so the new states come from the
 * server.
 */
import { awardCountText } from '@game/client/util/amountText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { CheckBoxList } from '@game/client/util/Components/choice/CheckBoxList';
import { TaskStateButton } from '@game/client/util/Components/rows/TaskStateButton';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { GameUtil } from '@game/client/util/GameUtil';
import { ask } from '@game/client/util/shorthands';
import { buildProto, CmdCode } from '@game/common/proto';
import type { LoginServerNQZDYActivityAwardReq, LoginServerNQZDYActivityInfoResp } from '@game/common/proto';
import { bind, bindAll, events, Label, List, Node, ProgressBar, RichText } from '@game/engine';
import { CentrePage } from '../centre/CentrePage';
import { BOX, claimedIn, collectionClaim, hasTaskDue, type RoomEntry } from './collection';
import { NewActivity116Item } from './NewActivity116Item';
import { NewActivityDefine116 } from './NewActivityDefine116';

const { ACT_TYPE, ActEvent, BtnTaskStatus, RewardStatus, ROOM_TYPE } = NewActivityDefine116;
/**
 * Lower limit for the height of the box tip, so that a short award list doesn't shrink its
 * background too far.
 */
const LEAST_BUBBLE_HEIGHT = 61;

/** The fish collection: for each room, fish to catch and a box for catching them all. */
export class NewActivity116 extends CentrePage {
  cboxlist = bind(CheckBoxList);
  redlist = bindAll(Node);
  tasklist = bind(List);
  progress_reward = bind(ProgressBar);
  lb_reward = bind(Label);
  rewardbox = bind(TaskStateButton);
  btn_reward_status = bind(TaskStateButton);
  spr_duihao = bind(Node);
  lbtime = bind(Label);
  richlb_box_tips = bind(RichText);
  spr_box_tips_bg = bind(Node);
  richlb_rule = bind(RichText);
  node_rule = bind(Node);

  private data?: LoginServerNQZDYActivityInfoResp;
  private shown?: RoomEntry;

  private get entries(): RoomEntry[] {
    // Gives an empty list until the first reply, so callers need no check of their own.
    return this.data?.loginServerNQZDYActivityItems ?? [];
  }

  override onLoad(): void {
    this.initCMD();
    this.initEvent();
    this.reqMainInfo();
  }

  clickCheckBoxEvent(_event: unknown, tab: number): void {
    this.switchTag(tab);
    // Closes the tip, whose text belongs to the room just left.
    this.onClickOther();
  }

  renderEvent(node: Node, index: number): void {
    // The list may be drawn without a room on view; then there is no task to give the row.
    if (!this.shown) return;
    const { type, loginServerNQZDYRoomItems: tasks } = this.shown;
    node.component(NewActivity116Item).setData({ type, taskInfo: tasks[index] });
  }

  onClickGetBoxAward(): void {
    // The click counts only while the box can be claimed; in other states it just closes the tip.
    if (this.shown?.allow === RewardStatus.CANGET) this.reqReward({ type: this.shown.type, ...BOX });
    this.onClickOther();
  }

  onClickGreyBox(): void {
    // A box already claimed shows no tip; otherwise each click opens or closes it.
    if (!this.shown || this.shown.allow === RewardStatus.GONE) return;
    this.spr_box_tips_bg.active = !this.spr_box_tips_bg.active;
    this.refreshBoxTips(this.shown);
  }

  onClickOther(): void {
    this.spr_box_tips_bg.active = false;
  }

  onClickRule(): void {
    this.node_rule.active = true;
    this.richlb_rule.string = GameUtil.onGetRichText(this.data?.tips ?? '');
  }

  onClickCloseRule(): void {
    this.node_rule.active = false;
  }

  private initCMD(): void {
    this.listen(CmdCode.LOGIN_SERVER_NQZDY_INFO, buildProto.LoginServerNQZDYActivityInfoResp, this.setData);
  }

  private initEvent(): void {
    events.on(ActEvent.REQ_REWARD_116, this.reqReward, this);
    events.on(ActEvent.CLICK_ITEM_BG116, this.onClickOther, this);
  }

  private reqMainInfo(): void {
    ask(CmdCode.LOGIN_SERVER_NQZDY_INFO);
  }

  private setData(data: LoginServerNQZDYActivityInfoResp): void {
    // Must be read before data is stored, or no reply would count as the first.
    const isFirst = !this.data;
    this.data = data;
    this.refreshUI(isFirst);
    this.switchTag(this.cboxlist.curIndex);
    this.lbtime.string = data.timeStr;
  }

  private entryOf(tab: number): RoomEntry | undefined {
    // If two entries share a name, the last one wins.
    return this.entries.findLast(({ name }) => name === ROOM_TYPE[tab]);
  }

  private refreshUI(isFirst: boolean): void {
    this.cboxlist.itemList.forEach((item, tab) => {
      const entry = this.entryOf(tab);
      // The first reply shows or hides every tab. Later replies can show a tab but not hide one: a
      // room missing from them leaves its tab as it was.
      if (isFirst || entry) item.active = entry !== undefined;
    });
    this.refreshRedPoint();
    const first = this.entries.find(({ name }) => ROOM_TYPE.includes(name));
    // The starting tab is chosen once, so the reply that follows a claim doesn't move the player
    // to another room.
    if (isFirst && first) this.cboxlist.defaultIndex = ROOM_TYPE.indexOf(first.name);
  }

  private refreshRedPoint(): void {
    this.redlist.forEach((dot, tab) => (dot.active = hasTaskDue(this.entryOf(tab))));
  }

  private switchTag(tab: number): void {
    // Falls back to the first entry if the tab has none. This must be set before numItems, since
    // renderEvent takes its tasks from shown; with no entries the list gets 0 rows.
    this.shown = this.entryOf(tab) ?? this.entries.at(0);
    this.tasklist.numItems = this.shown?.loginServerNQZDYRoomItems.length ?? 0;
    if (this.shown) this.refreshBottomReward(this.shown);
  }

  private refreshBottomReward({ allow, loginServerNQZDYRoomItems: tasks }: RoomEntry): void {
    const finished = tasks.filter(({ totalCount, fishCount }) => totalCount >= fishCount).length;
    // The 1 stands in for an empty list and avoids 0/0, which is NaN. Two of four tasks finished
    // gives 0.5.
    this.progress_reward.progress = finished / (tasks.length || 1);
    this.lb_reward.string = `${finished}/${tasks.length}`;
    this.spr_duihao.active = allow === RewardStatus.GONE;
    for (const button of [this.btn_reward_status, this.rewardbox]) button.setTaskSpirteFrame(BtnTaskStatus[allow]);
  }

  private refreshBoxTips({ toolItems }: RoomEntry): void {
    const strBoxTips = toolItems
      .map(({ id, count }) => `${BackpackManager.getPropNameForId(id)}*${awardCountText(id, count)}`)
      .join('\n');
    const { richlb_box_tips: text, spr_box_tips_bg: bubble } = this;
    text.string = `<color=#DFF10A>${strBoxTips}</c>`;
    // The background follows the text but not below the limit: a text height of 40 gives 61 and
    // puts the text at 59, a height of 100 puts it at 98.
    bubble.height = Math.max(text.node.height, LEAST_BUBBLE_HEIGHT);
    text.node.y = bubble.height - 2;
  }

  /**
   * Serves both the box button and the rows' event, so the payload a row emits must have the shape
   * of this request.
   */
  private reqReward(claim: LoginServerNQZDYActivityAwardReq): void {
    void playTurn(this, collectionClaim(claim, claimedIn(this.entries, claim)?.toolItems), {
      refresh: () => {
        this.reqMainInfo();
        GameUtil.sendNewRedPointReq(ACT_TYPE);
      },
    });
  }
}
