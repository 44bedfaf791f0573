/*
 * Shows a column of page signs next to the page picked from it. The home reply decides which signs
 * show, which have a dot and which page opens first; selecting a page then asks the server for its
 * content, and that reply fills one of two prefabs. The selected page is kept across replies, so a
 * refresh stays where the player is. Each selection also reports through a global event whether a
 * dot is still lit.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { Flag } from '@game/common/data/activity315';
import { buildProto, CmdCode, type ShangJinHomeResp, type ShangJinTaskPageResp } from '@game/common/proto';
import {
  bind,
  bindAll,
  Button,
  type ClickEvent,
  events,
  Layout,
  Node,
  Prefab,
  Sprite,
  SpriteFrame,
} from '@game/engine';
import { BountyPage } from './BountyPage';

const ACTIVITY = 315;
const FREE_PAGE = 1;
/** Every second sign from the third on points the other way. */
const TURNED_SIGNS = [2, 4, 6];

/** The bounty hunter: a column of signs, and the page of the selected one. */
export class BountyHunterMainView extends WebsocketComponent {
  leftBtnNode = bind(Node);
  /** The ropes on which the column hangs. */
  shengziNode = bind(Node);
  /** The icon of each sign, unselected and selected. */
  normalSpfArr = bindAll(SpriteFrame);
  disbleSpfArr = bindAll(SpriteFrame);
  rightNode = bind(Node);
  freePre = bind(Prefab);
  rewardPre = bind(Prefab);

  /** The selected page, from 1; 0 until the first home reply has chosen one. */
  private _clickIndex = 0;
  private _rpList: number[] = [];
  /** On the first visit after a login, 1 for each page that is still to be looked at. */
  private _clickBtnIndexArr: number[] = [];

  private get signs(): readonly Node[] {
    return this.leftBtnNode.children;
  }

  override onLoad(): void {
    this.listen(CmdCode.SHANG_JIN_HOME, buildProto.ShangJinHomeResp, this.leftBtnListResp);
    this.listen(CmdCode.SHANG_JIN_TASK_PAGE, buildProto.ShangJinTaskPageResp, this.rightNodeInfoResp);
  }

  override start(): void {
    this.askForHome();
    this._clickBtnIndexArr = this.signs.map(() => Flag.DUE);
  }

  override onDestroy(): void {
    // The flag lives outside the view, so the next opening shows the server's dots instead of
    // those of a first visit.
    GameUtil.globalDataInfo.bFirstAct315 = false;
  }

  onClickLeftBtn(_event: ClickEvent, page: string): void {
    this.selectPage(Number(page));
  }

  onClickClose(): void {
    closeViews(ViewConstantVals.ACTIVITY_315);
  }

  refresh(): void {
    this.askForHome();
    if (this._clickIndex > 0) this.askForPage(this._clickIndex);
  }

  leftBtnListResp({ rpList }: ShangJinHomeResp): void {
    const isFirstVisit = GameUtil.globalDataInfo.bFirstAct315;
    this._rpList = rpList.slice(0, this.signs.length);
    // Picks the first page that isn't hidden, and only while none is selected: with the first flag
    // hidden and the second not, `findIndex` gives 1 and the page is 2. If all are hidden, -1 + 1
    // leaves 0 and nothing is selected.
    this._clickIndex ||= this._rpList.findIndex(flag => flag !== Flag.HIDDEN) + 1;
    this._rpList.forEach((flag, index) => {
      const sign = this.signs[index];
      sign.active = flag !== Flag.HIDDEN;
      sign.get('rp').active = (isFirstVisit ? this._clickBtnIndexArr[index] : flag) === Flag.DUE;
      // The icon turns by another 180 inside its turned sign, which brings it upright again.
      sign.angle = sign.get('icon').angle = TURNED_SIGNS.includes(index) ? 180 : 0;
    });
    this.hangSigns();
    this.tellIcon(isFirstVisit || this._rpList.includes(Flag.DUE));
    if (this._clickIndex > 0) this.selectPage(this._clickIndex);
  }

  rightNodeInfoResp(page: ShangJinTaskPageResp): void {
    const isFree = page.wantedType <= FREE_PAGE;
    const [name, prefab] = isFree ? ['freeNode', this.freePre] : ['rewardNode', this.rewardPre];
    for (const shown of this.rightNode.children) shown.active = false;
    // A page is built once and reused by name, so the root of each prefab must bear the name
    // looked up here, or every reply would add a copy.
    const node = this.rightNode.child(name) ?? this.rightNode.addChild(prefab.instantiate());
    node.active = true;
    node.component(BountyPage).setData(page);
  }

  private askForHome(): void {
    this.sendLoginMsg(CmdCode.SHANG_JIN_HOME);
  }

  private askForPage(wantedType: number): void {
    this.sendLoginMsg(CmdCode.SHANG_JIN_TASK_PAGE, buildProto.ShangJinPageReq, { wantedType });
  }

  private selectPage(page: number): void {
    const selected = page - 1;
    this.signs.forEach((sign, index) => {
      const isSelected = index === selected;
      sign.get('icon', Sprite).spriteFrame = (isSelected ? this.disbleSpfArr : this.normalSpfArr)[index];
      sign.component(Button).interactable = !isSelected;
    });
    // Selecting ends the first-visit light: the dot now follows the server's flag, and the array
    // below keeps that for later home replies.
    this.signs[selected].get('rp').active = this._rpList[selected] === Flag.DUE;
    this.askForPage(page);
    this._clickIndex = page;
    this._clickBtnIndexArr[selected] = this._rpList[selected];
    // Runs after the dot has changed. A hidden sign doesn't count, even if its dot node is active.
    this.tellIcon(this.signs.some(sign => sign.active && sign.get('rp').active));
  }

  private hangSigns(): void {
    // Signs may just have been hidden or shown, so the layout is brought up to date before its
    // height is read.
    this.leftBtnNode.component(Layout).updateLayout();
    for (const rope of this.shengziNode.children) rope.height = this.leftBtnNode.height;
  }

  private tellIcon(rp: boolean): void {
    events.emit(ConstantVals.CHANGEACTRP, { type: ACTIVITY, rp });
  }
}
