/*
 * Shows the club's record, a notice and a growing list of members, and opens the views for
 * donating, managing, requests and quitting. The record fills the labels and decides which buttons
 * the player gets. Member pages are asked for through the pager and gathered in one array from
 * which the rows are drawn. Two global flags steer the answers: one says that the membership has
 * changed and the list must start over, the other that the management view is open and this list
 * should stay as it is.
 */
import { ensureChildren } from '@game/client/util/pure/nodes';
import { amountText } from '@game/client/util/amountText';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { addComma } from '@game/client/util/math/amounts';
import { withoutMarks } from '@game/client/util/PropmultManager';
import { isOn, open, tell } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import type { LabourUnionInfo, LabourUnionInfoMemberItem, LabourUnionInfoMemberItemResp } from '@game/common/proto';
import { bind, Button, EditBox, Label, Node, Prefab, ScrollView, Sprite } from '@game/engine';
import { ClubView } from '../ClubView';
import { Pager } from '../lists';
import { ClubManageItemScript } from '../office/ClubManageItemScript';
import { levelBadge } from './ClubUpgradeItemScript';

const FIXED_NOTICE = '欢迎来到我的俱乐部，希望大家在这里玩的开心，生活幸福美满!';

/** The main view's page with the club's record, its notice and its members. */
export class ClubInfoPage extends ClubView {
  page = bind(Node);
  badgeSp = bind(Sprite);
  clubNameLab = bind(Label);
  clubLevelLab = bind(Label);
  clubIDLab = bind(Label);
  clubMasterLab = bind(Label);
  clubActiveLab = bind(Label);
  clubScoreLab = bind(Label);
  clubTipsLab = bind(Label);
  clubTipsEdit = bind(EditBox);
  editBtn = bind(Node);
  memberScroll = bind(ScrollView);
  memberItemLay = bind(Node);
  memberItemPre = bind(Prefab);
  managerBtn = bind(Node);
  applyBtn = bind(Node);
  quitBtn = bind(Node);
  activeTipNode = bind(Node);
  p_inComeBtn = bind(Button);

  /**
   * Whether the player is the chairman, as of the latest record; the main view passes it on to the
   * upgrade page.
   */
  _bMaster = false;
  /** What newcomers read in the list of clubs, and where the editor begins. */
  private notice = '';
  private _masterID = 0;
  private _bFastJoin = false;
  /** The number of member pages. */
  private _totalLen = 0;
  /**
   * The members of the pages received so far; the row at an index shows the member at the same
   * index.
   */
  private members: LabourUnionInfoMemberItem[] = [];
  /**
   * After a member change the request is for page 1, whatever page the pager is at, because the
   * old pages no longer fit together. The club id is read back from the label that showRecord
   * fills.
   */
  private readonly pager = new Pager(page =>
    this.sendLoginMsg(CmdCode.GET_LABOUR_UNION_MEMBERS, buildProto.LabourUnionInfoMemberItemReq, {
      ...page,
      index: GameUtil._bClubMemberChange ? 1 : page.index,
      LabourUnionId: Number(this.clubIDLab.string),
    }),
  );

  override onLoad(): void {
    this.listen(CmdCode.GET_LABOUR_UNION, buildProto.LabourUnionInfo, this.showRecord);
    this.listen(CmdCode.GET_LABOUR_UNION_MEMBERS, buildProto.LabourUnionInfoMemberItemResp, this.showMembers);
    this.memberScroll.node.on('endReached', this.askMoreMembers, this);
    this.p_inComeBtn.node.active = isOn(ConstantVals.feature_clubInCome);
  }

  enter(): void {
    this.closePanels();
    this.showFixedNotice();
    this.askMembers();
    // The record brings the current notice, which the editor begins with, and tells whether the
    // player is still the chairman.
    this.askAndWait(CmdCode.GET_LABOUR_UNION);
  }

  leave(): void {
    // Sets the pager back as well, so the next enter does not go on from a later page.
    this.emptyList();
    GameUtil._bClubManageOpen = false;
  }

  /**
   * The page greets with a fixed text. A notice that the chairman writes here stays in sight until the next greeting.
   */
  showFixedNotice(): void {
    this.clubTipsLab.string = FIXED_NOTICE;
  }

  askMembers(): void {
    this.pager.askCurrent();
  }

  /** Pressed again, it saves what was written: not every keyboard sends the return key. */
  onClickEdit(): void {
    const { node, string } = this.clubTipsEdit;
    // A first press finds the editor hidden and opens it. A second press with changed text submits
    // it; with unchanged text it falls through and merely loads the notice again.
    if (node.active && string !== this.notice) return this.clubTipsEdit.submit();
    this.showEditor(true);
    this.clubTipsEdit.string = this.notice;
    this.clubTipsEdit.focus();
  }

  /** The editor stays open after a refusal. */
  async onEditEnd({ string: newTips }: EditBox): Promise<void> {
    if (!(await this.attempt(CmdCode.LABOUR_UNION_MODIFY_TIPS, buildProto.LabourUnionModiyTipReq, { newTips }))) return;
    tell('修改公告成功');
    // The stored notice changes along with the label, so the editor reopens with the new text
    // without waiting for another record.
    this.clubTipsLab.string = this.notice = withoutMarks(newTips);
    this.showEditor(false);
  }

  onClickContribution(): void {
    this.closePanels();
    open(ViewConstantVals.CLUBCONTRIBUTION);
  }

  onClickManage(): void {
    this.closePanels();
    // Makes showMembers ignore the member answers that arrive while the management view is in use.
    GameUtil._bClubManageOpen = true;
    // If this stayed set, the next member answer would count as a fresh start here and get past
    // the check for the open management view.
    GameUtil._bClubMemberChange = false;
    open(ViewConstantVals.CLUBMANAGE, { clubID: this.clubIDLab.string, clubMasterID: this._masterID });
  }

  onClickApply(): void {
    this.closePanels();
    open(ViewConstantVals.CLUBAPPLYREQ, { clubID: this.clubIDLab.string, bFastJoin: this._bFastJoin });
  }

  onClickQuit(): void {
    this.closePanels();
    open(ViewConstantVals.CLUBQUITTIPS, this.clubNameLab.string);
  }

  onClickEventLog(): void {
    this.closePanels();
    open(ViewConstantVals.CLUBEVENTLOG);
  }

  onClickInCome(): void {
    void GameUtil.onDealBtnStatus(this.p_inComeBtn);
    open(ViewConstantVals.CLUBINCOMEMAINVIEW);
  }

  onClickActiveTip(): void {
    this.activeTipNode.active = true;
  }

  closePanels(): void {
    this.showEditor(false);
    this.activeTipNode.active = false;
  }

  private askMoreMembers(): void {
    // Hands over the members gathered so far and the page count, from which the pager decides what
    // to ask for.
    this.pager.askMore(this.members, this._totalLen);
  }

  private showEditor(isShown: boolean): void {
    this.clubTipsEdit.node.active = isShown;
    this.clubTipsLab.node.active = !isShown;
  }

  /**
   * Leaves clubTipsLab alone: a record updates the stored notice, while the greeting or a notice
   * just written stays in sight.
   */
  private showRecord({ id, name, lv, uid, nickName, activityValue, score, tips, fastJoin }: LabourUnionInfo): void {
    GameUtil._bClubId = id;
    this.notice = withoutMarks(tips);
    this.clubNameLab.string = withoutMarks(name);
    this.clubLevelLab.string = `${lv}`;
    this.clubIDLab.string = `${id}`;
    this.clubMasterLab.string = withoutMarks(nickName);
    this.clubActiveLab.string = addComma(activityValue);
    this.clubScoreLab.string = amountText(score);
    // Level 0 gets no badge request. The loading is not awaited, so the labels and buttons do not
    // depend on it.
    if (lv > 0) void this.loadSpriteFrame(levelBadge(lv), this.badgeSp);
    this._masterID = uid;
    this._bFastJoin = fastJoin === 1;
    this._bMaster = this.editBtn.active = uid === GameUtil.userInfo.dwUserID;
    // The chairman gets the buttons for managing and for requests, everybody else the one for
    // quitting.
    for (const button of this._bMaster ? [this.managerBtn, this.applyBtn] : [this.quitBtn]) button.active = true;
  }

  private showMembers({ labourUnionInfoMemberItems, total }: LabourUnionInfoMemberItemResp): void {
    // The changed flag is checked first, so a fresh start is accepted even while the management
    // view is open. It is cleared here, on the answer and not on the request, so that every
    // request sent until then asks for page 1.
    if (GameUtil._bClubMemberChange) {
      GameUtil._bClubMemberChange = false;
      this.emptyList();
    } else if (GameUtil._bClubManageOpen) return;
    // On a hidden page the answer is dropped. If the list was emptied just above, enter asks again
    // from page 1.
    if (!this.page.active) return;
    this._totalLen = total;
    this.pager.place(labourUnionInfoMemberItems, this.members, total);
    // Every row is filled again from the array, not just the new ones, so rows and members stay
    // matched by index after a page has been replaced.
    ensureChildren(this.memberItemLay, this.members.length, this.memberItemPre, (row, index) =>
      row.component(ClubManageItemScript).showInRoster(this.members[index]),
    );
  }

  /**
   * Page index, members and rows are reset together; if one were left behind, the next page would
   * be joined to a list it does not belong to.
   */
  private emptyList(): void {
    this.pager._pageIndex = 1;
    this.members = [];
    this.memberItemLay.destroyAllChildren();
    this.memberScroll.scrollToTop();
  }
}
