/*
 * Lists the club's members without the chairman, lets one be ticked and removes that one once the
 * question is confirmed. `tick` is the one place that sets `_selectUid`, and it brings the rows
 * and the remove button into line with it. Row events reach it through `itemClick`, and `remove`
 * sends the uid it stored. A success and a missing reply both load the list afresh, and
 * `hasRemoved` makes `onDestroy` announce the change.
 */
import { rowsIn } from '@game/client/util/pure/nodes';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode, type LabourUnionInfoMemberItem } from '@game/common/proto';
import { bind, events, Node, Prefab } from '@game/engine';
import { ClubView } from '../ClubView';
import { announceMemberChange } from '../events';
import { type PageAsked, showRows, WholeList } from '../lists';
import { ClubManageItemScript } from './ClubManageItemScript';

/**
 * The index that a row sends to clear its tick; any other index but 0 sets one.
 */
const UNTICK = 1;

/** The chairman ticks a member and removes him. */
export class ClubManageLayerScript extends ClubView {
  itemLay = bind(Node);
  itemPre = bind(Prefab);
  removeBtn = bind(Node);
  removeSp = bind(Node);

  private _labourUnionId = 0;
  private _clubMasterID = 0;
  /**
   * 0 means that nobody is ticked.
   */
  private _selectUid = 0;
  private _selectName = '';
  private hasRemoved = false;
  private readonly members = new WholeList<LabourUnionInfoMemberItem>(
    page => this.sendMemberInfoReq(page),
    members => this.showMembers(members),
  );

  override onLoad(): void {
    this.listen(CmdCode.GET_LABOUR_UNION_MEMBERS, buildProto.LabourUnionInfoMemberItemResp, it =>
      this.members.take(it.labourUnionInfoMemberItems, it.total),
    );
    events.on(ConstantVals.CLUBMANAGEITEMCLICK, this.itemClick, this);
  }

  override start(): void {
    const { clubID, clubMasterID } = PopDataLayer.of(this, ViewConstantVals.CLUBMANAGE).data;
    this._labourUnionId = parseInt(clubID, 10);
    this._clubMasterID = clubMasterID;
    this.startAfresh();
  }

  /** Not in the close button's handler, which the back key passes by. */
  override onDestroy(): void {
    // The flag lives in `GameUtil` and outlasts this view, so it has to be reset however the view
    // goes away.
    GameUtil._bClubManageOpen = false;
    // The club's own list stands where the player has left it, and asks for its first page itself.
    if (this.hasRemoved) announceMemberChange();
  }

  onClickRemove(): void {
    // Nothing is sent until the player confirms, and `remove` reads the ticked uid only then.
    void ResourceLoadUtil.openTipsTwo({ str: '确定要将该成员踢出俱乐部吗?', okCall: () => void this.remove() });
  }

  private sendMemberInfoReq(page: PageAsked): void {
    const asked = { ...page, LabourUnionId: this._labourUnionId };
    this.sendLoginMsg(CmdCode.GET_LABOUR_UNION_MEMBERS, buildProto.LabourUnionInfoMemberItemReq, asked);
  }

  private async remove(): Promise<void> {
    const userIdList = [this._selectUid];
    this.kickMemberResp(
      await this.attempt(CmdCode.LABOUR_UNION_KICK_MEMBER, buildProto.LabourUnionKickUserReq, { userIdList }),
    );
  }

  /** Without a reply, only a new list can tell whether the member has gone. */
  private kickMemberResp(isDone: boolean | null): void {
    // After a refusal the list and the tick stay as they are, so the same member can be tried
    // again.
    if (isDone === false) return;
    // The tip needs `_selectName`, so it has to open before `startAfresh` clears the name.
    if (isDone) open(ViewConstantVals.CLUBJOINFASTTIP, { clubName: this._selectName, type: 'remove' });
    // Set after a missing reply too, because the member may be gone all the same.
    this.hasRemoved = true;
    this.startAfresh();
  }

  private startAfresh(): void {
    this.tick(0, '');
    this.members.load();
  }

  /** The ticked member may have left the club meanwhile. */
  private showMembers(members: readonly LabourUnionInfoMemberItem[]): void {
    // Leaving out the chairman's row is what keeps him from being ticked, and so removed, here.
    const others = members.filter(({ uid }) => uid !== this._clubMasterID);
    const isThere = others.some(({ uid }) => uid === this._selectUid);
    // The rows must be drawn before `tick`, which walks them to set their boxes. If 52 was ticked
    // and the new list lacks 52, `isThere` is false and `tick(0, …)` turns the remove button off.
    showRows(this.itemLay, this.itemPre, ClubManageItemScript, others);
    this.tick(isThere ? this._selectUid : 0, this._selectName);
  }

  private itemClick({ index, uid, uName }: { index: number; uid: number; uName: string }): void {
    // A tag that is no number arrives as NaN and is dropped here, as are uid 0 and an empty name.
    if (index && uid && uName) this.tick(index === UNTICK ? 0 : uid, uName);
  }

  private tick(uid: number, name: string): void {
    this._selectUid = uid;
    this._selectName = name;
    // One pass over the rows keeps the choice single: ticking 52 after 40 also clears the box of
    // 40.
    for (const row of rowsIn(this.itemLay, ClubManageItemScript)) row.setTicked(row.uid === uid);
    this.removeBtn.active = uid !== 0;
    this.removeSp.active = uid === 0;
  }
}
