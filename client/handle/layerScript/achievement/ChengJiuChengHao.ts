/*
 * Shows one tab of titles with the details of the selected one, and sends the choice to wear a
 * title or take it off. switchView asks the server for a tab; the reply reaches showTitles, which
 * stores it, sizes the list and hands over to select. Rows and details both read _data by index,
 * so it must be replaced before either is drawn. The worn id changes only in showTitles, which is
 * why a wear request is given a refresh that asks for the tab again.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { getNumStrKeepPointTwo } from '@game/client/util/math/amounts';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { buildProto, type ChengJiuTitle, type ChengJiuTitleResp, CmdCode } from '@game/common/proto';
import { bind, type ClickEvent, Label, List, Node, Sprite } from '@game/engine';
import { ChengJiuConstanVals } from './ChengJiuConstantVals';

const MY_TITLES = 1;

/** The titles, of which the player may wear one that he has earned. */
export class ChengJiuChengHao extends WebsocketComponent {
  p_list = bind(List);
  p_rightNode = bind(Node);
  p_iconSp = bind(Sprite);
  p_rightNlZLb = bind(Label);
  p_depleteGiftLb = bind(Label);
  p_unLockLb = bind(Label);
  p_btn = bind(Node);
  p_cancelBtn = bind(Node);
  p_wsjBtn = bind(Node);
  p_wuNode = bind(Node);

  private _currentIndex = 0;
  private _selectIndex = 0;
  private _currTitleId = 0;
  private _data: readonly ChengJiuTitle[] = [];
  /** By tab, what was last answered: it shows until the new answer is there. */
  private readonly _viewNameList: Partial<Record<number, ChengJiuTitle[]>> = {};

  override onLoad(): void {
    this.listen(CmdCode.CHENG_JIU_TITLE_PAGE, buildProto.ChengJiuTitleResp, this.showTitles);
  }

  switchView(tagType: number): void {
    const titleList = this._viewNameList[tagType];
    // The kept list is shown with the latest worn id, not the one that came with it, since another
    // title may have been put on while a different tab was open.
    if (titleList) this.showTitles({ tagType, titleList, currTitleId: this._currTitleId });
    this.sendLoginMsg(CmdCode.CHENG_JIU_TITLE_PAGE, buildProto.ChengJiuTitleReq, { tagType });
  }

  listCall(cell: Node, index: number): void {
    const { titleIcon, powerValue: addValue, status } = this._data[index];
    const picture = cell.get('titleIcon', Sprite);
    void this.loadSpriteFrame(ChengJiuConstanVals.getTitleSpPath(titleIcon), picture);
    picture.node.opacity = status ? 255 : 150;
    cell.get('label', Label).string = `战力值+${addValue}`;
    cell.get('select').active = index === this._selectIndex;
  }

  onClickItem({ target }: ClickEvent): void {
    this.select(this.p_list.indexOf(target));
  }

  onClickUse(): void {
    this.wear(this._data[this._selectIndex].titleId);
  }

  onClickCancleUse(): void {
    // Taking a title off is the same request as wearing one, with id 0.
    this.wear(0);
  }

  private wear(titleId: number): void {
    const choice = request(
      CmdCode.CHENG_JIU_SET_TITLE,
      buildProto.ChengJiuSetTitleResp,
      buildProto.ChengJiuSetTitleReq,
      { titleId },
    );
    void playTurn(this, choice, { refresh: () => this.switchView(this._currentIndex) });
  }

  private showTitles({ tagType, titleList, currTitleId }: ChengJiuTitleResp): void {
    this._currentIndex = tagType;
    this._currTitleId = currTitleId;
    this._data = this._viewNameList[tagType] = titleList;
    this.p_rightNode.active = titleList.length > 0;
    // Only this tab has a notice for an empty list; on another tab an empty list just hides the
    // details.
    this.p_wuNode.active = tagType === MY_TITLES && titleList.length === 0;
    this.p_list.numItems = titleList.length;
    // The selected position is carried over between replies and tabs if it still fits: position 5
    // in a list of 3 falls back to 0. An empty list must not reach select, which reads the title
    // at its index.
    if (titleList.length > 0) this.select(this._selectIndex < titleList.length ? this._selectIndex : 0);
  }

  private select(index: number): void {
    const { titleId, titleIcon, titleDesc, powerValue, status, taskDoneCount, taskNeedCount } = this._data[index];
    const isWorn = titleId === this._currTitleId;
    this._selectIndex = index;
    void this.loadSpriteFrame(ChengJiuConstanVals.getTitleSpPath(titleIcon), this.p_iconSp);
    this.p_rightNlZLb.string = `+${powerValue}`;
    this.p_depleteGiftLb.string = titleDesc;
    const factor = PropmultManager.getLabelOrRichTextMult(this.p_depleteGiftLb);
    this.p_unLockLb.string = [taskDoneCount, taskNeedCount]
      .map(count => getNumStrKeepPointTwo(count * factor))
      .join('/');
    // Exactly one of the three buttons shows. A worn title offers only the cancel button, whatever
    // its status; otherwise status 0 shows p_wsjBtn and any other status p_btn.
    this.p_btn.active = status !== 0 && !isWorn;
    this.p_cancelBtn.active = isWorn;
    this.p_wsjBtn.active = status === 0 && !isWorn;
    this.p_list.updateAll();
  }
}
