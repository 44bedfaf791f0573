/*
 * Plays an opening animation, then shows the artifacts of one realm in pages of six. Choosing a
 * tab sends a request; the reply replaces `entries`, and `refrehsView` settles the page and has
 * the list fill its cells through `listCall`. A reply to an upgrade asks for the list again, so
 * the cells follow what the server holds.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { Realm } from '@game/common/data/artifacts';
import { buildProto, CmdCode, type ShenQiListItem, type ShenQiListResp } from '@game/common/proto';
import { bind, List, Node, Skeleton } from '@game/engine';
import { ShenQiListCell } from './ShenQiListCell';

/**
 * `start` waits this long before it gives the tabs their handler, so no choice of a tab asks for a
 * list sooner.
 */
export const OPENING_SECONDS = 2.7;
const _onePageMaxNum = 6;
const _tagListvewNameList = { MoJie: 0, FanJie: 1, TianJie: 2 };
/** By tab. */
const _serverNameList = [Realm.MoJie, Realm.FanJie, Realm.TianJie];

/** The artifacts of one realm at a time. */
export class ShenQiListView extends WebsocketComponent {
  p_list = bind(List);
  p_animSpine = bind(Skeleton);
  p_contentNode = bind(Node);
  p_tagList = bind(TagList);
  arrows = bind(Node);

  private _currentTag = 0;
  private _currentPageIndex = 0;
  private entries: readonly ShenQiListItem[] = [];

  private get _maxPageNum(): number {
    // 13 entries make 3 pages, and an empty list makes 0.
    return Math.ceil(this.entries.length / _onePageMaxNum);
  }

  override async onLoad(): Promise<void> {
    this.listen(CmdCode.SHEN_QI_LIST, buildProto.ShenQiListResp, this.pushData);
    // Not only an activation changes a cell: so does what its page has raised.
    this.listen(CmdCode.SHEN_QI_UPGRADE, null, this.askList);
    this.p_contentNode.opacity = 0;
    await this.p_animSpine.perform('animation');
    this.p_contentNode.opacity = 255;
    this.p_animSpine.node.active = false;
  }

  override async start(): Promise<void> {
    await this.wait(OPENING_SECONDS);
    this.p_tagList.setTagSelectEvent((_tab, index) => {
      this._currentTag = index;
      this.askList();
    }, _tagListvewNameList.TianJie);
  }

  listCall(cell: Node, index: number): void {
    // On page 1, cell 2 shows entry 8. The page must not be negative, since `at` would then count
    // from the end. Cells past the last entry show their "block" side.
    const entry = this.entries.at(this._currentPageIndex * _onePageMaxNum + index);
    cell.get('normal').active = entry !== undefined;
    cell.get('block').active = entry === undefined;
    if (entry) cell.get('normal', ShenQiListCell).refreshNode(entry, () => this.askList());
  }

  onClickLeft(): void {
    this.refrehsView(this._currentPageIndex - 1);
  }

  onClickRight(): void {
    this.refrehsView(this._currentPageIndex + 1);
  }

  onClickClose(): void {
    PopDataLayer.of(this).close();
  }

  private askList(): void {
    this.sendLoginMsg(CmdCode.SHEN_QI_LIST, buildProto.ShenQiListReq, { type: _serverNameList[this._currentTag] });
  }

  private pushData({ type, sqList }: ShenQiListResp): void {
    // After a quick change of tabs the reply for the former realm may still arrive; it is dropped.
    if (type !== _serverNameList[this._currentTag]) return;
    this.entries = sqList;
    // The page number carries over from the former tab and is cut to fit: page 2 becomes page 0 in
    // a realm with six entries.
    this.refrehsView(this._currentPageIndex);
  }

  private refrehsView(index: number): void {
    // The lower bound is applied last because an empty list makes the upper one -1.
    this._currentPageIndex = Math.max(0, Math.min(index, this._maxPageNum - 1));
    this.arrows.active = this._maxPageNum > 1;
    // The count stays at six even on a short page, so that the remaining cells are drawn as
    // blocks.
    this.p_list.numItems = _onePageMaxNum;
  }
}
