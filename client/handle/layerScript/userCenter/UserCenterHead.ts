/*
 * Lets the player choose a head and a border, and saves the two independently. Opening the page
 * asks for both lists; `showHeads` and `showBorders` store each reply and set the item counts, and
 * the row methods draw from the stored data. A tap changes only the selection, the preview and the
 * marks. `onSave` sends what differs from the current state, and a confirmed change fetches the
 * list concerned again.
 */
import { wearBorder } from '@game/client/handle/Game/headBorder/wearBorder';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ask } from '@game/client/util/shorthands';
import { briefTip } from '@game/client/util/tips/briefTip';
import { borderCondition, BorderStatus, HeadStatus, HeadType } from '@game/common/data/profile';
import {
  CmdCode,
  buildProto,
  type HeadBorderListPageResp,
  type HeadImage,
  type HeadImageListRes,
} from '@game/common/proto';
import { Handler, List, Node, Sprite, bind, events } from '@game/engine';
import { HeadTile } from './HeadTile';

/**
 * The same value that `indexOf` and `findIndex` give for a miss, so their results can be stored
 * and compared as they are.
 */
const NONE = -1;
const SCROLL_SECONDS = 0.1;
const NORMAL_TYPES: readonly number[] = [HeadType.MAN, HeadType.WOMAN];
const isInUse = ({ status }: HeadImage) => status === HeadStatus.IN_USE;

/** The player centre's page of heads and head borders. */
export class UserCenterHead extends WebsocketComponent {
  p_vipList = bind(List);
  p_normalList = bind(List);
  p_headBorderList = bind(List);
  p_saveBtn = bind(Node);
  p_headSp = bind(Sprite);
  p_headBorderSp = bind(Sprite);
  p_headInUse = bind(Node);
  p_headUnUse = bind(Node);
  p_headBorderTips = bind(Node);

  private _noarmalHeadData: HeadImage[] = [];
  private _vipHeadData: HeadImage[] = [];
  private _headResp: HeadImageListRes | null = null;
  private _headBorderData: HeadBorderListPageResp | null = null;
  /**
   * The selections are indices into the lists, not ids. Of the two for heads at most one differs
   * from `NONE`, as `chooseHead` looks the head up in both lists and finds it in one.
   */
  private _normalselectId = NONE;
  private _vipselectId = NONE;
  private _headBorderselectId = NONE;
  /**
   * True until the player picks a head; until then the head in use is the one marked as chosen.
   */
  private _first = true;

  override onLoad(): void {
    this.listen(CmdCode.HEAD_IMAGE_LIST, buildProto.HeadImageListRes, this.showHeads);
    this.listen(CmdCode.HEAD_BORDER_LIST_PAGE, buildProto.HeadBorderListPageResp, this.showBorders);
    this.listen(CmdCode.HEAD_IMAGE_UPDATE, buildProto.HeadImageUpdateRes, ({ id }) => {
      // The custom picture is cleared along with the change of id, or it would still stand for the
      // player in place of the new head.
      Object.assign(GameUtil.userInfo, { wFaceID: id, faceIcon: '' });
      this.afterChange(CmdCode.HEAD_IMAGE_LIST);
    });
    events.on(ConstantVals.NOTIFY_USERCENTERSWITCHVIEW, this.onSwitchView, this);
    this.p_saveBtn.active = false;
    GameUtil.setHeadBorder(this, this.p_headBorderSp);
  }

  onHeadVipList(row: Node, index: number): void {
    this.showHead(row, this._vipHeadData[index], index === this._vipselectId);
    // The index travels as text in the handler, and `onVipClick` turns it back into a number.
    row.component(HeadTile).btn.onClick = Handler.of<UserCenterHead>(this, 'onVipClick', `${index}`);
  }

  onHeadNormalList(row: Node, index: number): void {
    this.showHead(row, this._noarmalHeadData[index], index === this._normalselectId);
    row.component(HeadTile).btn.onClick = Handler.of<UserCenterHead>(this, 'onNormalClick', `${index}`);
  }

  onHeadBorderList(row: Node, index: number): void {
    // Rows are drawn once `showBorders` has stored a page and set the item count, so the data is
    // there.
    const border = this._headBorderData!.infos[index];
    const tile = row.component(HeadTile);
    const isWorn = border.status === BorderStatus.WORN;
    // Until a border is tapped the worn one counts as chosen. Once index 3 is tapped, tile 3 is
    // marked as chosen, and the worn tile keeps just its in-use mark.
    const isChosen = this._headBorderselectId === NONE ? isWorn : index === this._headBorderselectId;
    tile.mark({ isChosen, isInUse: isWorn, isLocked: border.status === BorderStatus.LOCKED });
    GameUtil.setHeadBorder(this, tile.sp, 1, border);
    tile.btn.onClick = Handler.of<UserCenterHead>(this, 'onHeadBorderClick', `${index}`);
  }

  onVipClick(_: unknown, index: string): void {
    this.chooseHead(this._vipHeadData[Number(index)]);
  }

  onNormalClick(_: unknown, index: string): void {
    this.chooseHead(this._noarmalHeadData[Number(index)]);
  }

  onHeadBorderClick(_: unknown, index: string): void {
    const { infos } = this._headBorderData!;
    const border = infos[Number(index)];
    // A locked border answers with what unlocks it and leaves the earlier choice and the preview
    // as they were.
    if (border.status === BorderStatus.LOCKED) return briefTip(borderCondition(border));
    this._headBorderselectId = Number(index);
    GameUtil.setHeadBorder(this, this.p_headBorderSp, 1, border);
    // The count is the same as before; it is set again so that the rows are drawn with the new
    // choice.
    this.p_headBorderList.numItems = infos.length;
    this.p_saveBtn.active = true;
  }

  onSave(): void {
    // With nothing chosen the index is -1, which yields undefined, and no border is sent.
    const border = this._headBorderData?.infos[this._headBorderselectId];
    // A border that is already worn needs no request, and a locked one can't be chosen.
    if (border?.status === BorderStatus.UNLOCKED)
      wearBorder(this, border.id, () => this.afterChange(CmdCode.HEAD_BORDER_LIST_PAGE));
    const head = this.chosenHead;
    // Choosing the current head again sends nothing. A border request may have gone out just
    // above, so one press can save both.
    if (head && head.id !== this._headResp?.currentId) {
      this.sendLoginMsg(CmdCode.HEAD_IMAGE_UPDATE, buildProto.HeadImageUpdateReq, { id: head.id });
    }
  }

  private get chosenHead(): HeadImage | undefined {
    // An index of -1 yields undefined, so `??` moves on to the VIP list, and the result is
    // undefined if neither list has a choice.
    return this._noarmalHeadData[this._normalselectId] ?? this._vipHeadData[this._vipselectId];
  }

  private onSwitchView(isHeadPage: boolean, isShown: boolean): void {
    // The event comes once for each page of the centre, shown or hidden; the lists are fetched
    // when this page is the one shown.
    if (isHeadPage && isShown) ask(CmdCode.HEAD_BORDER_LIST_PAGE, CmdCode.HEAD_IMAGE_LIST);
  }

  /**
   * Fetches the list again for its new status marks, and tells the rest of the client that the
   * player looks different.
   */
  private afterChange(listCommand: number): void {
    ask(listCommand);
    events.emit(ConstantVals.UPDATEUSERINFO);
  }

  private showBorders(page: HeadBorderListPageResp): void {
    // Stored before the item count is set, because drawing the rows reads it.
    this._headBorderData = page;
    this.p_headBorderList.numItems = page.infos.length;
    this.p_headBorderTips.active = page.infos.length === 0;
  }

  private showHeads(list: HeadImageListRes): void {
    // Read before `_headResp` is overwritten in the next step; afterwards each list would look
    // like a later one.
    const isFirst = !this._headResp;
    this._headResp = list;
    this._noarmalHeadData = list.images.filter(({ type }) => NORMAL_TYPES.includes(type));
    this._vipHeadData = list.images.filter(({ type }) => type === HeadType.VIP);
    this.renderHeads();
    // A list that arrives after a pick keeps the pick in the preview; without one, the preview
    // shows the head that the server calls current.
    this.setHead(this.chosenHead?.id ?? list.currentId);
    // Scrolls for the first list alone, so that a refresh after saving doesn't move the rows under
    // the player's finger.
    if (isFirst) this.scheduleOnce(this.scrollToHeadInUse, SCROLL_SECONDS);
  }

  private scrollToHeadInUse(): void {
    const [vip, normal] = [this._vipHeadData.findIndex(isInUse), this._noarmalHeadData.findIndex(isInUse)];
    // The VIP list is looked at first, and one list at most is scrolled. If no head in either is
    // in use, both stay put.
    if (vip !== NONE) this.p_vipList.scrollTo(vip, SCROLL_SECONDS);
    else if (normal !== NONE) this.p_normalList.scrollTo(normal, SCROLL_SECONDS);
  }

  private renderHeads(): void {
    this.p_vipList.numItems = this._vipHeadData.length;
    this.p_normalList.numItems = this._noarmalHeadData.length;
  }

  private showHead(row: Node, head: HeadImage, isPicked: boolean): void {
    const tile = row.component(HeadTile);
    tile.mark({
      isChosen: this._first ? isInUse(head) : isPicked,
      isInUse: isInUse(head),
      isLocked: head.status === HeadStatus.LOCKED,
    });
    if (head.condition) GameUtil.loadHead(this, tile.title, `title_${head.condition}`);
    GameUtil.newLoadHead(this, tile.sp, head.id);
  }

  private chooseHead(head: HeadImage): void {
    // A locked head ignores the tap without a word, unlike a locked border.
    if (head.status === HeadStatus.LOCKED) return;
    this._vipselectId = this._vipHeadData.indexOf(head);
    this._normalselectId = this._noarmalHeadData.indexOf(head);
    // Cleared before the rows are drawn again, or `showHead` would go on marking the head in use
    // as chosen.
    this._first = false;
    this.setHead(head.id);
    this.renderHeads();
    this.p_saveBtn.active = true;
  }

  private setHead(id: number): void {
    GameUtil.newLoadHead(this, this.p_headSp, id);
    // Compares with the stored reply, so `showHeads` has to store that before it calls this. One
    // of the two nodes is active at a time.
    this.p_headInUse.active = id === this._headResp?.currentId;
    this.p_headUnUse.active = !this.p_headInUse.active;
  }
}
