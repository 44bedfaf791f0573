/*
 * Runs a stacking game in which a claw fetches a cake and the player drops it onto a tower. A tap
 * on catch leads through tryToCatch to startCatchCake, and a tap on release to freeClawCake, after
 * which update lowers the cake step by step. The fall ends in touchStack or cakeDownCb, and both
 * end in reqFloorCake, directly or by way of crumble. Three flags record how far the round has
 * come. Each drawing of the page clears them through resetClaw, so steps that have waited for an
 * animation check them before going on.
 */
import { awardCountText } from '@game/client/util/amountText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { isCovered } from '@game/client/util/Components/turn/playTurn';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { tell } from '@game/client/util/shorthands';
import { type Award, CmdCode, type KhznqCakePage } from '@game/common/proto';
import {
  act,
  Animation,
  bind,
  bindAll,
  type ClickEvent,
  distance,
  events,
  Label,
  List,
  Node,
  overlaps,
  Skeleton,
  Sprite,
  SpriteFrame,
} from '@game/engine';
import { EventPage } from '../kit/EventPage';
import { Activity446Config, Activity446SubMsgMap, Activity446ViewEnum } from './Activity446Data';
import { paramOption, ParamOption } from './options';

/**
 * The strings that clickBtnCb compares with its second argument.
 */
export const CakeButton = { CATCH: '1', RELEASE: '2', GIFT: '3' };

/**
 * The first floor in state 2 is the selected one, and a floor in state 3 shows its "already" mark.
 */
const FloorState = { CURRENT: 2, CLAIMED: 3 };
const ABOVE_PACKAGE = { x: -170, y: 85 };
const AT_PACKAGE = { x: -170, y: -130 };
/**
 * Units a second, so that a way of 150 takes the claw half a second wherever it starts from.
 */
const CLAW_SPEED = 300;
const LIFT_SECONDS = 0.7;
const GRAB_SECONDS = 1.2;
const FALL_SPEED = 400;
/** Far less than a cake is high. After a stalled frame it would fall through the tower in one leap. */
const LONGEST_FALL = 10;
/**
 * The first cake must land strictly between these: at 0 or 270 it crumbles, at 1 or 269 it stays.
 */
const TABLE = { from: 0, to: 270 };
/** How far a cake may lie off another, as a share of its width. */
const HOLD = 0.4;
const TILT = 20;

const Hand = { REST: 'animation1', GRAB: 'animation2', HOLD: 'animation3', OPEN: 'animation4' };

/** A claw carries cakes over a table, where the player lets each one go onto the stack. */
export class Activity446CatchCake extends EventPage<KhznqCakePage> {
  awardList = bind(List);
  catchCost = bind(AwardIconComponent);
  haveAssets = bind(AwardIconComponent);
  clawNode = bind(Animation);
  clawHand = bind(Skeleton);
  clawCake = bind(Node);
  packageCake = bind(Node);
  interimCake = bind(Node);
  /** Its children are the places of the stack's cakes, from the bottom. */
  cakeLayout = bind(Node);
  /** The pictures of the layers, from the bottom. */
  cakes = bindAll(SpriteFrame);
  catchBtn = bind(Node);
  freeBtn = bind(Node);
  maskNode = bind(Node);
  /** The crumbs of a cake that has fallen. */
  ny = bind(Skeleton);

  protected page = Activity446SubMsgMap[Activity446ViewEnum.CAKE];
  protected override afterTurn = [CmdCode.KHZNQ_CAKE_PAGE, CmdCode.KHZNQ_HALL_PAGE, CmdCode.KHZNQ_MAIN_PAGE];

  /**
   * Set from the tap on catch until the next reset, so a second tap can't start another round.
   */
  private _isCatch = false;
  /**
   * Set from the release until the next reset. It bars a second release while the cake falls or
   * the request runs.
   */
  private _isFree = false;
  /**
   * Set only while the cake falls freely, and what update goes by.
   */
  private _isFreeCake = false;
  private _curSelect = -1;

  override onLoad(): void {
    super.onLoad();
    // Fish drop them under the page, which can't be drawn anew while the claw moves.
    events.on(ConstantVals.UPDATEUSERINFO, this.countHeld, this);
  }

  /**
   * Cuts the way of one frame into steps of at most 10. A frame of 0.1 s gives 40, thus four
   * steps, each with its own check for a touch. The flag is asked before each step, since a
   * landing clears it at once and the rest of the way must lapse.
   */
  override update(dt: number): void {
    for (let left = FALL_SPEED * dt; left > 0 && this._isFreeCake; left -= LONGEST_FALL)
      this.fall(Math.min(left, LONGEST_FALL));
  }

  /**
   * Looks for a touch before it moves the cake, so the last step may leave y a little below 0,
   * which cakeDownCb sets right. The search runs from the bottom, and the lowest cake that
   * overlaps counts as the touched one.
   */
  private fall(by: number): void {
    const stack = this.cakeLayout.children.filter(({ active }) => active);
    const touched = stack.find(slot => overlaps(slot.worldBox, this.interimCake.worldBox));
    if (touched) void this.touchStack(touched, stack[0]);
    else if (this.interimCake.y <= 0) void this.cakeDownCb(stack.length > 0);
    else this.interimCake.y -= by;
  }

  clickBtnCb({ target }: ClickEvent, button: string): void {
    GameUtil.unMadClick(target);
    if (button === CakeButton.CATCH && !this._isCatch) this.tryToCatch();
    if (button === CakeButton.RELEASE && this._isCatch && !this._isFree) void this.freeClawCake();
    if (button === CakeButton.GIFT) events.emit(Activity446Config.Event.CHANGE_VIEW, Activity446ViewEnum.GIFT);
  }

  /**
   * A row for which the page has no floor is left as it is.
   */
  listCall(row: Node, index: number): void {
    const floor = this.data?.awards[index];
    if (!floor) return;
    row.get('floor', Label).string = `第${floor.level}层`;
    row.get('already').active = floor.state === FloorState.CLAIMED;
    row.get('select').active = index === this._curSelect;
    GameUtil.setAwardIconComponent(row.get('awards').children, floor.awards);
  }

  /**
   * Draws the page from the reply and ends whatever round was under way. The selection is set
   * before the list is filled, because listCall reads it; with no floor in state 2 it is -1 and no
   * row is marked.
   */
  protected initView({ cost, have, awards, cakeIndexes }: KhznqCakePage): void {
    this.resetClaw();
    this.catchCost.setIconNoLimit(cost ?? {}, 'x');
    if (have) this.showHeld(have);
    this._curSelect = awards.findIndex(({ state }) => state === FloorState.CURRENT);
    this.awardList.numItems = awards.length;
    this.awardList.scrollTo(this._curSelect);
    // The indexes are in fact x positions, from the bottom up: [120, 135] puts the first two
    // places at 120 and 135 and hides the rest.
    this.cakeLayout.children.forEach((slot, tier) => {
      slot.active = tier < cakeIndexes.length;
      if (slot.active) slot.x = cakeIndexes[tier];
    });
    // The pictures repeat once they run out: with 5 cakes stacked and 3 pictures, the next cake
    // wears number 2, counted from 0.
    const next = this.cakes[cakeIndexes.length % this.cakes.length];
    for (const cake of [this.packageCake, this.clawCake, this.interimCake]) cake.component(Sprite).spriteFrame = next;
  }

  private countHeld(): void {
    const id = this.data?.have?.id;
    if (id) this.showHeld({ id, count: BackpackManager.getUserItemCount(id) });
  }

  private showHeld({ id, count }: Award): void {
    this.haveAssets.setIconCustomCount(id, `x${awardCountText(id, count)}`);
  }

  /**
   * Does nothing until the page has brought both cost and holdings. The round only starts here;
   * the server hears of it when the cake has come down.
   */
  private tryToCatch(): void {
    const { cost, have } = this.data ?? {};
    if (!cost || !have) return;
    if (!isCovered({ ...cost, held: have.count })) return tell('道具不足!');
    this._isCatch = this.maskNode.active = true;
    void this.startCatchCake();
  }

  /**
   * Fetches the cake in one chain of actions and then lets the claw swing. The release button
   * appears only after "clawMove", so no cake can be let go on the way.
   */
  private async startCatchCake(): Promise<void> {
    const claw = this.clawNode.node;
    this.clawNode.stop();
    await claw.perform(
      act.sequence(
        act.moveTo(distance(claw, ABOVE_PACKAGE) / CLAW_SPEED, ABOVE_PACKAGE),
        act.moveTo(LIFT_SECONDS, AT_PACKAGE),
        act.call(() => {
          this.clawHand.setAnimation(0, Hand.GRAB);
          this.clawHand.addAnimation(0, Hand.HOLD, true);
        }),
        act.delay(GRAB_SECONDS),
        act.call(() => {
          // The cake in the package and the one in the claw are two nodes. They change places
          // after the grab, while the claw is still down, so that they look like one.
          this.packageCake.active = false;
          this.clawCake.active = true;
        }),
        act.moveTo(LIFT_SECONDS, ABOVE_PACKAGE),
      ),
    );
    await this.clawNode.perform('clawMove');
    // The page may have been drawn anew during the wait. Going on would bring up the release
    // button without a round.
    if (!this._isCatch) return;
    this.clawNode.play('clawMove2');
    this.catchBtn.active = false;
    this.freeBtn.active = true;
  }

  /**
   * Hands the cake from the claw to the falling node once the hand has opened, and update takes
   * over from there.
   */
  private async freeClawCake(): Promise<void> {
    this._isFree = true;
    this.clawNode.stop();
    await this.clawHand.perform(Hand.OPEN);
    if (!this._isFree) return;
    this.clawHand.setAnimation(0, Hand.REST, true);
    this.clawCake.active = false;
    // The two nodes may hang under different parents, so the place goes through world coordinates.
    this.interimCake.position = this.interimCake.parent!.fromWorld(this.clawCake.worldPosition);
    this.interimCake.active = this._isFreeCake = true;
  }

  /** A cake holds only if it lies well on the one below and on that at the bottom. */
  private async touchStack(touched: Node, bottom: Node): Promise<void> {
    // With a width of 100 at scale 1 the reach is 40. A cake at 150 holds on one at 120, yet
    // topples if the bottom one lies at 105, being 45 off. On a stack of one, both checks meet the
    // same cake.
    const cake = this.interimCake;
    const reach = HOLD * cake.width * cake.scaleX;
    this._isFreeCake = false;
    this.cakeLayout.component(Animation).play();
    if ([touched, bottom].every(({ x }) => Math.abs(x - cake.x) <= reach)) return this.reqFloorCake(cake.x, true);
    // It leans to one side or the other by where the touched cake lies, then drops at the usual
    // speed: from a height of 200 in half a second.
    cake.angle = touched.x > cake.x ? TILT : -TILT;
    await cake.perform(act.moveTo(cake.y / FALL_SPEED, { x: cake.x, y: 0 }));
    cake.angle = 0;
    await this.crumble();
  }

  /**
   * Reached when the cake gets to the table without a touch. If a stack stands, it has missed it
   * and crumbles; otherwise it may become the first layer.
   */
  private async cakeDownCb(hasStack: boolean): Promise<void> {
    const { x } = this.interimCake;
    this.interimCake.y = 0;
    this._isFreeCake = false;
    if (hasStack || x <= TABLE.from || x >= TABLE.to) return this.crumble();
    this.packageCake.active = true;
    await this.reqFloorCake(x, true);
  }

  /**
   * Hides the cake, plays the crumbs at its x and reports the failure, unless a reset has ended
   * the round meanwhile.
   */
  private async crumble(): Promise<void> {
    this.interimCake.active = false;
    this.ny.node.x = this.interimCake.x;
    this.ny.node.active = true;
    await this.ny.perform('animation');
    if (!this._isFree) return;
    this.ny.node.active = false;
    this.packageCake.active = true;
    await this.reqFloorCake(this.interimCake.x, false);
  }

  /**
   * Reports where the cake came down and whether it held: 132.7 and true go out as 132 and 1.
   * Without a reply the last known page is drawn again, which readies the claw for another try.
   */
  private async reqFloorCake(x: number, hasLanded: boolean): Promise<void> {
    const reply = await this.play(paramOption(ParamOption.STACK_CAKE, Math.floor(x), Number(hasLanded)), {
      show: () => void (this.maskNode.active = false),
    });
    if (!reply && this.data) this.initView(this.data);
  }

  /** The claw stays where it is. */
  private resetClaw(): void {
    this._isCatch = this._isFree = this._isFreeCake = false;
    this.clawNode.stop();
    this.clawNode.node.stopAllActions();
    this.clawHand.setAnimation(0, Hand.REST, true);
    this.interimCake.stopAllActions();
    this.interimCake.angle = 0;
    for (const hidden of [this.maskNode, this.interimCake, this.clawCake, this.ny.node, this.freeBtn])
      hidden.active = false;
    this.packageCake.active = this.catchBtn.active = true;
  }
}
