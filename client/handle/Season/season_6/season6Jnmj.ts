/*
 * Runs a draw for a gift pack and a bonus rate, each of which can be locked before drawing again,
 * and sells the resulting pack. Choosing a tab sets the tier in _curViewType and requests its
 * page; initView then stores the page in _data and fills the panel from it. A draw sends the
 * tier's lock states, plays the rows that weren't locked and passes the reply to the same
 * initView. Lock states are read and written through Season6DataConfig, and lastPages decides when
 * a page may overwrite them.
 */
import { awaitedCommands } from '@game/client/net/questions';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { amountText } from '@game/client/util/amountText';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { BuyBtnPlus } from '@game/client/util/Components/buy/BuyBtnPlus';
import { showOnly } from '@game/client/util/Components/showOnly';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { onSessionEnd } from '@game/client/util/sessionState';
import { closeViews, open, tell } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { type Award, buildProto, CmdCode, type SeasonJnmjPageResp } from '@game/common/proto';
import {
  Animation,
  bind,
  bindAll,
  Button,
  type ClickEvent,
  events,
  Label,
  Node,
  Skeleton,
  SpriteFrame,
} from '@game/engine';
import { restIdleCountdown } from '../plays/restIdleCountdown';
import { roomRequest } from '../plays/roomRequest';
import { SeasonActConfig } from '../season_1/SeasonOneData';
import { SeasonNames } from '../seasonNames';
import { Season6DataConfig, SeasonJnmjGiftTypeEnum, SilkLock } from './season6Data';
import { showChosenTitle } from './showChosenTitle';

/**
 * These are called without their object, so they must not depend on `this`.
 */
const { getJnmjGiftLockState, setJnmjGiftLockState, SubViewConfig } = Season6DataConfig;

/** The buttons' custom data. */
export const SilkButton = {
  rule: '1',
  close: '2',
  lockPack: '3',
  unlockPack: '4',
  lockRate: '5',
  unlockRate: '6',
  draw: '7',
  buy: '8',
} as const;

const LOCKED = 1;
/**
 * A rate in percent: at 100 or less the panel shows no bonus and refuses to lock it.
 */
const NO_BONUS = 100;
const MOVES = 4;
const RATE_ROW_DELAY = 0.35;
const NOTE_TILT = -10;
/** Where a row comes to rest. */
const MIDDLE_BAG = 2;

/** By tier. */
const lastPages = new Map<number, SeasonJnmjPageResp>();
// The map belongs to the module and outlives the panel, so without this the next session's pages
// would be compared with the previous session's draws.
onSessionEnd(() => lastPages.clear());

/** Silk bags: a pack and a bonus are drawn, either may be locked and the other drawn again, and then the pack is bought. */
export class season6Jnmj extends WebsocketComponent {
  /** The rows of bags, each in the two halves "mask/silkBag" and "mask/rightBag". */
  jnPriceAnimateNode = bind(Node);
  jnMultAnimateNode = bind(Node);
  giftTagList = bind(TagList);
  lockPrice = bind(Label);
  lockMult = bind(Label);
  resultPriceNode = bind(Node);
  resultMultNode = bind(Node);
  findCost = bind(BuyBtnPlus);
  oldBeanCount = bind(Node);
  /** The caption of the beans; nothing changes it. */
  nowPrice = bind(Label);
  beanAward = bind(AwardIconComponent);
  leftTime = bind(Label);
  tagSps = bindAll(SpriteFrame);
  /** Both hold "lock" and "unlock". */
  lockPriceNode = bind(Node);
  lockMultNode = bind(Node);
  lockPriceCost = bind(AwardIconComponent);
  unlockPriceCost = bind(AwardIconComponent);
  lockMultCost = bind(AwardIconComponent);
  unlockMultCost = bind(AwardIconComponent);
  buyBtn = bind(BuyBtnPlus);
  maskNode = bind(Node);
  findBtnBg = bind(Button);
  findBtn = bind(Button);
  findEff = bind(Node);

  /**
   * The three skeletons are found in onLoad, so nothing may use them before it has run.
   */
  private _role!: Skeleton;
  private _lightUp!: Skeleton;
  private _lightDown!: Skeleton;
  private _curViewType = SeasonJnmjGiftTypeEnum.ZHONG_HU;
  /**
   * Undefined until the first page; until then the setters and buttons fall back to defaults.
   */
  private _data?: SeasonJnmjPageResp;

  set FindBtn(isReady: boolean) {
    this.findBtnBg.interactable = this.findBtn.interactable = this.findEff.active = isReady;
  }

  /**
   * Reads limit and bought from _data, so initView must store the page first. While no pack is
   * drawn, the hint replaces the result and the buy button's title is question marks. With a limit
   * of 3 and 3 bought, a drawn pack can be neither bought nor drawn again.
   */
  set CurGiftID(packId: string) {
    const { limit = 0, bought = 0 } = this._data ?? {};
    const isDrawn = packId !== '';
    const price = GameUtil.getGiftPackPropInfo(packId)?.price;
    const beans = GameUtil.getLuckBeanCountByGiftID(packId);
    this.resultPriceNode.active = this.oldBeanCount.active = isDrawn;
    this.node.get('hint').active = !isDrawn;
    this.lockPrice.string = price === undefined ? '' : String(price);
    this.oldBeanCount.get('title', Label).string = amountText(beans);
    if (isDrawn) this.buyBtn.setBtnInteractable(bought < limit);
    this.FindBtn = bought < limit;
    this.buyBtn.setBtnTitle(price === undefined ? '????' : String(price));
    this.PriceSelectEff = isDrawn;
  }

  /**
   * The beans are those of the pack in _data times the rate: 200 beans at 150 make 300. A rate of
   * 0 counts as a factor of 1, so the beans still show in full.
   */
  set CurRate(percent: number) {
    const beans = GameUtil.getLuckBeanCountByGiftID(this._data?.libaoId ?? '');
    this.resultMultNode.active = percent > NO_BONUS;
    this.lockMult.string = `x${percent}%`;
    this.beanAward.setIcon(ConstantVals.PROPDATA_LUCKYSCORE, beans * (percent === 0 ? 1 : percent / 100));
    this.RateSelectEff = percent > NO_BONUS;
  }

  set PriceSelectEff(isOn: boolean) {
    lightMiddle(this.jnPriceAnimateNode, isOn);
  }

  set RateSelectEff(isOn: boolean) {
    lightMiddle(this.jnMultAnimateNode, isOn);
  }

  override onLoad(): void {
    SeasonActConfig.LOGIN_GAMEROOM_TIMES++;
    this._role = this.node.get('bg/mask/role', Skeleton);
    this._lightUp = this.node.get('light/lightUp', Skeleton);
    this._lightDown = this.node.get('light/lightDown', Skeleton);
    this.listen(CmdCode.SEASON_JNMJ_PAGE, buildProto.SeasonJnmjPageResp, page => {
      // A page doesn't say its tier. While another is awaited, the player has turned away from this one's tier.
      if (!awaitedCommands().includes(CmdCode.SEASON_JNMJ_PAGE)) this.initView(page);
    });
    this.giftTagList.setTagSelectEvent((_tab, index) => {
      showChosenTitle(this.giftTagList, index, this.tagSps);
      // Tabs count from 0 and tiers from 1, so the third tab asks for tier 3.
      this._curViewType = index + 1;
      this.initGiftByType(this._curViewType);
      // The stored locks are shown at once; the page that follows may replace them.
      this.initGiftLockInfo(this._curViewType);
      this.reqViewData(this._curViewType);
    });
    events.emit(SeasonNames.SeasonEntranceIconRedPointEvent, false);
    restIdleCountdown(this);
  }

  initView(page: SeasonJnmjPageResp): void {
    this._data = page;
    const note = this.node.get('maxRate');
    note.active = page.maxRate > 0;
    note.get('value').angle = NOTE_TILT;
    note.get('value', Label).string = `${page.maxRate}%`;
    // Clears whatever a draw left on: both lights and the shield.
    this._lightUp.node.active = this._lightDown.node.active = this.maskNode.active = false;
    for (const cell of [this.lockPriceCost, this.unlockPriceCost]) showCost(cell, page.lockCost);
    for (const cell of [this.lockMultCost, this.unlockMultCost]) showCost(cell, page.rateCost);
    this.showDrawCost(page.refreshCost);

    // This must come before the lock display is refreshed, since it may change the stored states
    // which that display reads.
    takeLocks(this._curViewType, page);
    this.initGiftLockInfo(this._curViewType);
    this.leftTime.string = String(Math.max(0, page.limit - page.bought));
    this.CurGiftID = page.libaoId;
    this.CurRate = page.rate;
  }

  /** Both halves of a row look the same, so it begins each move where the last one ended. */
  async playTargetAnimation(row: Node, light: Skeleton): Promise<void> {
    const bags = row.getComponent(Animation);
    if (!bags) return;
    // Each move is awaited, so the four run one after another, and the light comes on only when
    // the row has stopped.
    for (let move = 0; move < MOVES; move++) await bags.perform('move');
    light.node.active = true;
    await light.perform('animation');
    light.node.active = false;
  }

  /** Runs the rows that were drawn anew. */
  async findAwardCb({ libaoSt, rateSt }: SeasonJnmjPageResp): Promise<void> {
    if (libaoSt === LOCKED && rateSt === LOCKED) return;
    this._role.setAnimation(0, 'animation1');
    // Queued behind the first animation and looped, so the role keeps moving once that one has
    // ended.
    this._role.addAnimation(0, 'animation2', true);
    // A locked part yields false, which Promise.all passes through at once, so only the rows in
    // motion are waited for.
    await Promise.all([libaoSt !== LOCKED && this.runPackRow(), rateSt !== LOCKED && this.runRateRow()]);
  }

  initGiftByType(tier: number): void {
    for (const row of [this.jnPriceAnimateNode, this.jnMultAnimateNode])
      for (const bag of bagsOf(row).flat()) showOnly(bag, String(tier));
  }

  initGiftLockInfo(tier: number): void {
    this.setGiftLockInfo(tier, SilkLock.pack);
    this.setGiftLockInfo(tier, SilkLock.rate);
  }

  setGiftLockInfo(tier: number, which: number): void {
    const lock = which === SilkLock.pack ? this.lockPriceNode : this.lockMultNode;
    showOnly(lock, getJnmjGiftLockState(tier, which) ? 'lock' : 'unlock');
  }

  clickBtnCb({ target }: ClickEvent, button: string): void {
    GameUtil.unMadClick(target);
    const { libaoId = '', rate = 0, rule = '' } = this._data ?? {};
    const actions: Record<string, () => void> = {
      [SilkButton.rule]: () => open(SubViewConfig.JNMJ_RULE, rule),
      [SilkButton.close]: () => closeViews(ViewConstantVals.SEASON_6_JNMJ),
      [SilkButton.lockPack]: () => (libaoId ? this.setLock(SilkLock.pack, true) : tell('没有可锁定的礼包')),
      [SilkButton.unlockPack]: () => this.setLock(SilkLock.pack, false),
      [SilkButton.lockRate]: () => (rate > NO_BONUS ? this.setLock(SilkLock.rate, true) : tell('没有可锁定的加成')),
      [SilkButton.unlockRate]: () => this.setLock(SilkLock.rate, false),
      [SilkButton.draw]: () => this.draw(),
      [SilkButton.buy]: () => this.buyGift(),
    };
    actions[button]?.();
  }

  reqViewData(index: number): void {
    this.sendGameMsg(CmdCode.SEASON_JNMJ_PAGE, buildProto.SeasonJnmjPageReq, { index });
  }

  buyGift(): void {
    const libaoId = this._data?.libaoId ?? '';
    const pack = GameUtil.getGiftPackPropInfo(libaoId);
    if (!pack) return;
    // Holding exactly the price is enough; less shows the shortage notice and sends nothing.
    if (GameUtil.userInfo.giftCount < pack.price) return GameUtil.ticketInsufficientTips();
    const purchase = roomRequest(
      CmdCode.SEASON_JNMJ_BUY,
      buildProto.CmGetAwardsResp,
      buildProto.SeasonJnmjBuyLibaoReq,
      { libaoId, index: this._curViewType },
    );
    void playTurn(this, purchase, { refresh: () => this.reqViewData(this._curViewType) });
  }

  private draw(): void {
    // Fixed here so that the request and the later refresh name the same tier, even if
    // _curViewType changes meanwhile.
    const tier = this._curViewType;
    const [libaoSt, rateSt] = [SilkLock.pack, SilkLock.rate].map(which => Number(getJnmjGiftLockState(tier, which)));
    if (libaoSt && rateSt) return tell('礼包价格和加成都已锁定,可直接购买');
    const draw = roomRequest(
      CmdCode.SEASON_JNMJ_REFRESH,
      buildProto.SeasonJnmjPageResp,
      buildProto.SeasonJnmjRefreshReq,
      { libaoSt, rateSt, index: tier },
    );
    void playTurn(this, draw, {
      shield: this.maskNode,
      // The reply is a page itself, so the new price stands there even if the next page is late.
      show: async page => {
        // The reply is shown after the rows stop; the other order would reveal the new pack while
        // the bags still move.
        await this.findAwardCb(page);
        this.initView(page);
      },
      refresh: () => this.reqViewData(tier),
    });
  }

  private async runPackRow(): Promise<void> {
    // The old price and glow go first, so they don't sit on moving bags.
    this.PriceSelectEff = this.resultPriceNode.active = false;
    await this.playTargetAnimation(this.jnPriceAnimateNode, this._lightUp);
  }

  private async runRateRow(): Promise<void> {
    // The delay runs even when the pack is locked; when both rows move, this one starts later by
    // RATE_ROW_DELAY.
    await this.wait(RATE_ROW_DELAY);
    this.RateSelectEff = this.resultMultNode.active = false;
    await this.playTargetAnimation(this.jnMultAnimateNode, this._lightDown);
  }

  /** The server hears of it with the next draw, which only a single lock allows. */
  private setLock(which: number, isLocked: boolean): void {
    const other = which === SilkLock.pack ? SilkLock.rate : SilkLock.pack;
    setJnmjGiftLockState(this._curViewType, which, isLocked);
    // Locking one part while the other is already locked gives !true || !true, which is false, so
    // drawing goes off.
    this.FindBtn = !isLocked || !getJnmjGiftLockState(this._curViewType, other);
    this.setGiftLockInfo(this._curViewType, which);
  }

  private showDrawCost(cost: Award | null): void {
    this.findCost.node.active = Boolean(cost?.count);
    // With a count of 2 and a multiplier of 10 the title reads 20.
    if (cost?.count)
      this.findCost.setBtnIcon(cost.id).setBtnTitle(String(cost.count * PropmultManager.getPropMultByID(cost.id)));
  }
}

/**
 * The server hears of a lock with the next draw. Until then the player's own lock stands, as long as it holds the same.
 */
function takeLocks(tier: number, page: SeasonJnmjPageResp): void {
  const last = lastPages.get(tier);
  lastPages.set(tier, page);
  // Say the last page held pack 7 and the player has since locked it: a new page with pack 7 keeps
  // that lock even if the server reports none, while pack 8 takes the server's state. On a tier's
  // first page `last` is undefined, so the server's state is taken.
  if (page.libaoId !== last?.libaoId) setJnmjGiftLockState(tier, SilkLock.pack, page.libaoSt === LOCKED);
  if (page.rate !== last?.rate) setJnmjGiftLockState(tier, SilkLock.rate, page.rateSt === LOCKED);
}

function showCost(cell: AwardIconComponent, cost: Award | null): void {
  cell.setIconCustomCountPrefix(cost?.id, cost?.count, { showTips: false });
}

/** The bags of a row's two halves. Each bag has a picture for every tier. */
const bagsOf = (row: Node): readonly (readonly Node[])[] =>
  ['mask/silkBag', 'mask/rightBag'].map(half => row.get(half).children);

/**
 * The pictures of all tiers in the middle bag are visited, so a glow left on one that is now
 * hidden gets put out too. Both halves are set alike, to keep them looking the same.
 */
function lightMiddle(row: Node, isOn: boolean): void {
  for (const bags of bagsOf(row))
    for (const picture of bags[MIDDLE_BAG].children) picture.get('eff').active = picture.active && isOn;
}
