/*
 * Lists the accounts that came with the pop-up, keeps the chosen rows in a map and sends their
 * user ids in one request. While the answer is awaited, the choosing face gives way to a progress
 * bar. A refusal, a server error for this command or the end of the patience time brings the
 * choice back, with the chosen rows kept; a success closes the view.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { placeOverScene } from '@game/client/util/views/placeOverScene';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { type AccountMergeInfo, type AccountMergeResp, buildProto, CmdCode } from '@game/common/proto';
import { bind, Button, List, Node, ProgressBar, ScrollView } from '@game/engine';
import { AccountMergeRow } from './AccountMergeRow';

/** The server reports no progress, so the bar just fills in ten seconds. */
const PROGRESS_PER_SECOND = 0.1;
/** The merging face has no way out, so it must not stay for an answer that was lost. */
const PATIENCE_SECONDS = 30;
const TO_END_SECONDS = 0.5;
const NUDGE_SECONDS = 0.1;

/** Lets the player choose which of his other accounts are merged into this one. */
export class AccountMergeScript extends WebsocketComponent {
  p_scrollView = bind(ScrollView);
  p_list = bind(List);
  p_loadingNode = bind(Node);
  p_mergeNode = bind(Node);
  p_loadingProgress = bind(ProgressBar);

  private _accountData: AccountMergeInfo[] = [];
  /** The chosen user ids, by row. */
  private readonly _mergeAccountList = new Map<number, number>();

  override onLoad(): void {
    this.listen(CmdCode.ACCOUNT_MERGE_DO_MERGE, buildProto.AccountMergeResp, this.onMerged);
    // The error message can concern other commands too, so it ends the wait only when it names the
    // merge.
    this.listen(CmdCode.SERVER_ERROR, buildProto.ErrorMsg, ({ cmd }) => {
      if (cmd === CmdCode.ACCOUNT_MERGE_DO_MERGE) this.showChoice();
    });
    // The rows are drawn by index into this array, so it is filled before the list learns its
    // length.
    this._accountData = PopDataLayer.of(this, ViewConstantVals.ACCOUNTMERGEVIEW).data ?? [];
    this.p_list.numItems = this._accountData.length;
    placeOverScene(this);
  }

  override update(dt: number): void {
    const bar = this.p_loadingProgress;
    // A frame of 0.5 seconds adds 0.05, and the cap keeps the bar at 1 after ten seconds. This
    // also runs while the bar is hidden, which is why each request starts it again from 0.
    if (bar.progress < 1) bar.progress = Math.min(1, bar.progress + PROGRESS_PER_SECOND * dt);
  }

  renderEvent(row: Node, index: number): void {
    const { avatar, nickname } = this._accountData[index];
    const fields = row.component(AccountMergeRow);
    GameUtil.newLoadHead(this, fields.head, avatar);
    fields.nickname.string = nickname;
    fields.chosenMark.active = this._mergeAccountList.has(index);
    GameUtil.setButtonClickEvent<AccountMergeScript>(row.getOrAddComponent(Button), this, 'btnClick', `${index}`);
  }

  btnClick(_: unknown, row: string): void {
    const index = Number(row);
    // A click toggles the row: `delete` returns false when the row wasn't chosen, and only then is
    // it added. Clicks on rows 0, 1 and 0 leave row 1 alone.
    if (!this._mergeAccountList.delete(index)) this._mergeAccountList.set(index, this._accountData[index].userId);
    this.p_list.updateItem(index);
  }

  onClickMerge(): void {
    // User ids 7 and 9 become "7,9", in the order in which they were chosen. With no row chosen
    // the text is empty and nothing is sent.
    const userIds = [...this._mergeAccountList.values()].join(',');
    if (!userIds) return;
    this.sendLoginMsg(CmdCode.ACCOUNT_MERGE_DO_MERGE, buildProto.AccountMergeReq, { userIds });
    this.p_loadingProgress.progress = 0;
    this.showMerging(true);
    // The method itself is scheduled, not a wrapper, so that `showChoice` can cancel it by the
    // same reference.
    this.scheduleOnce(this.showChoice, PATIENCE_SECONDS);
  }

  onClickClose(): void {
    PopDataLayer.of(this).close();
  }

  onClickLeft(): void {
    this.p_scrollView.scrollToLeft(TO_END_SECONDS);
  }

  onClickRight(): void {
    this.p_scrollView.scrollToRight(TO_END_SECONDS);
  }

  setScrollOffSet(distance: number): void {
    this.p_scrollView.scrollToOffset({ x: this.p_scrollView.offset.x + distance }, NUDGE_SECONDS);
  }

  private onMerged({ code, msg }: AccountMergeResp): void {
    void ResourceLoadUtil.openTips({ str: msg, okCall: () => GameUtil.loginOut(), cannel: true });
    if (code === 0) this.onClickClose();
    else this.showChoice();
  }

  private showChoice(): void {
    // An early refusal must also end the wait. Otherwise, after a refusal at 5 seconds and a new
    // request at 10, the old timer would bring the choice back only 20 seconds into the new wait.
    this.unschedule(this.showChoice);
    this.showMerging(false);
  }

  private showMerging(isMerging: boolean): void {
    this.p_loadingNode.active = isMerging;
    this.p_mergeNode.active = !isMerging;
  }
}
