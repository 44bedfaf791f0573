/*
 * Plays back a fight whose outcome is already known, one report for each strike. After the opening
 * animation startFight takes the first report; a player's strike goes through the reels first,
 * while an enemy's goes straight to START_CARD_EFF. That event plays the strike, CARD_EFF_END
 * moves on to the next index, and running out of reports opens the result. The fight has to be
 * handed over before the node is enabled, and disabling clears the fighters, the timers and the
 * reels for the next one.
 */
import { Strikes } from '@game/client/handle/Season/battle/Strikes';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { rolling_lottery } from '@game/client/util/Components/reel/rolling_lottery';
import { open } from '@game/client/util/shorthands';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import type { KingRoadHero, KingRoadStrike, SeasonKingRoadFightResp } from '@game/common/proto';
import { act, bind, Button, ease, events, Label, Node, type Point, Prefab, random, Skeleton } from '@game/engine';
import { PLACES_IN_ROW, Season4Config, Season4Utils } from './Season4Data';
import { Season4HeroItem } from './Season4HeroItem';

const { START_CARD_EFF, CARD_EFF_END, CHALLENGE_OVER } = Season4Config.Event;
const { SEASON4_SUCCESS, SEASON4_FAILED } = Season4Config.View;

const STEP_SECONDS = 0.15;
const REACH = 25;
/** How far chance makes a reel quicker or slower. */
const SPEED_CHANGE = 5;
const PULSE = act.sequence(act.scaleTo(0.2, 1.2), act.delay(0.3), act.scaleTo(0.2, 1));

/**
 * Growing, waiting and moving take 0.15 seconds each, so the card arrives after 0.45 and then
 * rests for another 0.15.
 */
const lunge = (to: Point) =>
  act.sequence(
    act.scaleTo(STEP_SECONDS, 1.2),
    act.delay(STEP_SECONDS),
    act.parallel(act.scaleTo(STEP_SECONDS, 1), act.moveTo(STEP_SECONDS, to, ease.rateIn(0.1))),
    act.delay(STEP_SECONDS),
  );
const withdraw = (home: Point) => act.moveTo(STEP_SECONDS, home, ease.rateOut(0.1));

interface Fighter {
  cell: Node;
  hero: KingRoadHero;
}
/** By the places that the server gives them. */
type Side = Map<number, Fighter>;

/** Plays a fight strike by strike. Before each of the player's own, three reels tell how hard it will be. */
export class Season4Challenge extends WebsocketComponent {
  enemyList = bind(Node);
  myList = bind(Node);
  /** The portrait of who strikes. */
  curHero = bind(Node);
  baojiLabel = bind(Label);
  heroPre = bind(Prefab);
  enemyPre = bind(Prefab);
  strikes = bind(Strikes);
  /** Its children are the reels. */
  zhuanPan = bind(Node);
  btnZhuanDong = bind(Button);
  autoZhuanDong = bind(Label);
  startNode = bind(Skeleton);

  /**
   * Breaks the chain of strikes: startFight and playCardEff do nothing once it's set.
   */
  private _isReportOver = false;
  private _data: SeasonKingRoadFightResp | null = null;
  private _curReport: KingRoadStrike | null = null;
  private _curIndex = 0;
  private readonly _enemyMap: Side = new Map();
  private readonly _selfMap: Side = new Map();
  /**
   * Each reel with its own top speed, kept because a turn changes the reel's for a while.
   */
  private _lotteryArray: { reel: rolling_lottery; speed: number }[] = [];
  private _isAutoZhuan = true;

  set BtnZhuanDong(isReady: boolean) {
    this.btnZhuanDong.interactable = isReady;
    this.autoZhuanDong.node.active = isReady;
  }

  set CurBaoJiHero(place: number) {
    this.showPortrait(this._selfMap.get(place));
  }

  set CurBaoJiEnemy(place: number) {
    this.showPortrait(this._enemyMap.get(place));
  }

  set CurBaoJiMult(multiple: number) {
    this.baojiLabel.string = multiple > 0 ? `x${multiple}倍` : '';
    if (multiple > 0) this.baojiLabel.node.run(PULSE, 'pulse');
  }

  override onLoad(): void {
    events.on(START_CARD_EFF, this.playCardEff, this);
    events.on(CARD_EFF_END, this.cardEffEnd, this);
    const reels = this.zhuanPan.getComponentsInChildren(rolling_lottery);
    this._lotteryArray = reels.map(reel => ({ reel, speed: reel.max_speed_n }));
  }

  override onEnable(): void {
    void this.begin();
  }

  override onDisable(): void {
    // This also stops a begin that is still waiting for the opening animation, as it compares the
    // fight afterwards.
    this._data = null;
    this.unscheduleAll();
    const cells = [...this._enemyMap.values(), ...this._selfMap.values()].map(({ cell }) => cell);
    // Cells left behind would stand beside those that lineUp adds for the next fight.
    for (const node of [...cells, ...this.strikes.node.children]) node.destroy();
    this._enemyMap.clear();
    this._selfMap.clear();
    for (const { reel } of this._lotteryArray) {
      reel.clearConfigCallBack();
      reel.reset();
    }
  }

  /** Comes before the node is shown. */
  initFightReport(fight: SeasonKingRoadFightResp): void {
    this._data = fight;
  }

  onClickPassFightCb(): void {
    // A strike under way still finishes, but the startFight that follows it returns at once.
    void this.showFightResult();
  }

  cardEffEnd(): void {
    this.startFight(this._curIndex + 1);
  }

  playCardEff(): void {
    const report = this._curReport;
    if (!report || this._isReportOver) return;
    const [strikers, targets] = report.self ? [this._selfMap, this._enemyMap] : [this._enemyMap, this._selfMap];
    const [striker, target] = [strikers.get(report.pos), targets.get(report.targetPos)];
    // A strike whose fighter isn't found is passed over, so that the fight goes on instead of
    // waiting for it.
    if (striker && target) void this.showCardEff(striker, target);
    else events.emit(CARD_EFF_END);
  }

  hightLightCurHero(): void {
    const striker = this._selfMap.get(this._curReport?.pos ?? 0);
    striker?.cell.get('view/eff', Skeleton).setAnimation(0, 'animation2', true);
  }

  async showCardEff(striker: Fighter, target: Fighter): Promise<void> {
    // Read before the first wait, so a later change of _curReport doesn't reach this strike.
    // playCardEff has made sure that there is a report.
    const { self, damage, targetRemainHp } = this._curReport!;
    const card = striker.cell.component(Season4HeroItem);
    const copy = (self ? this.heroPre : this.enemyPre).instantiate();
    copy.component(Season4HeroItem).initInfo(striker.hero, false);
    const [from, at] = [striker, target].map(({ cell }) => this.strikes.placeOf(cell));
    // Stops 25 short of the target on the striker's side: from a y of -200 against a target at
    // 100, the sign is -1 and the goal is 75.
    const to = { x: at.x, y: at.y + REACH * Math.sign(from.y - at.y) };
    card.hideViewShowHp();
    await this.strikes.play({
      attacker: striker.cell.get('view'),
      copy,
      to,
      lunge,
      hit: () => damage > 0 && this.strikes.showDamage(damage, to),
      withdraw,
    });
    card.showViewAnHp();
    target.cell.component(Season4HeroItem).Hp = targetRemainHp;
    events.emit(CARD_EFF_END);
  }

  initChallengeHero(): void {
    const { self = [], enemy = [] } = this._data ?? {};
    this.lineUp(this.myList, this.heroPre, self, this._selfMap);
    this.lineUp(this.enemyList, this.enemyPre, enemy, this._enemyMap);
  }

  clickZhuandongCb(): void {
    this._isAutoZhuan = false;
    this.BtnZhuanDong = false;
    if (!this._curReport || this._lotteryArray.some(({ reel }) => reel.scroll_b)) return;
    const { slot, critical } = this._curReport;
    let turning = this._lotteryArray.length;
    MusicManger.playEffectAt('fish/Season/season_4/wzzl/turn');
    this._lotteryArray.forEach(({ reel, speed }, index) => {
      const symbol = reel.node.children.findIndex(({ name }) => name === Season4Config.Slot[slot[index]]);
      // Counted from the stored speed, so that chance doesn't add up from turn to turn. Rounding
      // down a number between -5 and 6 gives whole steps from -5 to 5, as 5.7 becomes 5.
      reel.max_speed_n = speed + Math.floor(random.between(-SPEED_CHANGE, SPEED_CHANGE + 1));
      // A symbol that isn't on the reel is found at -1, which becomes the first child.
      reel.scroll(Math.max(0, symbol), {
        rebound_finish_cb_f: () => {
          reel.max_speed_n = speed;
          // Only the last reel to stop goes on, in whatever order they do; with three reels the
          // count runs 2, 1, 0.
          if (--turning > 0) return;
          this.CurBaoJiMult = critical;
          events.emit(START_CARD_EFF);
        },
      });
    });
  }

  /** Once, however often it is skipped. */
  async showFightResult(): Promise<void> {
    if (this._isReportOver || !this._data) return;
    const { success, awards } = this._data;
    // Set before the wait, so that a second call during it returns at once.
    this._isReportOver = true;
    await this.wait(0.5);
    open(success ? SEASON4_SUCCESS : SEASON4_FAILED, { result: success, award: awards });
    events.emit(CHALLENGE_OVER);
  }

  startFight(index: number): void {
    if (this._isReportOver) return;
    const report = this._data?.reports[index];
    this._curIndex = index;
    this._curReport = report ?? null;
    // The index after the last report finds none, and that ends the fight.
    if (!report) return void this.showFightResult();
    this.CurBaoJiMult = 0;
    if (report.self) {
      this.CurBaoJiHero = report.pos;
      this.showBaoJiEff();
    } else {
      this.CurBaoJiEnemy = report.pos;
      events.emit(START_CARD_EFF);
    }
  }

  /** The reels wait for a press, though not for long. */
  showBaoJiEff(): void {
    this._isAutoZhuan = true;
    this.autoZhuanDong.string = '2秒后自动转动';
    this.BtnZhuanDong = true;
    this.hightLightCurHero();
    this.scheduleOnce(() => (this.autoZhuanDong.string = '1秒后自动转动'), 1);
    // Half a second after the text changes. A press before then has cleared _isAutoZhuan, so that
    // the reels aren't turned a second time for the same strike.
    this.scheduleOnce(this.turnByItself, 1.5);
  }

  private turnByItself(): void {
    if (this._isAutoZhuan) this.clickZhuandongCb();
  }

  private async begin(): Promise<void> {
    const fight = this._data;
    // A finished fight leaves this true, and startFight would then return at once.
    this._isReportOver = false;
    this._curReport = null;
    this.CurBaoJiMult = 0;
    this.BtnZhuanDong = false;
    this.initChallengeHero();
    this.startNode.node.active = true;
    await this.startNode.perform('animation');
    // The next fight may have begun by then.
    if (!this.isValid || !fight || fight !== this._data) return;
    this.startNode.node.active = false;
    this.startFight(0);
  }

  private lineUp(row: Node, card: Prefab, heroes: readonly KingRoadHero[], side: Side): void {
    // The cells follow the order of the places and not of the list. A place without a hero gets no
    // cell, and of two heroes for one place the first is taken.
    for (const place of PLACES_IN_ROW) {
      const hero = heroes.find(({ pos }) => pos === place);
      if (!hero) continue;
      const cell = row.addChild(card.instantiate());
      cell.component(Season4HeroItem).initInfo(hero);
      // The reports name fighters by place, which is how playCardEff finds them here.
      side.set(place, { cell, hero });
    }
  }

  private showPortrait(fighter?: Fighter): void {
    // A place without a fighter leaves the last portrait on show.
    if (!fighter) return;
    const { icon } = Season4Utils.getHeroInfoByID(fighter.hero.id);
    void Season4Utils.setTargetByUrl({ component: this, url: icon, target: this.curHero });
  }
}
