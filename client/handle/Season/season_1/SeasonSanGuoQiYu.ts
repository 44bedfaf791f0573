/*
 * Works as a chain of two requests: choosing a camp asks for its list of pages, and that reply
 * settles on a page and asks for its content. A click on a row asks for another page of the same
 * camp, and a claim starts the chain again. The page asked for is remembered here, but the
 * highlight follows openPage in the last page reply, so it moves only once the content has come.
 */
import { awardCountText } from '@game/client/util/amountText';
import { Season3DataConfig } from '@game/client/handle/Season/season_3/season3Data';
import { Season5Config } from '@game/client/handle/Season/season_5/Season5Data';
import { ActivitySubContentBaseComponent } from '@game/client/util/Components/tabs/ActivitySubContentBaseComponent';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { showOnly } from '@game/client/util/Components/showOnly';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews } from '@game/client/util/shorthands';
import { buildProto, CmdCode, type SeasonQiYuCampPageResp, type SeasonQiYuMainPageResp } from '@game/common/proto';
import { bind, type ClickEvent, Label, List, Node, Sprite, SpriteFrame } from '@game/engine';
import { SeasonOneActEnum } from './SeasonOneData';

/**
 * Marks that no page is chosen. After a change of camp it makes initMainView fall back to the
 * first page in the list.
 */
const NO_PAGE = -1;
const TITLE_INKS = { chosen: '#b82720', other: '#0b5097' };
const COUNT_INKS = { enough: '#FFFFFF', short: '#FF3B3B' };

/** The three-kingdoms adventure: each page of a camp's stories takes hero cards for its awards. */
export class SeasonSanGuoQiYu extends ActivitySubContentBaseComponent {
  override subIndex = SeasonOneActEnum.SEASON_SGQY;
  campOption = bind(TagList);
  pageList = bind(List);
  cardList = bind(List);
  selectSp = bind(SpriteFrame);
  unselectSp = bind(SpriteFrame);
  campRp = bind(Node);
  awards = bind(Node);
  state = bind(Node);
  desc = bind(Label);

  /**
   * Camps count from 1, while the tabs count from 0.
   */
  private _currentCampTag = 1;
  /**
   * The page last asked for. It can be ahead of _pageInfo.openPage until the reply arrives.
   */
  private _currentPageTag = NO_PAGE;
  /** The rows of the story pages, by their place. */
  private readonly _optionObj = new Map<number, { id: number; target: Node }>();
  private _campInfo: SeasonQiYuMainPageResp | null = null;
  private _pageInfo: SeasonQiYuCampPageResp | null = null;

  /** The page asks for its data itself. */
  setData(): void {}

  override onLoad(): void {
    this.listen(CmdCode.SEASON_QIYU_MAIN_PAGE, buildProto.SeasonQiYuMainPageResp, this.initMainView);
    this.listen(CmdCode.SEASON_QIYU_CAMP_PAGE, buildProto.SeasonQiYuCampPageResp, this.initPageView);
    this.campOption.setTagSelectEvent((_tag, index) => {
      this._currentCampTag = index + 1;
      this._currentPageTag = NO_PAGE;
      this.requestCampInfo(index + 1);
    }, -1);
  }

  override onEnable(): void {
    // Each showing goes back to the first camp, whichever was open before.
    this.campOption.setTag(0);
  }

  initMainView(camp: SeasonQiYuMainPageResp): void {
    this._campInfo = camp;
    this.campRp.children.forEach((dot, index) => (dot.active = camp.rp[index] === 1));
    // The chosen page may be of a camp that was left before its reply came.
    if (!camp.tags.some(({ id }) => id === this._currentPageTag)) this._currentPageTag = camp.tags.at(0)?.id ?? NO_PAGE;
    // Rows of the former list must go, or initPageView would repaint them by old ids: after six
    // pages, a camp with four would keep the entries of places 4 and 5.
    this._optionObj.clear();
    this.pageList.numItems = camp.tags.length;
    // A camp without pages has nothing to ask for, so the content already on display stays.
    if (this._currentPageTag !== NO_PAGE) this.requestPageInfo(this._currentPageTag);
  }

  initPageView(page: SeasonQiYuCampPageResp): void {
    this._pageInfo = page;
    // Repaints the noted rows directly instead of drawing the list again. A row may have been
    // destroyed since it was noted, hence the check.
    for (const { id, target } of this._optionObj.values())
      if (target.isValid) this.showChosen(target, id === page.openPage);
    GameUtil.setAwardIconComponent(this.awards.children, page.awardShow);
    // Holding 2 of 3 needed cards makes this false. A page that needs no cards counts as complete,
    // as every is true for an empty list.
    const isComplete = page.needCards.every(({ count, myCount }) => myCount >= count);
    showOnly(this.state, isComplete ? 'get' : 'unget');
    this.cardList.numItems = page.needCards.length;
    this.desc.string = page.desc;
  }

  listCall(row: Node, index: number): void {
    const tag = this._campInfo?.tags[index];
    if (!tag) return;
    this._optionObj.set(index, { id: tag.id, target: row });
    void this.loadSpriteFrame(Season3DataConfig.getPageInfoByID(tag.id).title, row.get('title', Sprite));
    // The last page reply may still be of the former camp. Then no row is highlighted until
    // initPageView repaints them.
    this.showChosen(row, tag.id === this._pageInfo?.openPage);
    row.get('rp').active = tag.rp === 1;
  }

  cardListCall(row: Node, index: number): void {
    const card = this._pageInfo?.needCards[index];
    if (!card) return;
    const { name, url } = Season3DataConfig.getHeroInfoByID(card.id);
    const icon = row.get('icon', Sprite);
    // A row may have shown another card before, so without a url its old picture must be cleared.
    if (url) void this.loadSpriteFrame(url, icon);
    else icon.spriteFrame = null;
    row.get('name', Label).string = name;
    const held = row.get('layout/count1', Label);
    held.string = awardCountText(card.id, card.myCount);
    held.node.color = card.myCount >= card.count ? COUNT_INKS.enough : COUNT_INKS.short;
    row.get('layout/count2', Label).string = awardCountText(card.id, card.count);
  }

  /** Bound to a row's button. */
  clickPageOptionCb({ target }: ClickEvent): void {
    const page = this._campInfo?.tags[this.pageList.indexOf(target)]?.id;
    // Ignores a row that has no tag, and a page that was already asked for, even if its reply is
    // still on the way.
    if (page === undefined || page === this._currentPageTag) return;
    this._currentPageTag = page;
    this.requestPageInfo(page);
  }

  requestCampInfo(campId: number): void {
    this.sendLoginMsg(CmdCode.SEASON_QIYU_MAIN_PAGE, buildProto.SeasonQiYuMainPageReq, { campId });
  }

  requestPageInfo(pageId: number): void {
    this.sendLoginMsg(CmdCode.SEASON_QIYU_CAMP_PAGE, buildProto.SeasonQiYuPageReq, { pageId });
  }

  clickGetAwards({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    if (!this._pageInfo) return;
    // Claims the page on display, by the reply's openPage. _currentPageTag may already name a page
    // whose content hasn't come.
    const claim = request(CmdCode.SEASON_QIYU_AWARD, buildProto.SeasonQiYuAwardResp, buildProto.SeasonQiYuPageReq, {
      pageId: this._pageInfo.openPage,
    });
    void playTurn(this, claim, {
      refresh: () => {
        // The chosen page is left as it is, so initMainView stays on it if the camp still lists
        // it.
        this.requestCampInfo(this._currentCampTag);
        this.sendLoginMsg(CmdCode.SEASON_PAGE);
      },
    });
  }

  clickCloseCb(): void {
    closeViews(Season5Config.SubViewConfig.SAN_GUO_QIYU);
  }

  private showChosen(row: Node, isChosen: boolean): void {
    row.get('title').color = isChosen ? TITLE_INKS.chosen : TITLE_INKS.other;
    row.get('bg', Sprite).spriteFrame = isChosen ? this.selectSp : this.unselectSp;
  }
}
