/*
 * Runs the exchange shop: it loads the page of offers, lays out the tags, shows the goods of the
 * chosen sub-tag and sends exchanges. Tags, rows and the phone view don't call it but emit global
 * events, which onLoad binds to its handlers. Each page message is sorted into groups by main and
 * sub menu; the first one also builds the tags and opens the first of them, and later ones only
 * refresh the rows. The current choice selects which group is drawn, so it must be set before rows
 * are made.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { whenGiven } from '@game/client/util/Components/turn/whenGiven';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { MathUtil } from '@game/client/util/MathUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { ask, closeViews } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { PHONE_CHARGE_ID } from '@game/common/data/giftShop';
import { buildProto, CmdCode, type FragmentMall2Item, type FragmentMall2PageResp } from '@game/common/proto';
import { bind, events, Label, List, log, Node, Prefab, ScrollView, WORLD_CENTRE } from '@game/engine';
import { GiftRecordItemScript } from '../records/GiftRecordItemScript';
import { fetchHistory, type RecordEntry } from '../records/history';
import {
  CLICK_TAG_EVENT,
  type Description,
  type ExchangeWish,
  GiftExchangeItemInfoMap,
  GiftExchangeMainTagMap,
  SEND_EXCHANGE_EVENT,
  SHOW_PROP_DESC,
  SUBTAG_HEIGHT_LIGHT,
  SubTagState,
  type TagChoice,
  type TagFold,
  UPDATA_CONTENT_HEIGHT,
} from './GiftExchangeData';
import { GiftExchangeItem } from './GiftExchangeItem';
import { GiftExchangeOptionItem2, slide, TAG_GAP } from './GiftExchangeOptionItem2';

/** What each button passes to `clickBtnsCb`. */
export const ShopButton = { history: '2', back: '3', getMore: '4', outsideTip: '20' } as const;

/** Where the tip that comes with an award stands, so that it doesn't hide what was won. */
const BELOW_AWARD = { x: WORLD_CENTRE.x, y: -12 };

const CHARGED = '奖励兑换成功';

/**
 * Serves both the first load and the refresh after an exchange. The answer is not used here: it
 * reaches initGiftExchangMainView through the listener set in onLoad.
 */
const askPage = () => ask(CmdCode.FRAGMENT_MALL2_PAGE);
/**
 * Drops fractions and never shows less than zero: 1234.9 is shown as 1234 and -5 as 0.
 */
const amountText = (amount: number) => MathUtil.addComma(Math.max(0, Math.trunc(amount)));

/** The shop for fragments and tokens: folding tags at the left, the goods of one sub-tag at the right. */
export class GiftExchangeShopView extends WebsocketComponent {
  scoreLab = bind(Label);
  tokenLab = bind(Label);
  fragmentLab = bind(Label);
  tagList = bind(Node);
  tagPre = bind(Prefab);
  goodsView = bind(ScrollView);
  rowList = bind(Node);
  rowPre = bind(Prefab);
  filterMark = bind(Node);
  tips = bind(Node);
  /** Takes the touch that puts the tip away. */
  tipsMask = bind(Node);
  historyPanel = bind(Node);
  historyList = bind(List);
  noRecordNode = bind(Node);

  private page?: FragmentMall2PageResp;
  /** For each main tag, the goods of its three sub-tags. */
  private groups = new Map<number, FragmentMall2Item[][]>();
  /** Each tag with the height at which it will come to rest. */
  private tags: { item: GiftExchangeOptionItem2; y: number }[] = [];
  /**
   * Holds the rows that the filter hides as well, in the order of shownGoods; updatePropInfo
   * compares the two place by place.
   */
  private rows: GiftExchangeItem[] = [];
  /**
   * Unset until a tag is first chosen. subTag counts from 1, while the lists in groups count from
   * 0.
   */
  private current?: TagChoice;
  private history: RecordEntry[] = [];

  /** All players buy from one stock. */
  override get showsOthers(): boolean {
    return true;
  }

  override onLoad(): void {
    events.on(CLICK_TAG_EVENT, this.showGiftExchangeItemByTag, this);
    events.on(UPDATA_CONTENT_HEIGHT, this.setPropOptionListHeight, this);
    events.on(SUBTAG_HEIGHT_LIGHT, this.setSubTagHeightLight, this);
    events.on(SHOW_PROP_DESC, this.showPropDesc, this);
    events.on(SEND_EXCHANGE_EVENT, this.sendExchangByID, this);
    // Listens before asking, so that the answer finds its handler.
    this.listen(CmdCode.FRAGMENT_MALL2_PAGE, buildProto.FragmentMall2PageResp, this.initGiftExchangMainView);
    askPage();
    PlatformAPI.instance.fixUIOnStart(ViewConstantVals.GIFTLAYER.name, this);
  }

  clickBtnsCb(_event: unknown, button: string): void {
    switch (button) {
      case ShopButton.history:
        if (!this.historyPanel.active) void this.getAllRecord();
        return;
      case ShopButton.back:
        // Back leaves one layer at a time: the history panel if it is open, otherwise the whole
        // shop.
        return this.historyPanel.active ? this.initRecordList(null) : closeViews(ViewConstantVals.GIFTLAYER);
      case ShopButton.getMore:
        closeViews(ViewConstantVals.GIFTLAYER);
        return GameUtil.openMall();
      case ShopButton.outsideTip:
        return this.showPropDesc({ state: false });
    }
  }

  clickShowLimitCb(): void {
    // The mark's visibility is itself the filter's state; applyFilter reads it, and no other field
    // holds it.
    this.filterMark.active = !this.filterMark.active;
    this.showFromTop();
  }

  listCall(row: Node, index: number): void {
    row.component(GiftRecordItemScript).show(this.history[index]);
  }

  private initGiftExchangMainView(page: FragmentMall2PageResp): void {
    const isFirst = !this.page;
    this.page = page;
    this.scoreLab.string = amountText(page.totalScore * PropmultManager.MultRate);
    this.tokenLab.string = amountText(page.tokenCount);
    this.fragmentLab.string = amountText(page.fragmentCount);
    this.initGiftExchangeItemInfoMap(page.itemList);
    if (!isFirst) return this.updatePropInfo();
    this.initTagList();
    // Goes through the scheduler rather than inline, and must follow initTagList, which fills the
    // tags that it reads.
    this.scheduleOnce(this.openDefaultTag, 0);
  }

  /**
   * Sorts the page into groups and only reads GiftExchangeItemInfoMap. The groups start afresh, so
   * an offer that has left the page disappears.
   */
  private initGiftExchangeItemInfoMap(entries: readonly FragmentMall2Item[]): void {
    this.groups = new Map();
    for (const entry of entries) {
      const good = GiftExchangeItemInfoMap.get(entry.itemId);
      if (!good) continue;
      const lists = this.groups.get(good.mainMenu) ?? [[], [], []];
      this.groups.set(good.mainMenu, lists);
      // Sub menus count from 1, so sub menu 2 goes to lists[1]. One outside 1 to 3 finds no list
      // and its entry is left out.
      lists[good.subMenu - 1]?.push(entry);
    }
  }

  /** The offers of a new week take the place of the last one's. */
  private updatePropInfo(): void {
    const goods = this.shownGoods;
    // Rows are reused only if the same ids stand in the same order. Rows 11, 12, 13 against goods
    // 11, 13 differ in length and are made anew. Reuse keeps the pictures in place.
    const isSame = goods.length === this.rows.length && goods.every((it, i) => it.itemId === this.rows[i].ExchangeID);
    if (isSame) this.rows.forEach((row, index) => row.initExchangPropInfo(goods[index]));
    else this.makeRows();
    // Needed even when the rows are reused, because new balances can change which goods are
    // affordable.
    this.applyFilter();
  }

  private get shownGoods(): readonly FragmentMall2Item[] {
    // Before any choice these defaults find no group, which gives an empty list rather than an
    // error.
    const { mainTag = -1, subTag = 0 } = this.current ?? {};
    return this.groups.get(mainTag)?.[subTag - 1] ?? [];
  }

  private makeRows(): void {
    this.rowList.destroyAllChildren();
    this.rows = this.shownGoods.map(entry => {
      const row = this.rowList.addChild(this.rowPre.instantiate()).component(GiftExchangeItem);
      row.SubTagIndex = this.current?.subTag ?? row.SubTagIndex;
      row.initExchangPropInfo(entry);
      return row;
    });
  }

  private initTagList(): void {
    let y = 0;
    for (const [mainTag, lists] of this.groups) {
      const node = this.tagList.addChild(this.tagPre.instantiate());
      const item = node.component(GiftExchangeOptionItem2);
      node.setPosition(0, y);
      item.Content = GiftExchangeMainTagMap.get(mainTag) ?? '';
      item.MainTag = mainTag;
      item.MainIcon = false;
      item.SubTagArray = [...lists.keys()].filter(index => lists[index].length > 0);
      this.tags.push({ item, y });
      // Tags stack downwards from 0. With a height of 80 and the gap of 10, two tags stand at 0
      // and -90, and the list's height becomes 180.
      y -= node.height + TAG_GAP;
    }
    this.tagList.height = -y;
  }

  private openDefaultTag(): void {
    const item = this.tags.at(0)?.item;
    if (!item) return;
    item.MainTagState = true;
    // NORMAL places the sub-tags without a slide and also emits UPDATA_CONTENT_HEIGHT, so the tags
    // below make room at once.
    item.SubTagListState = SubTagState.NORMAL;
    item.SubTagItemState = item.SubFirstTag;
    // SubFirstTag is an index from 0, the event's subTag counts from 1.
    item.showPropByTag(item.MainTag, item.SubFirstTag + 1);
  }

  private setPropOptionListHeight({ state, mainTag, distance, len }: TagFold): void {
    // NORMAL counts as unfolding. If a fold reports a distance of 190, a tag below that rests at
    // -90 goes to -280, and folding brings it back to -90.
    const growth = state === SubTagState.FOLD ? -distance : distance;
    this.tagList.height += growth;
    for (const tag of this.tags.filter(({ item }) => item.MainTag > mainTag)) {
      // Reckons from the stored resting height, not from the node, which may still be sliding from
      // an earlier click; otherwise quick clicks would add up to a wrong place.
      tag.y -= growth;
      slide(tag.item.node, tag.y, state, len);
    }
  }

  private setSubTagHeightLight({ mainTag, index }: { mainTag: number; index: number }): void {
    // -1 matches no sub-tag, so every other main tag loses its highlight.
    for (const { item } of this.tags) item.SubTagItemState = item.MainTag === mainTag ? index : -1;
  }

  private showGiftExchangeItemByTag({ mainTag, subTag }: TagChoice): void {
    log.info(`主标签:${mainTag},子标签:${subTag}`);
    if (mainTag === this.current?.mainTag && subTag === this.current.subTag) {
      return log.info('主标签和子标签都相同,不刷新商品!');
    }
    // Must precede makeRows, which reads the choice through shownGoods and for each row's
    // SubTagIndex.
    this.current = { mainTag, subTag };
    for (const { item } of this.tags) item.MainIcon = item.MainTag === mainTag;
    this.makeRows();
    this.showFromTop();
  }

  private showFromTop(): void {
    this.applyFilter();
    this.goodsView.scrollToTop();
  }

  private applyFilter(): void {
    const { page } = this;
    for (const row of this.rows)
      row.ItemShow = !this.filterMark.active || (page !== undefined && row.isAffordable(page));
  }

  private showPropDesc(description: Description): void {
    this.tips.active = this.tipsMask.active = description.state;
    if (!description.state) return;
    // The description button reports a world position, while the tip is placed in this view's own
    // space.
    this.tips.position = this.node.fromWorld(description.pos);
    this.tips.get('desc', Label).string = description.text;
  }

  private sendExchangByID({ prop_id, phoneNumber, verify }: ExchangeWish): void {
    const body = { itemId: prop_id, phoneNum: phoneNumber, verifyCode: verify };
    const price = { id: ConstantVals.SPAR_ID, count: GiftExchangeItemInfoMap.get(prop_id)?.fragmentCount ?? 0 };
    const confirm = (text: string) =>
      void ResourceLoadUtil.openTipsSml(text, { time: 2, isShielding: false, pos1: BELOW_AWARD });
    // Closes the phone view itself, since this path does not rely on the exchange message that the
    // view listens for.
    const confirmCharge = () => {
      confirm(CHARGED);
      closeViews(ViewConstantVals.GIFTEXCHANGE_PHONEVIEW);
    };
    void playTurn(
      this,
      request(CmdCode.FRAGMENT_MALL2_EXCHANGE, buildProto.ActAwardResp, buildProto.FragmentMall2BuyReq, body),
      {
        present(awards, { awardType }) {
          confirm(awardType === PHONE_CHARGE_ID ? CHARGED : '兑换成功');
          GameUtil.showAward(awards);
        },
        // What goes to a phone is no gain that the backpack would show.
        onLost: phoneNumber ? whenGiven(this, price, confirmCharge) : undefined,
        refresh: askPage,
      },
    );
  }

  private async getAllRecord(): Promise<void> {
    const entries = await fetchHistory(this);
    // Without entries the panel stays shut; an empty list still opens it and shows the "no record"
    // node.
    if (entries) this.initRecordList(entries);
  }

  /** Null puts the panel away. */
  private initRecordList(entries: RecordEntry[] | null): void {
    // Set before numItems, because listCall fills the rows from this array by index.
    this.history = entries ?? [];
    this.historyPanel.active = entries !== null;
    this.noRecordNode.active = this.history.length === 0;
    this.historyList.numItems = this.history.length;
  }
}
