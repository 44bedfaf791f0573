/*
 * Turns the server's answer to a join into a running round. setLeftTime takes over the plan and
 * starts the schedule; timer then counts the time down and lets checkPropTime release the drops
 * that are due, which createFuDai puts into the scene. An eaten bag goes to setSocre, which books
 * it in the session's round and saves it. overTime stops everything, whether the timer or an event
 * calls it.
 */
import { waitForAnswer } from '@game/client/net/waitForAnswer';
import { CoinLayerSprite } from '@game/client/handle/Game/effect/CoinLayerSprite';
import { PropFallLayer } from '@game/client/handle/Game/effect/PropFallLayer';
import { luckyBagWinnings, saveLuckyBagRound } from '@game/client/handle/login/manager/luckyBagRound';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { WRAPPED } from '@game/common/data/activity102';
import { CmdCode, type FuDaiDrop, type FuDaiUserJoinResp } from '@game/common/proto';
import { appState, bind, clock, events, Label, log, Node, Prefab, Sprite } from '@game/engine';
import { Activity102ItemScript } from './Activity102ItemScript';
import { round } from './round';

const PICTURES = '/fish/qmfd/qmfd_ui/img';
const HURRY_BELOW = 10;

/** The picture of a drop; nothing for a prop that shows its own icon. */
export function bagPictureOf({ itemId, itemCount, itemType }: FuDaiDrop): string | undefined {
  if (itemType === WRAPPED) return `${PICTURES}/icon04`;
  if (itemId !== ConstantVals.PROPDATA_LUCKYSCORE) return undefined;
  // Each comparison that holds adds 1: a count of 300 gives fudai1, 301 to 499 give fudai2, and
  // 500 meets both and gives fudai3.
  return `${PICTURES}/newRes/fudai${1 + Number(itemCount > 300) + Number(itemCount >= 500)}`;
}

/** Runs the lucky-bag game's clock, drops the server's plan, and scores what the fish eats. */
export class QmfdUiLayerScript extends ResourceKeepComponent {
  p_overTime = bind(Label);
  p_scoreLab = bind(Label);
  /** A ring, of which the upper half is the whole time. */
  p_timeProgress = bind(Sprite);
  itemPre = bind(Prefab);
  itemNode = bind(Node);
  p_fallLayer = bind(PropFallLayer);
  p_coinLayer = bind(CoinLayerSprite);

  private secondsLeft = 0;
  private totalSeconds = 0;
  private lastStepAt = 0;
  /**
   * The share of a bag's score that is added for the VIP level; 0 when the answer has no entry for
   * that level.
   */
  private vipFactor = 0;
  /**
   * What is still to fall, in order, with the seconds gone by since the group's last drop.
   */
  private groups: { interval: number; elapsed: number; drops: FuDaiDrop[] }[] = [];
  private dropped = 0;

  override onLoad(): void {
    events.on(ConstantVals.QMFDENDGAMEEVENT, this.overTime, this);
    // Nothing falls behind a hidden page, so the round waits for its player.
    appState.on('show', () => (this.lastStepAt = clock.elapsed()), this);
  }

  setLeftTime({ groupList, additionList, leftTimeSeconds, totalTimeSeconds }: FuDaiUserJoinResp): void {
    // The item lists are copied because checkPropTime shifts drops off them, which would otherwise
    // empty the answer's own lists.
    this.groups = groupList.map(group => ({ interval: group.intervalSeconds, elapsed: 0, drops: [...group.itemList] }));
    log.info('总能掉落的:', groupList.flatMap(group => group.itemList).length);
    this.vipFactor = additionList[GameUtil.checkVipLevel(GameUtil.userInfo.newUserMemberOrder)]?.addition ?? 0;
    this.secondsLeft = leftTimeSeconds;
    this.totalSeconds = totalTimeSeconds;
    this.p_overTime.string = String(leftTimeSeconds);
    this.lastStepAt = clock.elapsed();
    this.schedule(this.timer, 0.1);
  }

  /** The clock goes by the wall, in steps of at least a second. */
  timer(): void {
    const step = (clock.elapsed() - this.lastStepAt) / 1000;
    if (step >= 1) {
      this.lastStepAt = clock.elapsed();
      // The whole step is taken off, fractions included, so ticks that come late do not slow the
      // clock: 90 less a step of 1.05 leaves 88.95, shown as 88.
      round().leftTime = this.secondsLeft -= step;
      // With 45 of 90 seconds left this is 0.25, half of the upper half. A step past the end would
      // make the time negative, so it is held at 0.
      this.p_timeProgress.fillRange = (Math.max(0, this.secondsLeft) / this.totalSeconds) * 0.5;
      this.p_overTime.string = String(Math.floor(this.secondsLeft));
      this.checkTimeColor(Math.floor(this.secondsLeft));
      this.checkPropTime(step);
    }
    // The round ends as soon as less than one second is left, and -1 marks it as over in the
    // session's record.
    if (this.secondsLeft >= 1) return;
    round().leftTime = -1;
    this.overTime();
  }

  checkTimeColor(seconds: number): void {
    if (seconds < HURRY_BELOW) this.p_overTime.node.color = '#ff0000';
  }

  checkPropTime(step: number): void {
    for (const group of this.groups) {
      // A group that is due gives its next drop and starts again from 0, without adding the
      // current step. With an interval of 3 and steps of 1, a drop therefore falls on every fourth
      // call. An empty group gives nothing and just counts on.
      const drop = group.elapsed >= group.interval && group.drops.shift();
      group.elapsed = drop ? 0 : group.elapsed + step;
      if (drop) void this.createFuDai(drop);
    }
  }

  async createFuDai(drop: FuDaiDrop): Promise<void> {
    log.info('掉落数量:', ++this.dropped);
    const path = bagPictureOf(drop);
    const picture = await (path ? this.loadSpriteFrame(path) : BackpackManager.getIconForItemId(this, drop.itemId));
    // The picture may arrive after the scene has gone or the round has ended; a bag added then
    // would miss the clearing in overTime.
    if (!this.isValid || this.secondsLeft < 1) return;
    // The drop's fields are copied onto the script, where setSocre later reads the item and its
    // count.
    const bag = Object.assign(this.itemPre.instantiate().component(Activity102ItemScript), drop);
    bag.fuDaiSp.spriteFrame = picture;
    this.itemNode.addChild(bag.node);
  }

  setSocre(bag: Activity102ItemScript): void {
    const { data } = round();
    const { position } = bag.node;
    const beans = bag.getEatSocre() * PropmultManager.MultRate;
    // Cut to a whole number before the multiplication, not after it: a score of 25 with a factor
    // of 0.1 and a rate of 10 adds 20, not 25.
    const addition = Math.trunc(bag.getEatSocre() * this.vipFactor) * PropmultManager.MultRate;
    data.vipBuffGetScore += addition;
    data.normalGetScore += beans;
    data.allGetScore += beans + addition;
    // A bag without a score counts as a prop. Bags of the same item add up in one entry, which
    // keeps the quality of the first.
    if (beans === 0) (data.propGetList[bag.itemId] ??= { count: 0, quality: bag.quality }).count += bag.itemCount;
    // Saved after each bag, so a round that breaks off has lost nothing eaten before.
    saveLuckyBagRound();
    this.showScore();
    if (beans !== 0) return this.p_coinLayer.addQmfdCoin(beans, position);
    this.p_fallLayer.showQmfdProp(bag.itemId, bag.itemCount, position, position);
  }

  showScore(): void {
    this.p_scoreLab.string = String(Math.floor(round().data.allGetScore));
  }

  overTime(): void {
    waitForAnswer(CmdCode.FU_DAI_COMMIT);
    events.emit(ConstantVals.QMFD_END_GAME, luckyBagWinnings());
    // Being below 1, this also makes a createFuDai that still waits for its picture give up.
    this.secondsLeft = 0;
    this.p_overTime.string = '0';
    this.unscheduleAll();
    for (const bag of this.itemNode.children) bag.destroy();
  }
}
