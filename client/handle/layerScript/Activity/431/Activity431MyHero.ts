/*
 * Holds the roster in heroes, filled page by page as the list is scrolled and merged by id, and
 * draws the list and the details of the selected cricket from it. Upgrades, retirements and
 * catches run through playTurn. Afterwards the view either asks for the whole roster, which also
 * shows what has gone, or starts again from the first page. With picker data the same view serves
 * to choose a fighter, and the roster's own controls are hidden. A catch whose reply was lost is
 * found again in the next whole roster by its gain time.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { POPVIEW_MESSAGE_LIST_ENUM } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { serverNow } from '@game/client/util/math/serverTime';
import { unixTimeConver } from '@game/client/util/math/time';
import { ask, open } from '@game/client/util/shorthands';
import { briefTip } from '@game/client/util/tips/briefTip';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { WHOLE_ROSTER } from '@game/common/data/activity431';
import { CRITICAL_BONUS } from '@game/common/data/crickets';
import { Times } from '@game/common/data/times';
import {
  type Award,
  buildProto,
  CmdCode,
  type JqczCatchQuQuResp,
  type JqczCuZhiPage,
  type JqczQuQuInfo,
} from '@game/common/proto';
import { bind, bindAll, Button, clamp, type ClickEvent, host, Label, List, Node, Skeleton, Toggle } from '@game/engine';
import { Activity431Config, keepTeam, type PickerData } from './Act431Data';
import { Activity431HeroRow } from './Activity431HeroRow';
import { CricketFigure } from './CricketFigure';

const { ViewConfig, HEROCONFIG, ATTACKHEROCOUNT, PROP_BUCHONGWANG, PROP_CUZHIDOUHUN } = Activity431Config;

/** What the catch buttons cost. */
const NETS = { [Times.ALL]: 50, [Times.ONCE]: 1 };

/** The auto-retirement's choices. A row stands for the quality that is its place and two. */
export const RETIREMENTS = [...'二三四五六七八九'].map(quality => `${quality}品及以下自动退役`);
/**
 * Row 5 is value 7, whose text is 七品及以下自动退役.
 */
const DEFAULT_ROW = 5;

const StorageKey = {
  FIRST: 'ACT431FIRST',
  SELECT: 'ACT431SELECT',
  AUTO_SELL: 'ACT431AUTOSELL',
  OWNER: 'ACT431OWNER',
};

/**
 * Forgets the auto-retirement that another player has chosen on this device. It would give this player's crickets away.
 */
function dropChoicesOfOthers(): void {
  const { OWNER, SELECT, AUTO_SELL } = StorageKey;
  const [owner, player] = [host.storage.getItem(OWNER), `${GameUtil.userInfo.dwUserID}`];
  // A device with no stored owner counts as another player's too. FIRST is left alone, so the
  // panel isn't opened again for each player.
  if (owner !== player) for (const key of [SELECT, AUTO_SELL]) host.storage.removeItem(key);
  host.storage.setItem(OWNER, player);
}

/** Shorter than a throw. */
const CLOCK_ERROR_MS = 500;

const UNKNOWN = ' ? ? ?';
const GAIN_TIME = 'Y年%M月%D日%h时%m分%s秒';

/** The labels of the details. The first group says so when nobody is selected; the second keeps what it showed. */
const TRAITS: Record<string, (hero: JqczQuQuInfo) => string> = {
  naili: ({ blood }) => `耐力:${blood}`,
  jiaoli: ({ strength }) => `角力:${strength}`,
  qishi: ({ vigour }) => `气势:${vigour}`,
  yaqian: ({ attack }) => `牙钳:${attack}`,
};
const SKILLS: typeof TRAITS = {
  criticalProb: hero => `暴击:${hero.criticalProb}`,
  // The bonus is a constant, the same for each cricket, so no hero is read.
  criticalAdd: () => `增伤:${CRITICAL_BONUS}`,
  blockProb: ({ blockProb }) => `格挡:${blockProb}`,
  blockDel: ({ blockDel }) => `减伤:${blockDel}`,
  counterProb: ({ counterProb }) => `反击:${counterProb}`,
  power: ({ power }) => `战力:${power}`,
};

/** The player's crickets, to be caught, raised, retired and sent to fight. */
export class Activity431MyHero extends WebsocketComponent {
  p_list = bind(List);
  p_toggle = bind(Toggle);
  p_myHun = bind(AwardIconComponent);
  p_myUsePropNode = bind(AwardIconComponent);
  p_allBtnNode = bind(AwardIconComponent);
  p_oneBtnNode = bind(AwardIconComponent);
  p_leveUpCostNode = bind(AwardIconComponent);
  p_sellNode = bind(AwardIconComponent);
  /** Only in the roster, and only in the picker. */
  p_heroShowNodeAry = bindAll(Node);
  p_heroBattleNodeAry = bindAll(Node);
  p_noHeroNode = bind(Node);
  /** What can only be done with a cricket. */
  heroButtons = bindAll(Button);
  p_currentSelctPjLb = bind(Label);
  p_selectPanelNode = bind(Node);
  p_battlingPower = bind(Label);
  /** The labels that tell of the selected cricket. */
  details = bind(Node);
  figure = bind(CricketFigure);

  protected picker?: PickerData;
  protected heroes: JqczQuQuInfo[] = [];
  /**
   * An index into heroes, not an id. Where it points at nothing, hero is undefined and the actions
   * on a cricket do nothing.
   */
  protected selected = 0;
  private page?: JqczCuZhiPage;
  /**
   * The number of the last page asked for by scrolling, counted from 1. Asking for the whole
   * roster doesn't change it.
   */
  private pagesAsked = 0;
  /**
   * The quality itself, from 2 to 9, which is the place in RETIREMENTS plus 2. This value is also
   * what is stored and sent.
   */
  private retireValue = DEFAULT_ROW + 2;
  /** When a net was thrown whose catch the player has yet to be told. The whole roster shows it. */
  private untoldSince = Infinity;

  override onLoad(): void {
    // Whether there is data decides between picker and roster for the rest of the view's life.
    this.picker = PopDataLayer.of(this).data as PickerData | undefined;
    this.listen(CmdCode.JQCZ_CUZHI_PAGE, buildProto.JqczCuZhiPage, this.showPage);
    // Before the first page has come, reaching the end asks for nothing, as start has already sent
    // that request.
    this.p_list.node.on('endReached', () => this.page && this.queryData(), this);
    for (const node of this.p_heroShowNodeAry) node.active = !this.picker;
    if (!host.storage.getItem(StorageKey.FIRST)) {
      host.storage.setItem(StorageKey.FIRST, '1');
      // This toggles the panel, so it opens here only if it starts hidden.
      if (!this.picker) this.onClickPjPanel();
    }
    // Has to run before the two stored choices are read below, or those of another player would be
    // applied.
    dropChoicesOfOthers();
    this.applyStoredRetirement();
    this.p_toggle.isChecked = host.storage.getItem(StorageKey.AUTO_SELL) === '1';
  }

  override start(): void {
    this.queryData();
  }

  override onDestroy(): void {
    ask(CmdCode.JQCZ_MAIN_PAGE);
  }

  /** Asks for the next page of the roster, if there is one; or for the whole roster, to see what a change has left. */
  queryData(isRefresh = false): void {
    // The first call passes because there is no page yet. With a maxPage of 3, a fourth page is
    // never asked for.
    if (!isRefresh && this.page && this.pagesAsked >= this.page.maxPage) return;
    // Only what was scrolled to counts, or the next page would be skipped.
    const index = isRefresh ? WHOLE_ROSTER : ++this.pagesAsked;
    this.sendLoginMsg(CmdCode.JQCZ_CUZHI_PAGE, buildProto.JqczCuZhiPageReq, { index });
  }

  listCall(node: Node, index: number): void {
    const hero = this.heroes[index];
    const row = node.component(Activity431HeroRow);
    row.hero.init(hero.cid, hero.curLevel, hero.maxLevel);
    row.select.active = index === this.selected;
    row.battling.active = !this.picker && hero.state === 1;
    // With 100 souls, a cricket at level 3 of 5 whose upgrade costs 100 is marked; at 99 souls or
    // at level 5 it is not.
    const canRise = hero.curLevel < hero.maxLevel && (this.page?.hunCount ?? 0) >= hero.upgrade;
    row.rp.active = !this.picker && canRise;
    // Without a picker this is -1 and the title stays empty. Slot 0 reads 1号位.
    const slot = this.picker?.myBattleHeroData.findIndex(one => one?.id === hero.id) ?? -1;
    row.title.string = slot < 0 ? '' : `${slot + 1}号位`;
  }

  onSelectHero({ target }: ClickEvent): void {
    this.selected = this.p_list.indexOf(target);
    this.redraw();
  }

  async onLevelUp(): Promise<void> {
    const { hero } = this;
    if (!hero) return;
    if (hero.curLevel >= hero.maxLevel) return briefTip('已达到最大等级');
    const course = {
      cost: {
        id: PROP_CUZHIDOUHUN,
        count: hero.upgrade,
        held: this.page?.hunCount ?? 0,
        onShort: () => briefTip('斗魂不足'),
      },
      refresh: () => this.queryData(true),
    };
    const reply = await playTurn(this, this.about(CmdCode.JQCZ_CUZHI_UPGRADE, buildProto.JqczUpgradeQuQuResp), course);
    // Without a raised cricket in the reply there is nothing to redraw or animate.
    if (reply?.refresh) this.showLevelUp(reply.refresh);
  }

  onSell(): void {
    const { hero } = this;
    if (!hero) return;
    const retire = this.about(CmdCode.JQCZ_CUZHI_RETIRE, buildProto.CmGetAwardsResp);
    open(ViewConfig.TIPS, {
      str: `是否确认退役${HEROCONFIG[hero.cid].name}？`,
      okCall: () => void playTurn(this, retire, { refresh: () => this.queryData(true) }),
    });
  }

  onSellAll(): void {
    if (this.heroes.length === 0) return;
    // The field is called cid, but it carries the quality up to which crickets are retired. It is
    // fixed here, together with the text of the question, so both speak of the same quality.
    const retire = request(
      CmdCode.JQCZ_CUZHI_RETIRE_ALL,
      buildProto.JqczRetireAllResp,
      buildProto.JqczRetireAllReq,
      { cid: this.retireValue },
      { awardsOf: ({ hun }) => (hun ? [hun] : []) },
    );
    open(ViewConfig.TIPS, {
      str: RETIREMENTS[this.retireValue - 2],
      okCall: () => void playTurn(this, retire, { refresh: () => this.queryData(true) }),
    });
  }

  onClickPjPanel(): void {
    this.p_selectPanelNode.active = !this.p_selectPanelNode.active;
  }

  onPjListClick(_event: ClickEvent, row: string): void {
    // The row arrives as text; row "0" becomes value 2.
    this.setSelectPjInfo(Number(row) + 2);
    this.onClickPjPanel();
  }

  onToggleCheck({ isChecked }: Toggle): void {
    host.storage.setItem(StorageKey.AUTO_SELL, isChecked ? '1' : '0');
  }

  onCatchAllInsect(): void {
    void this.sendCatch(Times.ALL);
  }

  onCatchOneInsect(): void {
    void this.sendCatch(Times.ONCE);
  }

  onSz(): void {
    // State 1 marks a cricket that is in the line-up.
    const data = this.heroes.filter(({ state }) => state === 1).slice(0, ATTACKHEROCOUNT);
    // The callback can come after this view has gone, hence the check of isValid.
    open(ViewConfig.SLECTTEAM, { data, call: () => this.isValid && this.clearLeftDataRefresh() });
  }

  /** To where nets and souls are sold. */
  onAdd(): void {
    open(ViewConfig.GIFT);
    this.onClose();
  }

  onClose(): void {
    PopDataLayer.of(this).close();
  }

  protected get hero(): JqczQuQuInfo | undefined {
    return this.heroes[this.selected];
  }

  protected refreshRightInfo(): void {
    const { hero } = this;
    const label = (name: string) => this.details.get(name, Label);
    const grade = hero && HEROCONFIG[hero.cid];
    // The picker's buttons are also hidden while there is no cricket to pick.
    for (const node of this.p_heroBattleNodeAry) node.active = Boolean(this.picker) && this.heroes.length > 0;
    this.figure.setSkin(hero?.cid);
    label('heroName').string = grade?.name ?? UNKNOWN;
    // Breaks the line after each ， or 。 that has text behind it. The lookahead leaves the last one
    // alone, so no empty line ends the text.
    label('heroInfo').string = grade?.info.replaceAll(/[，。](?=.)/g, '$&\n') ?? UNKNOWN;
    label('getTime').string = hero ? unixTimeConver(hero.gainTime, GAIN_TIME) : UNKNOWN;
    // With nobody selected, the label's own text is cut at the colon, so 耐力:120 keeps its 耐力 and
    // shows question marks behind it.
    for (const [name, textOf] of Object.entries(TRAITS))
      label(name).string = hero ? textOf(hero) : label(name).string.replace(/:.*/, `: ${UNKNOWN}`);
    // The cost cells below keep their last values as well, since they too need a cricket.
    if (!hero) return;
    for (const [name, textOf] of Object.entries(SKILLS)) label(name).string = textOf(hero);
    this.p_leveUpCostNode.setIcon(PROP_CUZHIDOUHUN, hero.upgrade);
    this.p_sellNode.setIcon(PROP_CUZHIDOUHUN, hero.retire);
  }

  private redraw(): void {
    this.p_list.numItems = this.heroes.length;
    this.refreshRightInfo();
    this.p_noHeroNode.active = this.heroes.length === 0;
    for (const button of this.heroButtons) button.interactable = this.heroes.length > 0;
  }

  private showPage(page: JqczCuZhiPage): void {
    // Set before redraw, because listCall compares the souls in the page with each upgrade's cost.
    this.page = page;
    this.merge(page.datas);
    // Only a whole roster can prove that a cricket is gone. A single page lacks most of them
    // without meaning anything by it.
    if (page.index === WHOLE_ROSTER) {
      this.dropAllBut(page.datas);
      this.tellLostCatch(page.datas);
    }
    this.redraw();
    this.p_battlingPower.string = `出战战力:${page.totalPower}`;
    this.p_myHun.setIcon(PROP_CUZHIDOUHUN, page.hunCount);
    this.p_myUsePropNode.setIcon(PROP_BUCHONGWANG, page.wangCount);
    for (const [cell, kind] of [
      [this.p_allBtnNode, Times.ALL],
      [this.p_oneBtnNode, Times.ONCE],
    ] as const)
      cell.setIconCustomCountPrefix(PROP_BUCHONGWANG, NETS[kind], { showTips: false });
  }

  private merge(heroes: readonly JqczQuQuInfo[]): void {
    for (const hero of heroes) {
      // A known cricket is replaced where it stands and a new one goes to the end. A page that
      // arrives after the whole roster therefore adds no duplicates.
      const index = this.heroes.findIndex(({ id }) => id === hero.id);
      this.heroes[index < 0 ? this.heroes.length : index] = hero;
    }
  }

  private dropAllBut(kept: readonly JqczQuQuInfo[]): void {
    // Read after merge, so this is the new object, and indexOf, which compares by identity, can
    // find it below.
    const { hero } = this;
    this.heroes = this.heroes.filter(({ id }) => kept.some(one => one.id === id));
    // The selected cricket stays selected. If it has gone, its neighbour is.
    const place = hero ? this.heroes.indexOf(hero) : -1;
    // If the last of five goes while selected, index 4 becomes 3. An empty roster gives 0.
    this.selected = place < 0 ? clamp(this.selected, 0, Math.max(0, this.heroes.length - 1)) : place;
  }

  private tellLostCatch(roster: readonly JqczQuQuInfo[]): void {
    // While nothing is untold, untoldSince is Infinity and no cricket passes.
    const datas = roster.filter(({ gainTime }) => gainTime >= this.untoldSince);
    // Reset so that the next whole roster doesn't tell the same catch again.
    this.untoldSince = Infinity;
    if (datas.length > 0) queueCatch(datas);
  }

  /**
   * Starts over as on opening. Without clearing page and pagesAsked, queryData could take the
   * roster for fully loaded and ask for nothing.
   */
  private clearLeftDataRefresh(): void {
    keepTeam();
    this.heroes = [];
    this.selected = 0;
    this.pagesAsked = 0;
    this.page = undefined;
    this.applyStoredRetirement();
    this.queryData();
  }

  /** A request about the selected cricket. */
  private about<Reply>(command: number, reply: Parameters<typeof request<Reply>>[1]) {
    // The id is read now, so a request that waits for the player's confirmation keeps to this
    // cricket even if the selection changes.
    return request(command, reply, buildProto.CmOneIntParamReq, { param: this.hero?.id });
  }

  private showLevelUp(hero: JqczQuQuInfo): void {
    const index = Math.max(
      0,
      this.heroes.findIndex(({ id }) => id === hero.id),
    );
    // A cricket that isn't in the list yields index 0, and comparing the ids keeps it from
    // overwriting the one there.
    if (this.heroes[index]?.id === hero.id) this.heroes[index] = hero;
    this.redraw();
    const row = this.p_list.getItemByListId(index);
    if (row) void this.playLevelUp(row);
  }

  private async playLevelUp(row: Node): Promise<void> {
    // A failed load may yield nothing, in which case the two steps below are skipped.
    const effect = await this.loadPreToNode('fish/activity/431/shengji', row);
    await effect?.component(Skeleton).perform('animatiom');
    effect?.destroy();
  }

  private applyStoredRetirement(): void {
    const stored = host.storage.getItem(StorageKey.SELECT);
    // With nothing stored, retireValue keeps its default of 7.
    if (stored) this.setSelectPjInfo(Number(stored));
  }

  private setSelectPjInfo(value: number): void {
    // A value without a text, such as 1, 10 or NaN from a damaged entry, falls back to 7, and the
    // corrected value is then stored.
    this.retireValue = RETIREMENTS[value - 2] ? value : DEFAULT_ROW + 2;
    this.p_currentSelctPjLb.string = RETIREMENTS[this.retireValue - 2];
    host.storage.setItem(StorageKey.SELECT, String(this.retireValue));
  }

  private async sendCatch(type: keyof typeof NETS): Promise<void> {
    // With the toggle off, 0 is sent, which is below the lowest quality that can be chosen.
    const order = { type, autoRetire: this.p_toggle.isChecked ? this.retireValue : 0 };
    const throwNet = request(
      CmdCode.JQCZ_CUZHI_CATCH,
      buildProto.JqczCatchQuQuResp,
      buildProto.JqczCatchQuQuReq,
      order,
      { awardsOf: ({ hunCount }) => (hunCount && hunCount.count > 0 ? [hunCount] : []) },
    );
    // Set back by the clock error. A throw read at 10000 also claims crickets gained from 9500 on,
    // in case the local reading runs a little ahead of the server.
    let thrownAt = serverNow() - CLOCK_ERROR_MS;
    await playTurn(this, throwNet, {
      show: () => PopLayerManger.popView(ViewConfig.CATCHINSECT, { unLockPopViewList: true }),
      present: presentCatch,
      // Called once more when the player is back.
      onLost: () => {
        // If an earlier throw is still untold, its time stays, so that one roster tells both
        // catches.
        this.untoldSince = Math.min(this.untoldSince, thrownAt);
        // On the second call Math.min then changes nothing. Otherwise a catch already told from
        // the first roster would be told twice.
        thrownAt = Infinity;
        this.queryData(true);
      },
      refresh: () => this.clearLeftDataRefresh(),
    });
  }
}

/** First the crickets and then the souls. The turn reads the backpack again, so nothing is credited here. */
function presentCatch(souls: readonly Award[], { datas }: JqczCatchQuQuResp): void {
  const showSouls = () =>
    GameUtil.onShowAwardLayer(
      souls.map(({ id, count }) => ({ id, cnt: count })),
      null,
      true,
    );
  // Queues nothing when there are no souls, so no empty award view appears.
  const queueSouls = () => souls.length > 0 && GameUtil.pushViewToList(POPVIEW_MESSAGE_LIST_ENUM.AWARDANIM, showSouls);
  // With crickets, the souls are queued only once the crickets' entry runs, which puts them behind
  // it. Without crickets they are queued at once.
  if (datas.length > 0) queueCatch(datas, queueSouls);
  else queueSouls();
}

function queueCatch(datas: readonly JqczQuQuInfo[], then: () => unknown = () => {}): void {
  // The view waits its turn in the queue, and then is called right after it has been opened.
  GameUtil.pushViewToList(POPVIEW_MESSAGE_LIST_ENUM.AWARDANIM, () => {
    open(ViewConstantVals.ACTIVITY_431GETTIPS, { datas, unLockPopViewList: true });
    then();
  });
}
