/*
 * Runs the game's view: it draws the page the server sends, calls for animals at random intervals,
 * and plays out hits and exchanges as their replies arrive. Loading registers the listeners and
 * asks for the page; the first page also builds the exchange rows and starts the calls. An
 * admitted animal lives in a hole, which keeps its time and blood bar, and sends the blows itself,
 * so this view sees only their results. The score is kept in GameUtil.userInfo, where the exchange
 * rows read it too.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { Struck } from '@game/client/util/Components/animation/Struck';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { randomA2B } from '@game/client/util/math/draws';
import { closeViews, tell } from '@game/client/util/shorthands';
import { sizedRichText } from '@game/client/util/sizedRichText';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { briefTip } from '@game/client/util/tips/briefTip';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { ANIMAL_IDS, HitResult } from '@game/common/data/whackAMole';
import {
  type AnimalItem,
  buildProto,
  CmdCode,
  type ExchangeResp,
  type GameMainPageResp,
  type UserHitResp,
} from '@game/common/proto';
import {
  act,
  bind,
  bindAll,
  events,
  Label,
  log,
  Node,
  Particles,
  type Point,
  Prefab,
  ProgressBar,
  RichText,
  ScrollView,
  Sprite,
} from '@game/engine';
import { Hole } from './Hole';
import { QQLExchangeListItemScript } from './QQLExchangeListItemScript';
import { views } from './views';

/**
 * Kinds are offsets from ANIMAL_IDS.first, beginning at 0; those above this one get an extra
 * effect in their hole.
 */
const LAST_PLAIN_KIND = 4;
/**
 * Half a swing, and also the time strike waits, so the effects begin when the hammer is fully
 * down.
 */
const SWING_SECONDS = 0.1;
const SWING = act.sequence(
  act.rotateTo(SWING_SECONDS, 45),
  act.rotateTo(SWING_SECONDS, 0),
  act.call(hammer => (hammer.active = false)),
);
/**
 * A critical number shrinks to a tenth at once, overshoots to 1.2 and settles at 1, all within 0.3
 * seconds.
 */
const POP = act.sequence(act.scaleTo(0, 0.1), act.scaleTo(0.2, 1.2), act.scaleTo(0.1, 1));
/**
 * The number destroys itself at the end, so nobody has to clear damageNode.
 */
const DRIFT = act.sequence(
  act.delay(0.1),
  act.parallel(act.fadeOut(0.5), act.moveBy(0.5, { x: 0, y: 50 }), act.scaleTo(0.5, 0.8)),
  act.destroySelf(),
);

/** Whack-a-mole: it asks for animals, and shows what the server makes of each blow. */
export class QQLViewLayerScript extends WebsocketComponent {
  scoreLab = bind(Label);
  hammerCntLab = bind(Label);
  playRuleRichTxt = bind(RichText);
  hammerNode = bind(Node);
  hitParticle = bind(Particles);
  animalsNodeArr = bindAll(Node);
  animalsPrefabArr = bindAll(Prefab);
  animalsDiePrefabArr = bindAll(Prefab);
  animalsBloodProgreddArr = bindAll(ProgressBar);
  damageNode = bind(Node);
  damageLabPre = bind(Prefab);
  baojiLabPre = bind(Prefab);
  texiaoPre = bind(Prefab);
  leftIconSpArr = bindAll(Sprite);
  exchangeNode = bind(Node);
  exchangeLay = bind(Node);
  exchangeItemPre = bind(Prefab);
  getHammerTipNode = bind(Node);
  getHammerTipRich = bind(RichText);
  playRuleNode = bind(Node);
  playRuleScroll = bind(ScrollView);
  hammerTipNode = bind(Node);

  private _roomID = 0;
  /**
   * The server counts holes from 1, so hole 12 is at index 11. An unknown id finds nothing, which
   * is why lookups are checked.
   */
  private holes: (Hole | undefined)[] = [];
  /**
   * Empty until the first page, which is how showPage tells that one from later pages.
   */
  private rows: QQLExchangeListItemScript[] = [];

  override onLoad(): void {
    GameUtil.globalDataInfo.bActivityLayerShow = true;
    this.holes = this.animalsNodeArr.map((node, i) => new Hole(node, this.animalsBloodProgreddArr[i]));
    this.listen(CmdCode.QIAO_QIAO_LE_GET_ANIMAL, buildProto.AnimalItem, this.showAnimal);
    this.listen(CmdCode.QIAO_QIAO_LE_HIT, buildProto.UserHitResp, this.showHit);
    this.listen(CmdCode.QIAO_QIAO_LE_EXCHANGE, buildProto.ExchangeResp, this.showExchange);
    // Once the activity has ended, every further call would bring another tip.
    this.listen(CmdCode.SERVER_ERROR, buildProto.ErrorMsg, ({ cmd }) => {
      // This breaks the chain of callAnimals. Later pages don't start it again once the rows
      // exist.
      if (cmd === CmdCode.QIAO_QIAO_LE_GET_ANIMAL) this.unscheduleAll();
    });
    events.on(ConstantVals.QQLEXCHANGECLICK, this.markCell, this);
    this.listen(CmdCode.QIAO_QIAO_LE_GAME_MAIN_PAGE, buildProto.GameMainPageResp, this.showPage);
    // Sent after the listeners are in place, so that the reply finds them.
    this.sendLoginMsg(CmdCode.QIAO_QIAO_LE_GAME_MAIN_PAGE);
  }

  override onDestroy(): void {
    GameUtil.globalDataInfo.bActivityLayerShow = false;
    // The backpack hasn't heard of the hammers that were spent.
    GameUtil.sendQueryThinPackInfo();
  }

  onClickExchange(): void {
    this.exchangeNode.active = true;
    this.playRuleScroll.scrollToTop();
  }

  onCloseExchange(): void {
    this.exchangeNode.active = false;
  }

  onClickGetHammerTip(): void {
    this.getHammerTipNode.active = !this.getHammerTipNode.active;
  }

  onClickPlayRule(): void {
    this.playRuleNode.active = true;
  }

  onClickClosePlayRule(): void {
    this.playRuleNode.active = false;
  }

  onClickClose(): void {
    closeViews(views.QQLVIEWLAYER);
  }

  onClickHammerTipSure(): void {
    this.hammerTipNode.active = false;
  }

  onClickHammerTipGetMore(): void {
    const kind = GameUtil.roomKindOf(this._roomID);
    // Without a kind of room there is nowhere to lead to. A player who sits in such a room already
    // only needs both views closed; otherwise he is taken there.
    if (!kind) tell('暂无更多锤子');
    else if (GameUtil.sitsIn(kind)) closeViews(views.QQLVIEWLAYER, ViewConstantVals.ACTIVITY);
    else GameUtil.goToGameRoomByName(kind);
  }

  private showPage(page: GameMainPageResp): void {
    this._roomID = page.gameRoomId;
    this.getHammerTipRich.string = sizedRichText(page.getHammerTips);
    this.playRuleRichTxt.string = sizedRichText(page.playRule);
    this.hammerCntLab.string = String(page.hammerCount);
    this.setScore(page.userScore);
    // These animals are up already when the page is sent. On a later page, those whose hole is
    // still taken here are passed over by showAnimal.
    for (const animal of page.animalList) this.showAnimal(animal);
    page.iconList.slice(0, this.leftIconSpArr.length).forEach(({ animalId, killScore }, i) => {
      const icon = this.leftIconSpArr[i];
      icon.node.active = true;
      icon.node.get('score', Label).string = String(killScore);
      void this.loadSpriteFrame(`/fish/activity/224/ress/icon_${animalId}`, icon);
    });
    // The rows must exist before the next line fills them. The calls must start only once, or a
    // page that comes again, as after a lost line, would double them.
    if (this.rows.length === 0) this.begin(page);
    // Rows and wares are matched by index, so a later page must bring at least as many wares as
    // the first.
    this.rows.forEach((row, i) => row.show(page.itemList[i]));
  }

  private begin(page: GameMainPageResp): void {
    this.rows = page.itemList.map(() =>
      this.exchangeLay.addChild(this.exchangeItemPre.instantiate()).component(QQLExchangeListItemScript),
    );
    this.callAnimals(page);
  }

  private setScore(score: number): void {
    // The exchange rows work out from this value what the player can afford, so the label alone
    // wouldn't do.
    GameUtil.userInfo.userQQLScore = score;
    this.scoreLab.string = String(score);
  }

  private callAnimals(page: GameMainPageResp): void {
    const _rndTime = randomA2B(page.intervalMillisMin, page.intervalMillisMax);
    // A chain of single timers, because the pause is drawn anew each time: 1500 milliseconds
    // become 1.5 seconds. The next timer is set without waiting for the animal.
    this.scheduleOnce(() => {
      this.sendLoginMsg(CmdCode.QIAO_QIAO_LE_GET_ANIMAL);
      this.callAnimals(page);
    }, _rndTime / 1000);
  }

  private showAnimal({ animalId, holeId, totalBlood, showMillis }: AnimalItem): void {
    const [hole, kind] = [this.holes[holeId - 1], animalId - ANIMAL_IDS.first];
    // An animal is turned away if its hole is unknown or taken, or if its kind has no prefab. The
    // check must come before admit, which destroys whatever is in the hole.
    if (!hole?.isFree || !this.animalsPrefabArr[kind]) return log.info('当前洞 有动物存在', holeId);
    hole.admit(this.animalsPrefabArr[kind], holeId, totalBlood, showMillis / 1000);
    // This has to follow admit, which empties the hole and would take the effect away too.
    if (kind > LAST_PLAIN_KIND) hole.node.addChild(this.texiaoPre.instantiate()).setPosition(-2, 5);
  }

  private async showHit(hit: UserHitResp): Promise<void> {
    if (hit.success !== HitResult.HIT) {
      log.info(`hit animal fail resaon = ${hit.reason}`);
      // Any result other than a hit or a miss brings up the tip about hammers.
      if (hit.success !== HitResult.MISSED) this.hammerTipNode.active = true;
      return;
    }
    GameUtil.userInfo.userQQLScore = hit.userScore;
    this.hammerCntLab.string = String(hit.hammerCount);
    // The activity page listens to this and keeps its own hammer count in step.
    events.emit(ConstantVals.HAMMERCOUNTREFRESH, { cnt: hit.hammerCount });

    const hole = this.holes[hit.holeId - 1];
    // If the animal is gone by now, nothing is struck, but the counts still apply.
    if (hole?.target) await this.strike(hole, hole.target, hit);
    // Replies to quick blows overlap while strike waits. Reading the stored score instead of
    // hit.userScore keeps an older reply from putting an outdated number back.
    this.setScore(GameUtil.userInfo.userQQLScore);
  }

  /** The animal feels the blow when the hammer lands, which may be after the next one has been raised. */
  private async strike(
    hole: Hole,
    target: Node,
    { animalId, leftBlood, critical, damage }: UserHitResp,
  ): Promise<void> {
    // The coordinates are taken as plain numbers before the wait, because the next blow may move
    // the hammer meanwhile.
    const { x, y } = this.swing(hole.node, target);
    await this.wait(SWING_SECONDS);
    this.hitParticle.node.setPosition(x - 90, y);
    this.hitParticle.restart();
    this.showDamage(critical === 1, damage, { x: x - 100, y: y + 50 });
    const dead = this.animalsDiePrefabArr[animalId - ANIMAL_IDS.first];
    // Without a prefab for the corpse, the last blow only empties the bar.
    if (leftBlood === 0 && dead) hole.kill(dead);
    else hole.showBlood(leftBlood);
    // Looked up after the kill, so that the destroyed animal is skipped and the corpse can take
    // the blow.
    const struck = hole.node.getComponentsInChildren(Struck).find(({ isValid }) => isValid);
    struck?.take(this.node);
    MusicManger.playEffectAt(`fish/activity/224/game/${leftBlood === 0 ? 'dizzy' : 'bonk'}`);
  }

  /** Tells where the hammer is held. */
  private swing(hole: Node, { width, height }: Node): Point {
    const { hammerNode: hammer } = this;
    const { x, y } = this.node.fromWorld(hole.worldPosition);
    // Otherwise the last step of an earlier swing would hide the hammer in the middle of this one.
    hammer.stopAllActions();
    // For a hole at (0, 0) and a target 100 wide and 80 high, the hammer is held at (90, 55).
    Object.assign(hammer, { active: true, angle: 0, x: x + 0.8 * width + 10, y: y + height / 2 + 15 });
    hammer.run(SWING);
    return hammer.position;
  }

  private showDamage(isCritical: boolean, damage: number, at: Point): void {
    const number = this.damageNode.addChild((isCritical ? this.baojiLabPre : this.damageLabPre).instantiate());
    number.component(Label).string = String(damage);
    number.position = at;
    number.run(isCritical ? act.sequence(POP, DRIFT) : DRIFT);
  }

  private markCell({ itemID }: { itemID: number }): void {
    // Every row is visited, so the mark of the earlier choice goes out as the new one lights up.
    for (const { cell } of this.rows) cell.selectSp.node.active = cell.propID === itemID;
  }

  private showExchange({ success, reason, itemId, exchangedCount, userScore, doneCount }: ExchangeResp): void {
    if (success !== 1) return tell(reason);
    // exchangedCount is what this purchase brought, while doneCount below is the figure shown
    // against the limit.
    BackpackManager.addBackPackCountAndRefresh(itemId, exchangedCount);
    briefTip('兑换成功,请前往背包查看!');
    this.setScore(userScore);
    for (const row of this.rows) {
      row.selectNode.active = row._itemID === itemId;
      if (row._itemID === itemId) row.setDone(doneCount);
    }
  }
}
