/*
 * Fetches the announcements from the web, lists their titles and shows the text of the selected
 * one. Data flows from start through refreshData into `_data`; `select` then fills the text and
 * has the list drawn again, and listCall paints the rows from `_data` and `_currentSelectId`.
 */
import { askWeb, entriesWith } from '@game/client/handle/hall/askWeb';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { MySdk } from '@game/client/sdk/MySdk';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { bind, bindAll, type ClickEvent, Label, List, type Node, rgb, ScrollView, SpriteFrame } from '@game/engine';
import { NoticeItemLabScript } from './NoticeItemLabScript';
import { NoticeRow } from './NoticeRow';

const _btnStateList = { normal: 0, select: 1 };
/**
 * Goes by the values of `_btnStateList`, as `p_spfAry` does: normal first, then selected. The
 * order must agree in all three.
 */
const TITLE_COLORS = [rgb(0, 75, 127), rgb(139, 63, 17)];

/** The operators' announcements: their titles, and the text of the selected one. */
export class NoticeLayerScript extends ResourceKeepComponent {
  p_lb = bind(Label);
  p_list = bind(List);
  /** The ground of a normal row and of the selected one. */
  p_spfAry = bindAll(SpriteFrame);
  page = bind(NoticeItemLabScript);

  private _data: { theme: string; content: string }[] = [];
  private _currentSelectId = 0;

  override async start(): Promise<void> {
    const reply = await askWeb(
      'MpAnnouncementinfo/index.php',
      { apptype: 'h5', version: MySdk.ins.getControlVersion(), spreadid: MySdk.ins.getSpreadId() },
      { view: this },
    );
    // Without a successful reply the view stays as the prefab has it.
    if (reply?.status === 'success') this.refreshData(reply.data);
  }

  refreshData(notices: unknown): void {
    this._data = entriesWith(notices, 'theme', 'content');
    // Calls `select` directly, because onClick would ignore index 0, which is already the current
    // one.
    this.select(0);
  }

  listCall(node: Node, index: number): void {
    const row = node.component(NoticeRow);
    node.name = `${index}`;
    row.title.string = this._data[index].theme;
    this.setBtnSelectImg(row, index === this._currentSelectId ? _btnStateList.select : _btnStateList.normal);
    // The index travels as a string and is turned back into a number in onClick.
    GameUtil.setButtonClickEvent<NoticeLayerScript>(row.button, this, 'onClick', `${index}`);
  }

  onClick(_event: ClickEvent, index: string): void {
    if (Number(index) !== this._currentSelectId) this.select(Number(index));
  }

  onClickClose(): void {
    PopLayerManger.closeView(ViewConstantVals.NOTICEVIEW);
  }

  /**
   * With no announcements `at(0)` is undefined, so title and text become blank and the list gets
   * no rows.
   */
  private select(index: number): void {
    const notice = this._data.at(index);
    this._currentSelectId = index;
    this.page.titleLab.string = notice?.theme ?? '';
    this.p_lb.string = notice?.content ?? '';
    // Otherwise a new text would open at the place to which the last one was scrolled.
    this.p_lb.node.getComponentInParents(ScrollView)?.scrollToTop();
    // Comes after `_currentSelectId` is set, since listCall compares each row with it to choose
    // its colours.
    this.p_list.numItems = this._data.length;
  }

  private setBtnSelectImg(row: NoticeRow, state: number): void {
    row.ground.spriteFrame = this.p_spfAry[state];
    row.title.node.color = TITLE_COLORS[state];
  }
}
