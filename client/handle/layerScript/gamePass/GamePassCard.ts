/*
 * Shows one of three passes at a time and lets the player claim its rows or buy its paid columns.
 * Choosing a tab sets the page number and requests that page; the reply is stored, and the list
 * draws its rows from it through listCall. The main page reply is separate and feeds only the red
 * points, here and on the hall icons. After a claim both are requested again, and the task view
 * can ask for a reload through UPDATE_GAMEPASSCARD.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { BuyBtnPlus } from '@game/client/util/Components/buy/BuyBtnPlus';
import { whenBought } from '@game/client/util/Components/buy/whenBought';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { ConstantVals, SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ask, open, tell } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import {
  type Award,
  buildProto,
  CmdCode,
  type GameTokenMainPageResp,
  type GameTokenSecondPageResp,
} from '@game/common/proto';
import { bind, bindAll, type ClickEvent, events, Label, List, Node } from '@game/engine';

export const UPDATE_GAMEPASSCARD = 'updateGamePassCard';

const POINTS_PAGE = 3;
const POINTS_A_ROW = 50;
/** The pass's icon, and the type by which its red point has always been reported. */
const ICON_TYPES = [407, 5000];
const [HOUR, DAY] = [3600, 86_400];
/** By a column's state. Only the mask shows in a column without an award. */
const FACES = ['', 'get', 'mask', 'already_get', 'lock', 'mask'];

/**
 * Whole hours, rounded down, with the days left out below one day: 93600 seconds give 1天2小时, and
 * 3599 give 0小时.
 */
const timeText = (seconds: number) =>
  `${seconds >= DAY ? `${Math.floor(seconds / DAY)}天` : ''}${Math.floor((seconds % DAY) / HOUR)}小时`;

/**
 * Only the first award of a column is shown. The state picks the one face to show by its name: 1
 * is get, 3 is already_get, 4 is lock, while 2 and 5 are both mask. State 0 matches none of the
 * named faces.
 */
function showColumn(cell: Node, faces: Node, [award]: readonly Award[], state: number): void {
  cell.component(AwardIconComponent).setIcon(award?.id, award?.count);
  for (const face of faces.children)
    face.active = face.name === FACES[state] && (award !== undefined || face.name === 'mask');
}

/** Three passes of a month, two by days and one by points, each with a free and two paid columns. */
export class GamePassCard extends WebsocketComponent {
  option = bind(TagList);
  /** The three pages are of one design, so one node shows whichever is chosen. */
  list = bind(List);
  leftDay = bind(Label);
  signDay = bind(Label);
  /** The plus and the vip column's, each with the faces "lock" and "unlock". */
  options = bindAll(Node);
  rpList = bindAll(Node);
  oneKeyRedPoint = bind(Node);
  huoYueRedPoint = bind(Node);

  /**
   * Counts from 1, as the page types of the server do; 0 means that no tab has been chosen yet.
   */
  private _currentPageIndex = 0;
  private _currentPageData?: GameTokenSecondPageResp;

  override onLoad(): void {
    this.listen(CmdCode.GAME_TOKEN_MAIN_PAGE, buildProto.GameTokenMainPageResp, this.initRedPoint);
    this.listen(CmdCode.GAME_TOKEN_SECOND_PAGE, buildProto.GameTokenSecondPageResp, this.initViewByType);
    whenBought(this, (_packId, isSure) => isSure && tell('奖励购买成功'));
    events.on(UPDATE_GAMEPASSCARD, this.updateGamePassCard, this);
    this.option.setTagSelectEvent((tab, index) => this.switchTagDelegate(tab, index));
    ask(CmdCode.GAME_TOKEN_MAIN_PAGE);
  }

  clickCloseCb(): void {
    PopDataLayer.of(this).close();
  }

  clickHuoYueTaskCb(): void {
    open(ViewConstantVals.GAMEPASSTASK);
  }

  /**
   * Does nothing until a page has arrived, since the pack ids come from it. The place of the
   * clicked button decides between the two packs.
   */
  clickBuyGiftCb({ target }: ClickEvent): void {
    const page = this._currentPageData;
    if (page)
      GameUtil.buyTicketPackage(
        target.isInside(this.options[0]) ? page.jyLibao : page.dcLibao,
        SPECIALSHOPICONPATH.xiguaCjGift,
      );
  }

  clickOneKeyGet(): void {
    this.requestGetAward(this._currentPageIndex);
  }

  /**
   * Claims by page type and names no row. The new faces and red points come from the replies that
   * refresh asks for, not from a change made here.
   */
  requestGetAward(type: number): void {
    const claim = request(
      CmdCode.GAME_TOKEN_PAGE_AWARD,
      buildProto.GameTokenPageAwardResp,
      buildProto.GameTokenPageAwardReq,
      { type },
    );
    void playTurn(this, claim, { refresh: () => this.refresh() });
  }

  listCall(node: Node, index: number): void {
    const row = this._currentPageData?.awards[index];
    if (!row) return;
    const [cells, faces] = [node.get('award').children, node.get('state').children];
    // Rows of the points page are named by the points they need, such as 50点, and those of the
    // other two by their day.
    node.get('day', Label).string = this._currentPageData?.type === POINTS_PAGE ? `${row.need}点` : `第${row.index}天`;
    showColumn(cells[0], faces[0], row.fa, row.fs);
    showColumn(cells[1], faces[1], row.sa, row.ss);
    showColumn(cells[2], faces[2], row.ta, row.ts);
  }

  private switchTagDelegate(chosen: Node, index: number): void {
    for (const tab of this.option.getTagNodes()) tab.get('title').color = tab === chosen ? '#AB4000' : '#0B5284';
    // Tabs count from 0 and pages from 1, so tab 2 is page 3, the points page. This must be set
    // before the request below, which reads it.
    this._currentPageIndex = index + 1;
    // Copies the dot already known for this tab, so the claim button is right without waiting for
    // another main page reply.
    this.oneKeyRedPoint.active = this.rpList[index].active;
    this.requestPageContentByIndex();
  }

  private updateGamePassCard(): void {
    if (this._currentPageIndex !== 1) this.requestPageContentByIndex();
  }

  private requestPageContentByIndex(): void {
    this.sendLoginMsg(CmdCode.GAME_TOKEN_SECOND_PAGE, buildProto.GameTokenSecondPageReq, {
      type: this._currentPageIndex,
    });
  }

  private refresh(): void {
    this.requestPageContentByIndex();
    ask(CmdCode.GAME_TOKEN_MAIN_PAGE);
  }

  private initViewByType(page: GameTokenSecondPageResp): void {
    // Drops a late reply for a tab that the player has left, which would otherwise fill the list
    // with the rows of another pass.
    if (page.type !== this._currentPageIndex) return;
    const countsPoints = page.type === POINTS_PAGE;
    // The number of rows reached. On the points page 370 points make 7 rows at 50 each, with the
    // rest cut off; on the other pages the schedule is already a count of days.
    const reached = countsPoints ? Math.floor(page.schedule / POINTS_A_ROW) : page.schedule;
    // Has to be worked out before the stored page is replaced, or the two types would always be
    // equal.
    const isNewPage = page.type !== this._currentPageData?.type;
    this._currentPageData = page;
    this.leftDay.string = timeText(page.leftTime);
    this.signDay.string = countsPoints ? `${page.schedule}` : `${page.schedule} 天`;
    this.showOption(this.options[0], page.jyState, page.jyLibao);
    this.showOption(this.options[1], page.dcState, page.dcLibao);
    // The new page must be stored by now, because listCall reads its rows from there.
    this.list.numItems = page.awards.length;
    // Only a change of page goes back to the top. A reload of the same page, as after a claim,
    // skips this jump.
    if (isNewPage) {
      this.list.pointOut(-1);
      this.list.scrollTo(0, 0);
    }
    // Up to 6 rows reached give -1. From there on the target is two less than the count, so 7 rows
    // reached point out index 5.
    this.list.pointOut(reached > 6 ? reached - 2 : -1, 0.25);
  }

  /**
   * A state of 0 shows the locked face, and any other the unlocked one. The price goes on the
   * button inside the locked face; if the pack is unknown, its title stays as it was.
   */
  private showOption(faces: Node, state: number, packId: number): void {
    const pack = GameUtil.getGiftPackPropInfo(packId);
    faces.get('lock').active = state === 0;
    faces.get('unlock').active = state !== 0;
    if (pack) faces.get('lock', BuyBtnPlus).setBtnTitle(`${pack.price}`);
  }

  private initRedPoint({ rpList }: GameTokenMainPageResp): void {
    const flags = rpList.map(flag => flag === 1);
    this.rpList.forEach((dot, page) => (dot.active = flags[page] ?? false));
    // Before a tab is chosen the index is -1, which finds no flag and leaves the dot off.
    this.oneKeyRedPoint.active = flags[this._currentPageIndex - 1] ?? false;
    // Lit by the flag of the points page, at index 2, or by the one after it, which has no page of
    // its own.
    this.huoYueRedPoint.active = flags.slice(2, 4).includes(true);
    for (const type of ICON_TYPES)
      events.emit(ConstantVals.NOTIFY_OPERATION_ACTICON_REDPOINT, type, flags.includes(true));
  }
}

declare module '@game/engine' {
  interface GlobalEvents {
    [UPDATE_GAMEPASSCARD]: [];
  }
}
