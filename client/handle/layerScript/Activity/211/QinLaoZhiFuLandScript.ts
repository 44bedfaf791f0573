/*
 * Runs one field plot, from sowing through the countdown to reaping or removal. Server data enters
 * through setLandData, and refreshLandInfo draws what follows from it; the class has no timer, so
 * the countdown moves only when refreshLandInfo is called. Taps go out as events or open the
 * panel. While a show owns the plot, landLock holds back most drawing until setLandData releases
 * it.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { placeInstance } from '@game/client/res/spawn';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { clockText, nowInSeconds } from '@game/client/util/math/time';
import type { PlantedSeed } from '@game/common/proto';
import {
  act,
  Animation,
  bind,
  bindAll,
  events,
  Label,
  Node,
  type Point,
  Prefab,
  Sprite,
  SpriteFrame,
} from '@game/engine';
import { checkCurType, checkGetNumber, PLANTING } from './planting';
import { QinLaoZhiFuLandAniScript } from './QinLaoZhiFuLandAniScript';
import { QinLaoZhiFuOperationScript } from './QinLaoZhiFuOperationScript';

/** The panel over a growing seed. */
const OPERATIONS = 'REMOVEANDSPEED';
/**
 * The values are indexes into spr_land_array.
 */
const Soil = { EMPTY: 0, SOWN: 1 };

/** A plot: empty, growing or ripe. It counts down by the device's clock, and the server has the last word. */
export class QinLaoZhiFuLandScript extends ResourceKeepComponent {
  spr_land = bind(Sprite);
  spr_select = bind(Node);
  spr_fruit = bind(Sprite);
  spr_ksh = bind(Node);
  /** Its parent is the time box. */
  lb_time = bind(Label);
  spr_fruit_array = bindAll(SpriteFrame);
  spr_seed_array = bindAll(SpriteFrame);
  spr_land_array = bindAll(SpriteFrame);
  pre_land_ani = bind(Prefab);
  pre_speed = bind(Prefab);
  pre_operation = bind(Prefab);
  curIndex = 0;

  /**
   * The -1 values stand until the first setLandData.
   */
  private seedData: PlantedSeed = { seedType: -1, position: -1, leftTimeSeconds: -1 };
  private seedType = 0;
  /** Seconds until it is ripe, as last computed. */
  private lastTime = 0;
  private endTime = 0;
  private leftReapTimes = 0;
  private leftSpeedUpTimes = 0;
  /** An animation, or the page that follows it, owns the drawing. */
  private landLock = false;
  private pastFruit = false;

  /** Where it lies in the field: its holder's position. */
  get place(): Point {
    return this.node.parent!.position;
  }

  private get timeBox(): Node {
    return this.lb_time.node.parent!;
  }

  get isRipe(): boolean {
    // An empty plot also has no time left, so the seed type must be tested too.
    return this.seedType !== 0 && this.lastTime <= 0;
  }

  setData(left: { leftReapTimes: number; leftSpeedUpTimes: number }): void {
    this.leftReapTimes = left.leftReapTimes;
    this.leftSpeedUpTimes = left.leftSpeedUpTimes;
    // A panel that is already open gets the new number of speed-ups as well.
    this.node.child(OPERATIONS)?.component(QinLaoZhiFuOperationScript).setData(this.curIndex, left.leftSpeedUpTimes);
  }

  /**
   * New data always ends the lock, so calling this during a show hands the drawing back to the
   * plot.
   */
  setLandData(seed: PlantedSeed): void {
    this.seedData = seed;
    this.seedType = checkCurType(seed.seedType);
    this.lastTime = seed.leftTimeSeconds;
    // Turns the remaining time into a fixed end on the device's clock: 90 seconds left at 1000 end
    // at 1090, so at 1030 there are 60 left.
    this.endTime = seed.leftTimeSeconds + nowInSeconds();
    this.landLock = false;
    this.refreshLandInfo();
  }

  /**
   * Draws an empty, growing or ripe plot. Under the lock an empty plot is left as the show has it
   * and a ripe one is not drawn, but a countdown goes on.
   */
  refreshLandInfo(): void {
    if (this.seedType === 0) {
      this.lastTime = 0;
      if (!this.landLock) this.setLandVisible(false);
      return;
    }
    if (this.lastTime > 0) this.drawGrowing();
    else if (!this.landLock) this.drawRipe();
    if (this.landLock) return;
    this.spr_fruit.node.active = true;
    this.spr_land.spriteFrame = this.spr_land_array[Soil.SOWN];
  }

  setLandVisible(isOn: boolean): void {
    this.spr_fruit.node.active = this.timeBox.active = this.spr_ksh.active = isOn;
    // The empty soil is laid whichever way isOn goes, so a caller that wants sown soil must set it
    // afterwards.
    this.spr_land.spriteFrame = this.spr_land_array[Soil.EMPTY];
  }

  /** The plant has gone, however much of it a show still has to take away. */
  clear(): void {
    // With the lock on and the type at 0, a refresh changes nothing on screen, and the old plant
    // stays until the show removes it.
    this.operationlandRefreshLock('set', true);
    this.seedType = this.lastTime = 0;
  }

  /** Bare soil that has just been reaped. */
  setLand(): void {
    this.setLandVisible(false);
    // Has to follow setLandVisible, which lays the empty soil.
    this.spr_land.spriteFrame = this.spr_land_array[Soil.SOWN];
  }

  operationlandRefreshLock(operation: 'get' | 'set', isLocked = false): boolean {
    // A get ignores isLocked, while a set without it unlocks. Both return the resulting state.
    if (operation === 'set') this.landLock = isLocked;
    return this.landLock;
  }

  onClickSelect(): void {
    // Goes out before the panel and the mark are made, since deselect takes away both.
    events.emit(ConstantVals.QINLAOZHIFU_CHECK_CHILD);
    const { seedData, curIndex: index } = this;
    if (this.seedType === 0) events.emit(ConstantVals.QINLAOZHIFU_PLANT, { seedData, index });
    else if (this.lastTime !== 0) this.addRemoveAndSpeed();
    else if (checkGetNumber(this.leftReapTimes)) events.emit(ConstantVals.QINLAOZHIFU_REQ_REWARD, index);
    this.spr_select.active = true;
  }

  deselect(): void {
    this.spr_select.active = false;
    this.node.child(OPERATIONS)?.destroy();
  }

  async runPlantAnimation(seed: PlantedSeed, isLast: boolean): Promise<void> {
    // A second planting replaces a running show, whose own run then stops at the validity check
    // below.
    this.node.child('PLANTANI')?.destroy();
    events.emit(ConstantVals.QINLAOZHIFU_CHECK_CHILD);
    const show = this.beginShow();
    show.node.name = 'PLANTANI';
    show.setData(checkCurType(seed.seedType));
    await show.node.component(Animation).perform(0);
    if (!show.isValid) return;
    // The plot draws the seed before the show is destroyed, so there is no moment of bare soil
    // between them.
    this.setLandData(seed);
    // When several plots are sown together, only the last one asks the server.
    if (isLast) events.emit(ConstantVals.QINLAOZHIFU_REQ_QUERY);
    show.node.destroy();
  }

  async runRemoveAnimation(): Promise<void> {
    const show = this.beginShow();
    // The show takes over the picture of the plant first; then the plot hides its own and forgets
    // the seed.
    show.spr_fruit.spriteFrame = this.spr_fruit.spriteFrame;
    show.spr_fruit.node.active = true;
    this.spr_fruit.node.active = false;
    this.clear();
    await show.node.component(Animation).perform('removeClip');
    if (!show.isValid) return;
    this.setLandVisible(false);
    show.node.destroy();
    // The lock stays on here; it ends when setLandData brings the plot's new state.
    events.emit(ConstantVals.QINLAOZHIFU_REQ_QUERY);
  }

  runAddSpeedAnimation(): void {
    const marker = placeInstance(this.pre_speed, this.node, { name: 'ADDSEED' });
    marker?.run(act.sequence(act.fadeOut(1.5), act.destroySelf()));
  }

  private beginShow(): QinLaoZhiFuLandAniScript {
    this.landLock = true;
    return this.node.addChild(this.pre_land_ani.instantiate()).component(QinLaoZhiFuLandAniScript);
  }

  private drawGrowing(): void {
    // Seed types count from 1 and the frames from 0: type 3 takes index 2. A missing frame leaves
    // the sprite blank.
    this.spr_fruit.spriteFrame = this.spr_seed_array[this.seedType - 1] ?? null;
    this.spr_ksh.active = false;
    this.timeBox.active = true;
    this.lb_time.string = clockText(this.lastTime);
    // Computed after the text is set, so the label shows the value of the previous refresh. Once
    // the result is no longer positive, the next refresh draws the ripe plant.
    this.lastTime = this.endTime - nowInSeconds();
    this.pastFruit = false;
  }

  private drawRipe(): void {
    // The last data still said growing, so the plot ripened by the device's clock and the server
    // is asked to confirm. This repeats on refresh until setLandData brings a time of zero or
    // less.
    if (this.seedData.leftTimeSeconds > 0) events.emit(ConstantVals.QINLAOZHIFU_REQ_QUERY);
    this.spr_fruit.spriteFrame = this.spr_fruit_array[this.seedType - 1] ?? null;
    this.timeBox.active = false;
    this.spr_ksh.active = true;
    // The red point is asked for once per ripening; drawGrowing resets the flag for the next.
    if (!this.pastFruit) GameUtil.sendNewRedPointReq(PLANTING);
    this.pastFruit = true;
  }

  private addRemoveAndSpeed(): void {
    placeInstance(this.pre_operation, this.node, {
      name: OPERATIONS,
      sameName: 'replace',
      setup: node => node.component(QinLaoZhiFuOperationScript).setData(this.curIndex, this.leftSpeedUpTimes),
    });
  }
}
