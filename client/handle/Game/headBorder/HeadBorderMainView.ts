/*
 * Lists the player's head borders and lets one be worn or raised with experience. Opening the box
 * asks for the page, and the answer refills the list and sets the red point. A click explains,
 * wears or raises, depending on the border's status; wearing and raising ask for the page again
 * afterwards. Rows, progress and clicks all read the same stored page, so an index means a place
 * in that page.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { briefTip } from '@game/client/util/tips/briefTip';
import { borderCondition, BorderOpt, BorderStatus } from '@game/common/data/profile';
import {
  CmdCode,
  type HeadBorderEqChangeResp,
  buildProto,
  type HeadBorderInfo,
  type HeadBorderListPageResp,
} from '@game/common/proto';
import { Handler, Label, List, Node, ProgressBar, bind } from '@game/engine';
import { HeadBorderRow } from './HeadBorderRow';
import { wearBorder } from './wearBorder';

const BORDER_SCALE = 0.6;

/** The box at the own seat in which a head border is worn and raised. */
export class HeadBorderMainView extends WebsocketComponent {
  p_list = bind(List);
  p_progressBard = bind(ProgressBar);
  p_lb = bind(Label);

  private _data = buildProto.HeadBorderListPageResp.create({});
  /**
   * This is an index in the page, not the id of a border. It stays null until a worn border is
   * drawn or a row is clicked.
   */
  private _selectId: number | null = null;

  override onLoad(): void {
    this.listen(CmdCode.HEAD_BORDER_LIST_PAGE, buildProto.HeadBorderListPageResp, this.showList);
    this.listen(CmdCode.HEAD_BORDER_CHANGE, buildProto.HeadBorderEqChangeResp, this.showChange);
  }

  override onEnable(): void {
    this.askList();
  }

  showRow(node: Node, index: number): void {
    const border = this._data.infos[index];
    const row = node.component(HeadBorderRow);
    const isLocked = border.status === BorderStatus.LOCKED;
    // The worn border becomes the selection only if there is none yet, so a refreshed page does
    // not undo the player's click. It must come before the next line, which compares with it.
    if (border.status === BorderStatus.WORN) this._selectId ??= index;
    row.selct.active = index === this._selectId;
    row.suo.active = isLocked;
    row.ksj.active = this.canRaise(border);
    row.level.node.active = !isLocked && border.lv > 0;
    row.level.string = `LV${border.lv}`;
    GameUtil.newLoadHead(this, row.head);
    GameUtil.setHeadBorder(this, row.border, BORDER_SCALE, border);
    row.btn.onClick = Handler.of<HeadBorderMainView>(this, 'onClick', `${index}`);
    // The one progress bar outside the rows follows the selected border, so the other rows must
    // leave it alone.
    if (row.selct.active) this.showProgress(border);
  }

  onClick(_: unknown, index: string): void {
    this.selectHead(Number(index));
  }

  onClickBg(): void {
    this.node.active = false;
  }

  private selectHead(index: number): void {
    const border = this._data.infos[index];
    // Raising takes a worn border that was already selected: the first click on another worn row
    // merely selects it. That is why the old selection is compared here and overwritten
    // afterwards.
    if (border.status === BorderStatus.LOCKED) briefTip(borderCondition(border));
    else if (border.status === BorderStatus.UNLOCKED) wearBorder(this, border.id, () => this.askList());
    else if (index === this._selectId && this.canRaise(border)) this.raise(border);
    this._selectId = index;
    this.p_list.numItems = this._data.infos.length;
  }

  /** The next level costs more than the price that is shown until the new page comes. */
  private raise({ id: borderId }: HeadBorderInfo): void {
    const [noContent, body] = [buildProto.HeadBorderEqChangeResp, buildProto.HeadBorderOpt];
    const asked = request(CmdCode.HEAD_BORDER_OPT, noContent, body, { opt: BorderOpt.LEVEL_UP, borderId });
    void playTurn(this, asked, { refresh: () => this.askList() });
  }

  private askList(): void {
    this.sendLoginMsg(CmdCode.HEAD_BORDER_LIST_PAGE);
  }

  /**
   * A need of 0 marks a border at its highest level, which can't be raised however much experience
   * there is. With a need of 50, exactly 50 is enough.
   */
  private canRaise({ status, upgradeNeed }: HeadBorderInfo): boolean {
    return status !== BorderStatus.LOCKED && upgradeNeed > 0 && this._data.hasExp >= upgradeNeed;
  }

  private showList(page: HeadBorderListPageResp): void {
    this._data = page;
    this.p_list.numItems = page.infos.length;
    // The red point is worked out afresh from each page, so it goes out once a raise has used up
    // the experience and no border can be raised any more.
    RedPointManager.setNodeVisibleByKey(
      'CANNONHEADBORDER',
      page.infos.some(border => this.canRaise(border)),
    );
  }

  private showProgress({ upgradeNeed, status }: HeadBorderInfo): void {
    const { hasExp } = this._data;
    // 30 of 120 fills a quarter of the bar. A need of 0 fills it whole, which also avoids dividing
    // by zero.
    this.p_progressBard.progress = upgradeNeed > 0 ? hasExp / upgradeNeed : 1;
    if (status === BorderStatus.LOCKED) this.p_lb.string = '未解锁';
    else this.p_lb.string = upgradeNeed > 0 ? `${hasExp}/${upgradeNeed}` : '已满级';
  }

  private showChange({ borderId, lv, userId }: HeadBorderEqChangeResp): void {
    if (userId !== GameUtil.userInfo.dwUserID) return;
    // The level is compared with the stored page: going from 3 to 4 plays the effect, while a
    // change that leaves the level at 3 finds no row. A row that the list doesn't give is skipped.
    const index = this._data.infos.findIndex(border => border.id === borderId && border.lv < lv);
    if (index >= 0) void this.p_list.getItemByListId(index)?.component(HeadBorderRow).playLevelUp();
  }
}
