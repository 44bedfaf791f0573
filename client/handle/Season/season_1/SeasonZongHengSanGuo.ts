/*
 * Compares the merit of three camps and lets the player pick one to donate to. Loading subscribes
 * to the main page and asks for it; initView then spreads each page over the labels, the camp
 * cards, the two duels and the triangle of bars, and starts a countdown whose end asks for the
 * next page. The last page is kept for the help and donate buttons. The chosen camp is shared by
 * the cards, the ranking and the donation, and 0 stands for no choice.
 */
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { showOnly } from '@game/client/util/Components/showOnly';
import { ActivitySubContentBaseComponent } from '@game/client/util/Components/tabs/ActivitySubContentBaseComponent';
import { TimerUtile } from '@game/client/util/Components/time/TimerUtile';
import { GameUtil } from '@game/client/util/GameUtil';
import { getNumStrKeepPointTwo } from '@game/client/util/math/amounts';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { toFixed2, transferTimeInSecToDayHourMinSecend } from '@game/client/util/pure/durations';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode, type SeasonZhsgCamp, type SeasonZhsgMainPage } from '@game/common/proto';
import { bind, bindAll, type ClickEvent, Label, Node, Skeleton, Sprite, SpriteFrame } from '@game/engine';
import { campName, CAMPS, type Duel, duelsOf, meritOf, pointsToLead, shareOf } from './meritStandings';
import { SeasonOneActEnum } from './SeasonOneData';

export const MeritButton = { RANK: '1', HELP: '2', DONATE: '3' };

/** Each side of the triangle has a bar from either end, and a mark where the first two camps named here meet. */
const _angleConfig = [
  { bar: 'pro/item3/pro2', camp: 1, rival: 3, angle: -58.5, scale: [1, -1] },
  { bar: 'pro/item3/pro1', camp: 1, rival: 2, angle: -122, scale: [1, 1] },
  { bar: 'pro/item1/pro2', camp: 2, rival: 1, angle: 58, scale: [1, -1] },
  { bar: 'pro/item1/pro1', camp: 2, rival: 3, angle: 0, scale: [1, 1] },
  { bar: 'pro/item2/pro2', camp: 3, rival: 1, angle: -58.5, scale: [-1, -1] },
  { bar: 'pro/item2/pro1', camp: 3, rival: 2, angle: 0, scale: [-1, 1] },
] as const;
/**
 * The position of a pair is the index of its node in campsEff, and the share of its first camp
 * moves that node.
 */
const FRONTS = [
  [1, 2],
  [1, 3],
  [3, 2],
] as const;
const BAR_LENGTH = 367;
/**
 * Caps the x of a mark: a share of 0.9 would give 0.9 × 367 = 330.3 and is held at 300.
 */
const FARTHEST_FRONT = 300;

/** The merit war: merit is donated to one of three camps for beans, and decides which of them leads. */
export class SeasonZongHengSanGuo extends ActivitySubContentBaseComponent {
  override subIndex = SeasonOneActEnum.SEASON_ZHSG;
  actTime = bind(Label);
  myZhenYin = bind(Node);
  myGongXun = bind(Label);
  mySendGongXun = bind(Label);
  curJuShi = bind(Node);
  wToW = bind(Node);
  wToS = bind(Node);
  /** A card for each camp. */
  camps = bind(Node);
  resultState = bind(Node);
  upTime = bind(Label);
  resultType = bind(Node);
  campsSp = bindAll(SpriteFrame);
  campsEff = bindAll(Node);

  private _data: SeasonZhsgMainPage | null = null;
  /** The camp that a donation goes to. It is the player's own until he chooses another, which a new page leaves to him. */
  private _curCamp = 0;

  set CurWinner(camp: number) {
    showOnly(this.resultType, campName(camp));
  }

  /**
   * Keeps a camp that is already chosen, because ||= assigns while the choice is still 0. With
   * camp 3 chosen, a page that names camp 1 changes what myZhenYin shows but leaves card 3
   * selected.
   */
  set MyCamp(camp: number) {
    this._curCamp ||= camp;
    showOnly(this.myZhenYin, campName(camp) ?? 'none');
    this.showCurCamp(this._curCamp);
  }

  set UpTime(seconds: number) {
    this.upTime.string = String(Math.trunc(seconds));
  }

  set MyGongXun(merit: number) {
    this.myGongXun.string = getNumStrKeepPointTwo(merit);
  }

  set MySendGongXun(merit: number) {
    this.mySendGongXun.string = getNumStrKeepPointTwo(merit);
  }

  set ActTime(seconds: number) {
    const { day, hour } = transferTimeInSecToDayHourMinSecend(seconds);
    this.actTime.string = seconds <= 0 ? '活动已结束' : `活动剩余时间:${toFixed2(day)}天${toFixed2(hour)}小时`;
  }

  /** The page asks for its data itself. */
  setData(): void {}

  override onLoad(): void {
    this.listen(CmdCode.SEASON_ZHSG_MAIN_PAGE, buildProto.SeasonZhsgMainPage, this.initView);
    this.sendLoginMsg(CmdCode.SEASON_ZHSG_MAIN_PAGE);
  }

  initView(page: SeasonZhsgMainPage): void {
    this._data = page;
    this.ActTime = page.remainSeconds;
    this.MyGongXun = page.myGongxun;
    this.MySendGongXun = page.donation;
    this.MyCamp = page.camp;
    this.initCampGongXun(page.campInfo);
    this.initCurTianXia(page.campInfo, page.probLimit);
    this.countDownToRefresh(page.nextRefreshTime);
  }

  /**
   * Camp numbers start at 1, card indices at 0. Each card's effect takes the colour of the chosen
   * camp, not its own; for camp 0 no colour is found, so all cards turn normal and no animation is
   * set.
   */
  showCurCamp(camp: number): void {
    this.camps.children.forEach((card, index) => {
      const state = card.get('state');
      const shown = index + 1 === camp ? 'select' : 'normal';
      showOnly(state, shown);
      const colour = CAMPS[camp - 1]?.colour;
      if (colour) state.get(shown).child('eff')?.component(Skeleton).setAnimation(0, `animation_${colour}`);
    });
  }

  initCampGongXun(campInfo: readonly SeasonZhsgCamp[]): void {
    this.camps.children.forEach((card, index) => {
      const info = campInfo.at(index);
      card.active = info !== undefined;
      if (!info) return;
      card.get('prop', AwardIconComponent).AwardName = String(info.gongXun);
      card.get('desc', Label).string = `(${info.price * PropmultManager.MultRate}豆/1功勋)`;
    });
  }

  initCurTianXia(campInfo: readonly SeasonZhsgCamp[], probLimit: number): void {
    const needed = pointsToLead(probLimit);
    const duels = duelsOf(campInfo);
    this.CurWinner = duels[0].leader;
    this.showDuel(this.wToW, duels[0], needed);
    this.showDuel(this.wToS, duels[1], needed);
    // Every duel has to reach the needed points: with 7 needed, splits of 7:3 and 6:4 together do
    // not count as dominance.
    const dominates = duels.every(({ split }) => split[0] >= needed);
    showOnly(this.curJuShi, dominates ? 'txgx' : 'sgdl');
    showOnly(this.resultState, dominates ? 'rank' : 'txgx');
    this.showFronts(campInfo);
  }

  clickBtnCb({ target }: ClickEvent, button: string): void {
    GameUtil.unMadClick(target);
    if (button === MeritButton.RANK) open(ViewConstantVals.SEASON_4_GXRANK, { camp: this._curCamp });
    if (button === MeritButton.HELP) open(ViewConstantVals.SEASON_4_GXHELP, this._data?.rule ?? '');
    if (button === MeritButton.DONATE && this._data) this.donate(this._data);
  }

  clickCampCb({ target }: ClickEvent, camp: string): void {
    GameUtil.unMadClick(target);
    // Turned into a number because donate compares it strictly with the camp numbers of the page.
    this._curCamp = Number(camp);
    this.showCurCamp(this._curCamp);
  }

  /**
   * Checks the choice before the merit, so a player without a camp is asked to choose first. The
   * price is looked up by camp number, whereas the cards go by position; it falls back to 1 when
   * no entry has that number.
   */
  private donate({ myGongxun, campInfo }: SeasonZhsgMainPage): void {
    const camp = this._curCamp;
    if (camp === 0) return void ResourceLoadUtil.openTips({ str: '请点击选择阵营头像后捐赠' });
    if (myGongxun < 1) return void ResourceLoadUtil.openTips({ str: '功勋不足' });
    const duihuan = campInfo.find(info => info.camp === camp)?.price ?? 1;
    open(ViewConstantVals.SEASON_4_SENDGX, { camp, maxGongXun: myGongxun, duihuan });
  }

  private showDuel(node: Node, { leader, rival, split: [ahead, behind] }: Duel, needed: number): void {
    node.get('vsLayout/camp1', Sprite).spriteFrame = this.campsSp[leader - 1];
    node.get('vsLayout/camp2', Sprite).spriteFrame = this.campsSp[rival - 1];
    node.get('descLayout/title1', Label).string = `功勋比例达到${ahead}:${behind}`;
    // With 7 needed, a split of 7:3 reads as reached and 6:4 as within reach, both followed by the
    // goal 7:3.
    const prospect = ahead >= needed ? '达成' : '有望达成';
    node.get('descLayout/title2', Label).string = `${prospect}${needed}:${10 - needed}领先`;
  }

  private showFronts(campInfo: readonly SeasonZhsgCamp[]): void {
    // Brings a share out of ten to a fraction of 1, which fillRange and the marks below work with.
    const share = (camp: number, rival: number) => shareOf(meritOf(campInfo, camp), meritOf(campInfo, rival)) / 10;
    for (const { bar, camp, rival, angle, scale } of _angleConfig) {
      const sprite = this.node.get(bar, Sprite);
      sprite.fillRange = share(camp, rival);
      sprite.node.angle = angle;
      [sprite.node.scaleX, sprite.node.scaleY] = scale;
    }
    FRONTS.forEach(([camp, rival], index) => {
      // Equal shares put the mark at 0.5 × 367 = 183.5. The floor of 0.1 keeps it at 36.7 even for
      // a share of 0.
      this.campsEff[index].x = Math.min(FARTHEST_FRONT, Math.max(0.1, share(camp, rival)) * BAR_LENGTH);
    });
  }

  /**
   * Reuses the one timer of this node and stops it first, since a page can also come before the
   * countdown ends. At zero the page is asked for again, and its answer starts the next countdown
   * through initView; until then the display stays at 0.
   */
  private countDownToRefresh(seconds: number): void {
    const timer = this.node.getOrAddComponent(TimerUtile);
    timer.stopTimer();
    timer.secondCallBack = left => (this.UpTime = left);
    timer.timeOverCallBack = () => {
      this.UpTime = 0;
      this.sendLoginMsg(CmdCode.SEASON_ZHSG_MAIN_PAGE);
    };
    timer.startTimerAndRunCall(seconds);
  }
}
