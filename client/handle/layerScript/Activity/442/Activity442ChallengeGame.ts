/*
 * Runs the fight: touches aim the cannon, update fires and looks for hits, and each hit sends one
 * attack to the server. The answers bring the boss's blood, the beans, the props left and the
 * awards, and nothing is deducted here in advance. A fall stops the fire until the next touch, and
 * closing its award display asks for a fresh page. ShootingRange keeps the bullets and the boss,
 * while this class keeps the figures and the labels. The view opens with the page its opener
 * passes in and then asks for a newer one.
 */
import { FishDescription } from '@game/client/handle/Game/fish/FishDescription';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { AnimationUtil } from '@game/client/util/Components/animation/AnimationUtil';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { angleToHd, getCannoHdAngl, getCirclePoint } from '@game/client/util/math/geometry';
import { MyNodePool } from '@game/client/util/MyNodePool/MyNodePool';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { quickenHall } from '@game/client/util/quickenHall';
import { Effect, MusicManger } from '@game/client/util/sound/MusicManger';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { Fall } from '@game/common/data/activity442';
import { PropId } from '@game/common/data/props';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import {
  buildProto,
  CmdCode,
  type XlzlBoss,
  type XlzlBossAttackResp,
  type XlzlBossAward,
  type XlzlChallengePage,
} from '@game/common/proto';
import {
  act,
  bind,
  bindAll,
  clock,
  events,
  Label,
  List,
  Node,
  type Point,
  Prefab,
  ProgressBar,
  Skeleton,
  Sprite,
  SpriteFrame,
  type TouchEvent,
} from '@game/engine';
import { Activity442Config, Activity442ViewEnum } from './Activity442Data';
import { _maxBullet, ShootingRange } from './ShootingRange';
import { showBonuses } from './showBonuses';

/**
 * The least time between two shots, in the unit of clock.elapsed().
 */
const _fireTimeNormal = 200;
const _minFirePropCount = 1;
/** The kind of each boss. */
const _fishTypeList = [FISHNAMETYPE.MERMAID, FISHNAMETYPE.CHANGE, FISHNAMETYPE.YUDI];
/** Touches elsewhere don't aim. */
const AIM_AREA = { left: 240, right: 890, bottom: ConstantVals.CANNONTOUCHPOSYMIM, top: 556 };
/**
 * Bullets start this far from the cannon's holder, along the line of fire.
 */
const MUZZLE_DISTANCE = 30;
const DAMAGE_AT = { x: 321, y: 280 };
const DROP_RANGE = { x: 150, y: 100 };
const DROP_TARGET = { x: 0, y: -250 };

/**
 * The borders count as inside: x = 890 still aims, x = 891 doesn't.
 */
const canAimAt = ({ x, y }: Point) =>
  x >= AIM_AREA.left && x <= AIM_AREA.right && y >= AIM_AREA.bottom && y <= AIM_AREA.top;

/** The shooting game against one boss. The server decides what each bullet that touches it does. */
export class Activity442ChallengeGame extends WebsocketComponent {
  /** What a blow and the kill can win. */
  p_list = bind(List);
  p_listR = bind(List);
  p_allAttackLb = bind(Label);
  p_hpProgressBar = bind(ProgressBar);
  p_hpProgressBarLb = bind(Label);
  p_useCount = bind(Label);
  p_scoreCount = bind(Label);
  p_tipsLb = bind(Label);
  p_infoNode = bind(Node);
  /** The cannon turns. Its first child has the shot. */
  p_cannon = bind(Node);
  p_bulletNode = bind(Node);
  p_fishNode = bind(Node);
  p_fishNetNode = bind(Node);
  p_bomNode = bind(Node);
  p_dropNode = bind(Node);
  p_bulletPre = bind(Prefab);
  p_netPre = bind(Prefab);
  /** A number with its marks of a critical blow and of an execution before it. */
  p_bomPre = bind(Prefab);
  p_propPre = bind(Prefab);
  /** The grounds of the awards: of a blow, plain and marked, and of the kill. */
  p_sSpfAry = bindAll(SpriteFrame);

  /**
   * Filled by initView. The boss getter reads it, so nothing may ask for the boss earlier.
   */
  private _popData!: XlzlChallengePage;
  private _bossIndex = 0;
  private range!: ShootingRange;
  private damageNumbers!: MyNodePool;
  /**
   * The last point aimed at. While it is set, update keeps firing.
   */
  private _touchPoint?: Point;
  /** The boss has fallen to the present touch. Only a new touch opens fire again. */
  private _isSalvoOver = false;
  private _lastFireTime = 0;
  /**
   * Flips on every update, so hits are looked for on every second one, beginning with the first.
   */
  private _breakCheckHite = false;
  /** The player leaves for the shop, which the challenge page must not cover. */
  private _isBack = false;
  /**
   * The props left as the server last told. Shooting doesn't lower it.
   */
  private useCount = 0;
  /**
   * The damage of the last page plus that of every blow since.
   */
  private totalHurt = 0;

  private get boss(): XlzlBoss {
    return this._popData.bossInfo[this._bossIndex];
  }

  override onLoad(): void {
    quickenHall(this);
    this.listen(CmdCode.XLZL_CHALLENGE_PAGE, buildProto.XlzlChallengePage, this.initView);
    this.listen(CmdCode.XLZL_ATTACK_BOSS, buildProto.XlzlBossAttackResp, this.showAttack);
    // The player may buy beans without leaving the fight.
    events.on(ConstantVals.UPDATEUSERINFO, () => this.setMyUserInfo(this.useCount), this);

    const { mainData, bossIndex } = PopDataLayer.of(this, Activity442Config.SubView.CHALLENGEGAME).data;
    this._bossIndex = bossIndex;
    // Draws at once from the opener's page. It must come before the price below, which needs the
    // boss, and the newer page asked for next goes through initView again.
    this.initView(mainData);
    this.sendLoginMsg(CmdCode.XLZL_CHALLENGE_PAGE);
    const price = this.boss.costScore * PropmultManager.MultRate;
    this.p_tipsLb.string = `每次攻击消耗${ConstantVals.SCORE_NAME}：${price}`;

    const layers = { bullets: this.p_bulletNode, boss: this.p_fishNode, nets: this.p_fishNetNode };
    this.range = new ShootingRange(this, layers, { bullet: this.p_bulletPre, net: this.p_netPre });
    this.damageNumbers = new MyNodePool({ prefab: this.p_bomPre, maxSize: _maxBullet });
    // Not waited for, so the touches are set up even while the boss is still loading.
    void this.range.placeBoss(_fishTypeList[bossIndex]);
    this.initTouchListen();
  }

  override update(): void {
    this.fire();
    this._breakCheckHite = !this._breakCheckHite;
    if (!this._breakCheckHite) return;
    // One message for each hit: three bullets that touch in the same check send three attacks. A
    // bullet that misses sends none.
    for (let hits = this.range.checkHitTest(); hits > 0; hits--) this.sendAttack();
  }

  override onDestroy(): void {
    this.range.destroy();
    this.damageNumbers.destroy();
    // The page asked for here would bring the challenge view up to date, so it is left out on the
    // way to the shop.
    if (!this._isBack) this.sendLoginMsg(CmdCode.XLZL_CHALLENGE_PAGE);
    this.sendLoginMsg(CmdCode.XLZL_MAIN_PAGE);
    // What plain blows have won was shown, and never counted.
    GameUtil.queryUserScore();
    GameUtil.sendQueryThinPackInfo();
    FishDescription.destroyFishPool();
  }

  /**
   * Frames 0 and 1 are the plain and the marked ground for a blow, and from 2 on come those for
   * the kill. The order of p_sSpfAry must stay so.
   */
  listCall(row: Node, index: number): void {
    this.showAward(row, this.boss.hitAwards[index], this.p_sSpfAry.slice(0, 2));
  }

  listRightCall(row: Node, index: number): void {
    this.showAward(row, this.boss.killAwards[index], this.p_sSpfAry.slice(2));
  }

  onBack(): void {
    PopDataLayer.of(this).close();
  }

  onAdd(): void {
    GameUtil.openMallFor(PropId.SCORE);
  }

  onClickShop(): void {
    // Must be set before closing, since onDestroy reads it.
    this._isBack = true;
    this.onBack();
    events.emit(Activity442Config.CHANGE_VIEW, Activity442ViewEnum.GIFT);
  }

  sendAttack(): void {
    this.sendLoginMsg(CmdCode.XLZL_ATTACK_BOSS, buildProto.CmOneIntParamReq, { param: this.boss.id });
  }

  private initView(page: XlzlChallengePage): void {
    // A page without this boss is ignored and the old one stays, so that the boss getter keeps
    // finding an entry.
    if (!page.bossInfo.at(this._bossIndex)) return;
    this._popData = page;
    const { curBlood, blood, hitAwards, killAwards } = this.boss;
    showBonuses(this.p_infoNode, page);
    this.setMyUserInfo(page.have?.count);
    this.setBlood(curBlood, blood);
    this.setAllAttackNum(page.totalHurt);
    // Setting the counts comes after _popData is replaced, because the row callbacks read the
    // awards from it.
    this.p_list.numItems = hitAwards.length;
    this.p_listR.numItems = killAwards.length;
  }

  private initTouchListen(): void {
    const aim = ({ point }: TouchEvent) => {
      // A finger that slides out of the area keeps its last good point, so the cannon goes on
      // firing there until the touch ends.
      if (canAimAt(point)) this._touchPoint = point;
    };
    this.node.takesOneFinger = true;
    this.node.on(
      'touchStart',
      touch => {
        // Opens fire again after a fall, even if this touch lies outside the area.
        this._isSalvoOver = false;
        aim(touch);
      },
      this,
    );
    this.node.on('touchMove', aim, this);
    this.node.on('touchEnd', () => (this._touchPoint = undefined), this);
    this.node.on(
      'touchCancel',
      ({ point: { x, y } }) => {
        events.emit(ConstantVals.STOPFIRE, { x, y });
        this._touchPoint = undefined;
      },
      this,
    );
  }

  /**
   * Called on every update. The cannon turns to the touch at once, while shots keep to the
   * interval.
   */
  private fire(): void {
    if (!this._touchPoint || this._isSalvoOver) return;
    const angle = -getCannoHdAngl(ConstantVals.CANNON_BASEPOS, this._touchPoint, true);
    this.p_cannon.angle = angle;
    if (clock.elapsed() - this._lastFireTime < _fireTimeNormal) return;
    // Restarted before the checks below, so a shortage tip also comes once per interval and not on
    // every frame.
    this._lastFireTime = clock.elapsed();
    const lack = this.findLack();
    if (lack) return GameUtil.propInsufficientSmallTips(`${lack}不足`);
    // Drops this shot. The next try comes after another interval.
    if (this.range.isFull) return;
    const holder = this.p_cannon.parent as Node;
    this.range.shoot(getCirclePoint(holder.position, MUZZLE_DISTANCE, angleToHd(angle)), angle);
    this.p_cannon.children[0].component(Skeleton).setAnimation(0, 'animation');
    MusicManger.playEffectById(Effect.FAPAO);
  }

  /** The name of what a shot takes and the player is short of. */
  private findLack(): string | undefined {
    // Beans are checked first, so a player short of both is told about the beans.
    if (GameUtil.userInfo.serverScore < this.boss.costScore) return ConstantVals.SCORE_NAME;
    return this.useCount < _minFirePropCount
      ? BackpackManager.getPropNameForId(this._popData.have?.id ?? 0)
      : undefined;
  }

  private showAttack(attack: XlzlBossAttackResp): void {
    const { score, have, curBlood, blood, damage, die, awards } = attack;
    GameUtil.userInfo.lUserScore = score;
    // An answer without "have" sets the count to 0, which stops further shots.
    this.setMyUserInfo(have?.count);
    this.setBlood(curBlood, blood);
    // Adds the blow to the running total: 500 and a damage of 20 give 520. The next page replaces
    // the sum with the server's own.
    this.setAllAttackNum(this.totalHurt, damage);
    this.createBomLb(attack);
    if (die !== Fall.NONE) {
      this._isSalvoOver = true;
      GameUtil.showAward(awards, false, {
        // The view may be closed before the award display is, hence the check. The fresh page then
        // shows the boss as it stands after the fall.
        overCallBack: () => this.isValid && this.sendLoginMsg(CmdCode.XLZL_CHALLENGE_PAGE),
      });
    }
    GameUtil.createDropProp(this, this.p_dropNode, this.p_propPre, awards, DROP_RANGE, DROP_TARGET);
  }

  private createBomLb({ damage, critical, die }: XlzlBossAttackResp): void {
    const node = this.p_bomNode.addChild(this.damageNumbers.get());
    // Relies on the order of the prefab's children: critical mark, kill mark, number.
    const [criticalMark, killMark, number] = node.children;
    // Both marks are set each time, as a node from the pool still has those of its last use. An
    // execution wins over a critical blow, so the two never show together.
    killMark.active = die === Fall.EXECUTED;
    criticalMark.active = critical && !killMark.active;
    number.component(Label).string = `-${damage}`;
    // Gives the node back once the animation is over, for a later blow to use.
    const putBack = act.call(() => this.damageNumbers.put(node));
    AnimationUtil.instance.playHpChangeAnim(node, DAMAGE_AT, null, putBack);
  }

  private setMyUserInfo(useCount = 0): void {
    this.useCount = useCount;
    this.p_useCount.string = `${useCount}`;
    this.p_scoreCount.string = `${GameUtil.userInfo.lUserScore}`;
  }

  private setBlood(left: number, full: number): void {
    // An empty full value gives a progress of 0 instead of a division by zero. 30 of 120 gives
    // 0.25.
    this.p_hpProgressBar.progress = full > 0 ? left / full : 0;
    this.p_hpProgressBarLb.string = `${left}/${full}`;
  }

  private setAllAttackNum(total: number, damage = 0): void {
    this.totalHurt = total + damage;
    this.p_allAttackLb.string = `${this.totalHurt}`;
  }

  /**
   * i1 is the id for the icon and i2 its count. An i3 of 1 picks the marked ground.
   */
  private showAward(row: Node, { i1, i2, i3 }: XlzlBossAward, [plain, marked]: SpriteFrame[]): void {
    const cell = row.getComponentsInChildren(AwardIconComponent)[0];
    cell.setIcon(i1, i2);
    cell.node.component(Sprite).spriteFrame = i3 === 1 ? marked : plain;
  }
}
