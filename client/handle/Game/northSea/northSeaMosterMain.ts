/*
 * Runs the overlay of the battle. The main page fills the panels, attack answers send awards
 * flying into a temporary bag, and pushed updates move the blood and the rankings. The server
 * holds the real bag; this one mirrors it until a payout, a lost answer or a new seat empties it.
 * The exit, the collect button and a seat short of score all go through payOut, which lets one
 * request run at a time. The cannon reaches in through fetchBeans, and the result panel by an
 * event.
 */
import { CombatPowerNumNode } from '@game/client/handle/layerScript/CombatPower/CombatPowerNumNode';
import { SLOWEST_ANSWER_MS } from '@game/common/slowestAnswer';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { awardCountText } from '@game/client/util/amountText';
import { AnimationUtil } from '@game/client/util/Components/animation/AnimationUtil';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { TimerUtile } from '@game/client/util/Components/time/TimerUtile';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { isInTurn } from '@game/client/util/views/turns';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { MathUtil } from '@game/client/util/MathUtil';
import { MyNodePool } from '@game/client/util/MyNodePool/MyNodePool';
import { open } from '@game/client/util/shorthands';
import { untilShown } from '@game/client/util/untilShown';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { monsterIndex } from '@game/common/data/northSea';
import { PropId } from '@game/common/data/props';
import type * as Proto from '@game/common/proto';
import { buildProto, CmdCode } from '@game/common/proto';
import {
  act,
  bind,
  bindAll,
  clock,
  events,
  Label,
  List,
  Node,
  Prefab,
  ProgressBar,
  Sprite,
  SpriteFrame,
} from '@game/engine';
import { layers } from '../layers';
import { showNobleIcon } from './nobleIcon';

const SLIDE_SECONDS = 0.3;
const _lastAttackNodeOpenPosY = -446;
const FLIGHT_SECONDS = 1;
const BAG_ORIGIN = { x: 619.385, y: -109.556 };
const _bagRowCount = 3;
const _bagInterval = 72;
const _fadeConfig = act.sequence(act.fadeIn(1 / 3), act.fadeOut(1 / 3));
const DAMAGE_AT = { x: 429, y: 280 };
const EXIT_GUARD = { banClickInterval: 10 };

/**
 * One cell of the bag. The entry exists from the hit on, so the flying picture knows its place
 * before it lands.
 */
interface BagEntry extends Proto.Award {
  /** Its cell shows once its first icon has arrived. */
  hasLanded: boolean;
}

const showAwards = (row: Node, awards: readonly Proto.Award[]) => GameUtil.setAwardIconComponent(row.children, awards);

/** The battle with a monster of the north sea: its blood, the rankings, and the bag that the attacks fill. */
export class northSeaMosterMain extends WebsocketComponent {
  cannon = bind(Prefab);
  bulletPre = bind(Prefab);
  p_topAwardNode = bind(Node);
  p_topAwardIconSpfAry = bindAll(SpriteFrame);
  p_leftList = bind(List);
  p_leftNoRank = bind(Node);
  p_myRankNode = bind(Node);
  p_lastAttackNode = bind(Node);
  p_lastAttackList = bind(List);
  p_openCloseSp = bind(Sprite);
  p_openCloseSpfa = bindAll(SpriteFrame);
  p_lastOnePeopleNode = bind(Node);
  p_lastWsbNode = bind(Node);
  p_kilerAward = bind(Node);
  p_scoreLb = bind(Label);
  p_attackAdditionLb = bind(Label);
  p_leftTimeLb = bind(Label);
  p_hpProgressBar = bind(ProgressBar);
  p_hpProgressLb = bind(Label);
  p_titleSp = bind(Sprite);
  p_bossTitleSpfAry = bindAll(SpriteFrame);
  p_combotPower = bind(CombatPowerNumNode);
  p_rankIconSpfAry = bindAll(SpriteFrame);
  p_dropNode = bind(Node);
  /** A cell that is only a picture. */
  p_dropPre = bind(Prefab);
  p_bagList = bind(List);
  p_bomNode = bind(Node);
  p_bomPre = bind(Prefab);
  p_autoFireSp = bind(Sprite);
  p_autoFireSpfAry = bindAll(SpriteFrame);

  /**
   * Both messages are kept because the lists ask for their rows by index, and the row callbacks
   * read them here.
   */
  private _powerBossMainPage: Proto.PowerBossMainPage | null = null;
  private _powerBossPushInfo: Proto.PowerBossPushInfo | null = null;
  /** All awards that were on show, by id: a shot wins what its own multiple offers, even if that has changed since. */
  private readonly shownAwards = new Map<number, { award?: Proto.Award | null; place: number }>();
  /**
   * Holds one entry for each award id, in the order of the first win. It is changed in place and
   * replaced only by emptyBag, which the comparison with bagAskedFor relies on.
   */
  private _tempBagAward: BagEntry[] = [];
  /** An emptied bag is replaced, so this tells whether the payout was answered. */
  private bagAskedFor?: readonly BagEntry[];
  /**
   * A time on the elapsed clock until which paid beans count as on their way; 0 means that none
   * are expected.
   */
  private beansDueBy = 0;
  /**
   * True from the request until playTurn is done, so a player who leaves meanwhile isn't told of
   * the same awards twice.
   */
  private isPaying = false;
  private _bomPoll: MyNodePool | null = null;
  /** The player has asked to leave. */
  private _gameOver = false;
  /**
   * Keeps a page that arrives after the end from starting the countdown again over the closing
   * text.
   */
  private hasEnded = false;
  private _isAutoFire = false;

  private get timer(): TimerUtile {
    return this.node.getOrAddComponent(TimerUtile);
  }

  private get holdsBeans(): boolean {
    return this._tempBagAward.some(({ id }) => id === ConstantVals.PROPDATA_LUCKYSCORE);
  }

  override onLoad(): void {
    this.listen(CmdCode.GAMESERVER_ENTERROOM_BYMOBILE, null, this.onSeated);
    this.listen(CmdCode.POWER_BOSS_MAIN_PAGE, buildProto.PowerBossMainPage, this.showPage);
    this.listen(CmdCode.POWER_BOSS_ATTACK_RESP, buildProto.PowerBossAttackResp, this.bulletAttackResp);
    this.listen(CmdCode.POWER_BOSS_PUSH_INFO, buildProto.PowerBossPushInfo, this.showCourse);
    this.listen(CmdCode.POWER_BOSS_CHANGE_CANNON, buildProto.PowerBossChangeCannonResp, this.refreshTopAward);
    this.listen(CmdCode.POWER_BOSS_RECEIVE_AWARD, null, this.emptyBag);
    // A score ends the wait for beans only when the bag has been replaced. While it is still the
    // one asked for, the payout is unanswered and this score may be older.
    this.listen(CmdCode.GAMESERVER_BANK_QUERY, null, () => {
      if (this._tempBagAward !== this.bagAskedFor) this.beansDueBy = 0;
    });
    this.listen(CmdCode.POWER_BOSS_OVER, buildProto.PowerBossOverRes, this.onOver);
    events.on(ConstantVals.CALL_CANNON_SET_USERINFO, this.showScore, this);
    events.on(ConstantVals.NOTIFY_NORTHSEAMONSTERGETAWARDANDEXIT, this.notifySeaMonsterGetAwardAndExit, this);
    events.on(ConstantVals.NOTIFY_NORTHSEAMONSTBANKRUPTY, () => this.setAutoFire(false), this);

    this._bomPoll = new MyNodePool({ prefab: this.p_bomPre, maxSize: 30 });
    this.timer.secondCallBack = seconds => this.showTime(seconds);
    this.timer.timeOverCallBack = () => this.showTime(0);
    // Hidden until the page tells which monster it is.
    this.p_titleSp.node.active = false;
    GameUtil.userInfo.CannonExtra = true;
    // A player who leaves by another way than the exit is paid, too. A payout that is under way tells by itself.
    untilShown(this, () => !this.isPaying && GameUtil.tellAwards(this._tempBagAward));
  }

  override onDestroy(): void {
    this._bomPoll?.destroy();
    GameUtil.userInfo.CannonExtra = false;
  }

  /**
   * Tells the player that an award is still on its way into the bag, and answers whether one is. Only the exit may wait
   * for that, as it ends the fire first: under automatic fire there is always one.
   */
  checkDropUseCount(): boolean {
    // A copy stays in this node until it has landed, so its children are the awards in flight.
    if (this.p_dropNode.children.length === 0) return false;
    void ResourceLoadUtil.openTipsSml('奖励收集中…', { time: 2, isShielding: false, pos1: { x: 568, y: 500 } });
    return true;
  }

  /** Pays the bag to a seat that has run short. True while beans of it are on their way. */
  fetchBeans(): boolean {
    // A bag that has been asked for isn't asked for again. payOut sets the time before its first
    // await, so the next line already sees it.
    if (this._tempBagAward !== this.bagAskedFor && this.holdsBeans) void this.payOut();
    return clock.elapsed() < this.beansDueBy;
  }

  /**
   * Without an argument it toggles. If there is no cannon yet, only the picture changes.
   */
  setAutoFire(isOn = !this._isAutoFire): void {
    this._isAutoFire = isOn;
    layers.cannons()?.m_pBottomCannon?.trigger.setAutoFire(isOn);
    this.p_autoFireSp.spriteFrame = this.p_autoFireSpfAry[Number(isOn)];
  }

  onClickAutoFire(): void {
    this.setAutoFire();
  }

  onClick(): void {
    if (this.getBankClick()) return;
    // The fire ends before the check, so that no new awards take off. The guard against further
    // clicks comes after it, as a player who was told to wait must be able to press again.
    this.setAutoFire(false);
    if (this.checkDropUseCount()) return;
    this.getAutoBanClick(EXIT_GUARD);
    void this.notifySeaMonsterGetAwardAndExit();
  }

  onGetTempBagAward(): void {
    void this.payOut();
  }

  onClickAdd(): void {
    GameUtil.openMallFor(PropId.SCORE);
  }

  onClickRule(): void {
    open(Views.NORTHSEAMONSTER_RULE, this._powerBossMainPage?.rule ?? '');
  }

  onOpenClick(): void {
    const { x } = this.p_lastAttackNode;
    const ends = [
      { x, y: 0 },
      { x, y: _lastAttackNodeOpenPosY },
    ] as const;
    const [opened, closed] = this.p_openCloseSpfa.map(frame =>
      act.call(() => (this.p_openCloseSp.spriteFrame = frame)),
    );
    AnimationUtil.instance.runMovePosition(this.p_lastAttackNode, SLIDE_SECONDS, ends, [opened, closed]);
  }

  leftRankListCall(row: Node, index: number): void {
    this.showStanding(row, this._powerBossPushInfo?.rankList[index]);
  }

  rightRankListCall(row: Node, index: number): void {
    const winner = this._powerBossMainPage?.rankList[index];
    if (!winner) return;
    this.showPlace(row, winner);
    showAwards(row.get('ly'), winner.awards);
  }

  tempBagCall(row: Node, index: number): void {
    const { id, count, hasLanded } = this._tempBagAward[index];
    // Before the landing the icon is left undefined, which keeps the place free for the picture
    // that is flying there.
    row.get('award', AwardIconComponent).setIcon(hasLanded ? id : undefined, count);
  }

  /**
   * The player leaves when he has closed the awards' pop-up. If there is none he leaves at once: the server pays what
   * is left when his stay ends.
   */
  private async notifySeaMonsterGetAwardAndExit(): Promise<void> {
    // Set before the payout, because the pop-up's callback reads it to decide whether closing
    // leads to the hall.
    this._gameOver = true;
    const payout = this._tempBagAward.length > 0 ? await this.payOut() : null;
    // A lost answer, a payout already under way and an empty award list all end here, since no
    // pop-up of this call will close and lead him out.
    if (!payout?.awards.length) GameUtil.gameBackHall();
  }

  private async payOut(): Promise<Proto.PowerBossAward | null> {
    // A second call during a payout gets null and leaves the state of the first untouched.
    if (isInTurn(this)) return null;
    this.isPaying = true;
    // The bag and the time are noted before anything is awaited, since fetchBeans may be called
    // while the answer is out.
    this.bagAskedFor = this._tempBagAward;
    if (this.holdsBeans) this.beansDueBy = clock.elapsed() + SLOWEST_ANSWER_MS;
    const overCallBack = () => {
      // The pop-up can outlive the battle, and closing it must not send a player to the hall from
      // somewhere else.
      if (this.isValid && this._gameOver) GameUtil.gameBackHall();
    };
    const payout = request(CmdCode.POWER_BOSS_RECEIVE_AWARD, buildProto.PowerBossAward, null, undefined, {
      onGameChannel: true,
    });
    // An answer empties the bag through the listener from onLoad; only a lost one needs to be
    // handled here.
    const reply = await playTurn(this, payout, {
      present: awards => GameUtil.showAward(awards, false, { overCallBack }),
      // The player is told by other means what a lost answer has brought.
      onLost: () => this.emptyBag(),
    });
    this.isPaying = false;
    return reply;
  }

  /** After a reconnection the seat is a new one, which doesn't fire by itself, and the server has paid out the bag. */
  private onSeated(): void {
    this.sendGameMsg(CmdCode.POWER_BOSS_MAIN_PAGE);
    // Tells the awards before the bag is emptied, since it reads them from there. On the first
    // seating the bag is empty.
    GameUtil.tellAwards(this._tempBagAward);
    this.emptyBag();
    this.setAutoFire(false);
  }

  private showPage(page: Proto.PowerBossMainPage): void {
    // Stored first: filling the winners' list below calls for rows that read it.
    this._powerBossMainPage = page;
    this.p_combotPower.refreshView(page.power);
    this.refreshTopAward(page);
    this.p_kilerAward.get('name', Label).string = page.lastKiller?.nickname ?? '暂无';
    showAwards(this.p_kilerAward.get('content'), page.lastKiller?.awards ?? []);
    this.showWinners(page.rankList);
    this.p_attackAdditionLb.string = `+${page.damageAdd}%`;
    this.showScore();
    this.p_titleSp.spriteFrame = this.p_bossTitleSpfAry[monsterIndex(page.fishType)] ?? null;
    this.p_titleSp.node.active = true;
    if (!this.hasEnded) this.timer.startTimerAndRunCall(page.remainSeconds);
  }

  private showWinners(winners: readonly Proto.PowerBossWinner[]): void {
    const [first, panel] = [winners.at(0), this.p_lastOnePeopleNode];
    // Without a winner only the placeholder shows, and the panel is left as it was.
    this.p_lastWsbNode.active = !first;
    if (!first) return;
    (panel.parent as Node).active = true;
    this.p_lastAttackList.numItems = winners.length;
    GameUtil.newLoadHead(this, panel.get('headMask/sp', Sprite), first.avatar);
    panel.get('name', Label).string = first.nickname;
    showNobleIcon(this, panel.get('honourIcon', Sprite), first.nobleLv);
    showAwards(panel.get('content'), first.awards);
  }

  private refreshTopAward({ awardShow }: Pick<Proto.PowerBossMainPage, 'awardShow'>): void {
    // Adds to the map and removes nothing, so an id from the former multiple still finds its award
    // and place.
    awardShow.forEach(({ id, award }, place) => this.shownAwards.set(id, { award, place }));
    this.p_topAwardNode.children.slice(0, awardShow.length).forEach((cell, index) => {
      const { award, superAward } = awardShow[index];
      cell.get('select').opacity = 0;
      cell.component(Sprite).spriteFrame = this.p_topAwardIconSpfAry[Number(superAward)];
      cell.component(AwardIconComponent).setIcon(award?.id, award?.count);
    });
  }

  private bulletAttackResp(attack: Proto.PowerBossAttackResp): void {
    // For an unknown id the place is -1, which matches no cell, and the attack then shows neither
    // an award nor its damage.
    const { award, place = -1 } = this.shownAwards.get(attack.awardId) ?? {};
    const cell = this.p_topAwardNode.children[place];
    if (!award || !cell) return;
    cell.get('select').run(_fadeConfig, 'blink');
    void this.flyIntoBag(cell, award);
    this.createBomLb(attack);
  }

  private pushPropToTempBag({ id, count }: Proto.Award): BagEntry {
    const known = this._tempBagAward.find(entry => entry.id === id);
    // The same id adds up in one cell: 150 and then 300 make 450. The new sum is drawn when the
    // award lands.
    if (known) return Object.assign(known, { count: known.count + count });
    const entry = { id, count, hasLanded: false };
    this._tempBagAward.push(entry);
    this.showBag();
    return entry;
  }

  private async flyIntoBag(cell: Node, award: Proto.Award): Promise<void> {
    const entry = this.pushPropToTempBag(award);
    const copy = this.p_dropNode.addChild(this.p_dropPre.instantiate());
    // The position is taken over as it is, so the copy starts over its cell only while both
    // parents share an origin.
    copy.position = cell.position;
    copy.component(Sprite).spriteFrame = cell.component(Sprite).spriteFrame;
    copy.get('icon', Sprite).spriteFrame = cell.get('icon', Sprite).spriteFrame;
    copy.get('cnt', Label).string = awardCountText(award.id, award.count);
    // Places run in rows of three, 72 apart. Place 4 is column 1 of row 1, so it lies at x 691.385
    // and y -181.556.
    const place = this._tempBagAward.indexOf(entry);
    const x = BAG_ORIGIN.x + (place % _bagRowCount) * _bagInterval;
    const y = BAG_ORIGIN.y - Math.floor(place / _bagRowCount) * _bagInterval;
    await copy.perform(act.moveTo(FLIGHT_SECONDS, { x, y }));
    // If the bag was emptied during the flight, the mark goes to an entry of the old array, and
    // showBag draws the new one.
    entry.hasLanded = true;
    this.showBag();
    copy.destroy();
  }

  private createBomLb({ damage, crit }: Proto.PowerBossAttackResp): void {
    const pool = this._bomPoll as MyNodePool;
    const node = this.p_bomNode.addChild(pool.get());
    const [mark, number] = node.children;
    mark.active = crit;
    number.component(Label).string = `-${damage}`;
    // The node goes back to the pool when its animation ends, so nothing may hold on to it after
    // that.
    AnimationUtil.instance.playHpChangeAnim(
      node,
      DAMAGE_AT,
      null,
      act.call(() => pool.put(node)),
    );
  }

  private showBag(): void {
    // Assigned even when the length is the same, as a landed award has to be drawn again.
    this.p_bagList.numItems = this._tempBagAward.length;
  }

  private emptyBag(): void {
    // A new array instead of a cleared one: payOut's reference to the old one then differs, which
    // marks the payout as answered.
    this._tempBagAward = [];
    this.showBag();
  }

  private showCourse(info: Proto.PowerBossPushInfo): void {
    const { currentHp, totalHp, rankList, myRank } = info;
    const boss = layers.fish()?.getFishAry().at(0);
    // Updates can repeat a blood of 0, so only a monster that is present and not yet dead is made
    // to die.
    if (currentHp < 1 && boss?.isDie === false) boss.die(0);
    // A total of 0 would divide to NaN; 800 of 2000 gives 0.4.
    this.p_hpProgressBar.progress = totalHp > 0 ? currentHp / totalHp : 0;
    this.p_hpProgressLb.string = `${currentHp}/${totalHp}`;
    // Must precede the list's count, because leftRankListCall takes its rows from here.
    this._powerBossPushInfo = info;
    this.p_leftList.numItems = rankList.length;
    this.p_leftNoRank.active = rankList.length === 0;
    this.showStanding(this.p_myRankNode, myRank);
  }

  private showStanding(row: Node, standing?: Proto.PowerBossRankItem | null): void {
    if (!standing) return;
    this.showPlace(row, standing);
    row.get('count', Label).string = `+${MathUtil.getNumStrKeepPointTwo(standing.points)}`;
    // Not each row that comes here has this node, so it is looked up as optional.
    const notRanked = row.child('wsb');
    if (notRanked) notRanked.active = standing.rank < 0;
  }

  private showPlace(row: Node, { rank, nickname }: { rank: number; nickname: string }): void {
    const [icon, number] = [row.get('icon', Sprite), row.get('rank', Label)];
    // Rank 1 takes picture 0. A rank beyond the pictures shows its number instead, and a negative
    // one finds no picture and leaves the number empty.
    icon.spriteFrame = this.p_rankIconSpfAry[rank - 1] ?? null;
    icon.node.active = icon.spriteFrame !== null;
    number.node.active = !icon.node.active;
    number.string = rank < 0 ? '' : String(rank);
    row.get('name', Label).string = nickname;
  }

  private showScore(): void {
    this.p_scoreLb.string = String(GameUtil.userInfo.lUserScore);
  }

  private showTime(seconds: number): void {
    this.p_leftTimeLb.string = seconds < 0 ? '' : `(距离结束还有:${MathUtil.converCutDownToDHMS(seconds)})`;
  }

  private onOver(resp: Proto.PowerBossOverRes): void {
    this.hasEnded = true;
    // Stopped before the text is set, or the next second would write the remaining time over it.
    this.timer.stopTimer();
    this.p_leftTimeLb.string = '活动已结束';
    this.setAutoFire(false);
    open(Views.NORTHSEAMONSTER_RESULTTIPS, { resp, powerBossPushInfo: this._powerBossPushInfo });
  }
}
