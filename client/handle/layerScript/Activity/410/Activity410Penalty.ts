import { BackpackManager } from '@game/client/util/BackpackManager';
import { showOnly } from '@game/client/util/Components/showOnly';
import { GameUtil } from '@game/client/util/GameUtil';
import { getNumStrKeepPointTwo } from '@game/client/util/math/amounts';
import { tell } from '@game/client/util/shorthands';
import { buildProto, CmdCode, type WorldCup22OptResp, type WorldCup22Page } from '@game/common/proto';
import {
  act,
  bind,
  type ClickEvent,
  contains,
  events,
  Label,
  Node,
  type Point,
  scenes,
  Skeleton,
  Sprite,
  type TouchEvent,
} from '@game/engine';
import { EventPage } from '../kit/EventPage';
import { Activity410Config, option, Option, playSound, WorldCupSubContentIndex } from './Activity410data';
import { dealing } from './cards';

export const PenaltyButton = { BALL: '1', MORE: '2', KICK: '3' } as const;

/** The kick towards each zone of the goal: three to a row, from the top. A result's suffix follows. */
export const _PenaltyActName = [
  ...['l_foot1_', 'z_foot_1_', 'r_foot1_'],
  ...['l_foot2_', 'z_foot_2_', 'r_foot2_'],
  ...['l_foot3_', 'z_foot_3_', 'r_foot3_'],
];

/** By the result: scored, saved, and anything else is wide. */
export const KICK_OUTCOMES = [
  { suffix: '3', tip: 'szl' },
  { suffix: '2', tip: 'jzl' },
  { suffix: '1', tip: 'dpl' },
];
const outcomeOf = (result: number) => KICK_OUTCOMES[result] ?? KICK_OUTCOMES[2];

const IDLE = 'foot_idle';
const FIRST_AIM: Point = { x: -65, y: 106 };
/** How much faster than its clip a kick is played. */
export const KICK_SPEED = 2;
const TIP_AFTER = 1.1;
const FADE_TIP = act.fadeOut(0.3);
const TIP_SECONDS = 0.7;
const KICK_REST_SECONDS = 3;

/** Kicks at the goal. The server decides what comes of them; the aim only chooses which kick is seen. */
export class Activity410Penalty extends EventPage<WorldCup22Page> {
  prop = bind(Sprite);
  ticketCount1 = bind(Label);
  ticketCount2 = bind(Label);
  /** The goal, with a child for each zone. */
  area = bind(Node);
  ball = bind(Node);
  arrow = bind(Node);
  spine = bind(Skeleton);
  mask = bind(Node);
  tips = bind(Node);

  protected page = { cmdCode: CmdCode.WORLD_CUP22_PAGE, resp: buildProto.WorldCup22Page };

  private aim = FIRST_AIM;

  override onLoad(): void {
    super.onLoad();
    this.listen(this.page.cmdCode, this.page.resp, page => this.initView((this.data = page)));
    for (const phase of ['touchStart', 'touchMove', 'touchEnd'] as const) this.node.on(phase, this.touchEndEvent, this);
  }

  override onEnable(): void {
    this.aim = FIRST_AIM;
    this.mask.active = this.arrow.active = false;
    showOnly(this.tips);
    this.idle();
  }

  /** The hub has nothing for this page, which hears the event's main page by itself. */
  override setData(): void {}

  touchEndEvent({ point }: TouchEvent): void {
    this.arrow.active = isInside(this.area, point);
    if (!this.arrow.active) return;
    this.aim = this.node.fromWorld(point);
    this.penaltyCb(this.node.fromWorld(this.ball.worldPosition), this.aim);
  }

  penaltyCb(from: Point, to: Point): void {
    this.arrow.angle = (-Math.atan2(to.x - from.x, to.y - from.y) * 180) / Math.PI;
  }

  clickBtnsCb({ target }: ClickEvent, button: string): void {
    GameUtil.unMadClick(target, button === PenaltyButton.KICK ? KICK_REST_SECONDS : 1);
    if (button === PenaltyButton.MORE) events.emit(Activity410Config.WORLD_CUP_VIEW, WorldCupSubContentIndex.TASK);
    else if (!this.data) return;
    else if (button === PenaltyButton.KICK) this.requestPenalty(this.data);
    else if (scenes.current) void GameUtil.addPropInfoPanel(this, scenes.current, this.data.fBallId);
  }

  protected initView({ fBallCount, fBallId }: WorldCup22Page): void {
    this.ticketCount1.string = this.ticketCount2.string = getNumStrKeepPointTwo(fBallCount);
    void BackpackManager.setSpriteFrameForItemId(this, fBallId, this.prop);
  }

  private requestPenalty({ fBallId: id, fBallCount: held }: WorldCup22Page): void {
    this.arrow.active = false;
    void this.play(option(Option.KICK), {
      cost: { id, count: 1, held, onShort: () => tell('金球数量不足') },
      shield: this.mask,
      show: ({ result }) => this.showPenaltyResult(result),
      ...dealing(({ cards }: WorldCup22OptResp) => cards),
    });
  }

  private async showPenaltyResult(result: number): Promise<void> {
    void this.kick(outcomeOf(result).suffix);
    await this.wait(TIP_AFTER);
    await this.showPenaltyResultTips(outcomeOf(result).tip);
  }

  /** An aim between the zones has no kick of its own, and so ends at once. */
  private async kick(suffix: string): Promise<void> {
    playSound('kick');
    const aim = this.node.toWorld(this.aim);
    const zone = this.area.children.findIndex(node => isInside(node, aim));
    this.spine.speed = KICK_SPEED;
    await this.spine.perform(`${_PenaltyActName[zone] ?? ''}${suffix}`);
    if (this.isValid && this.node.activeInHierarchy) this.idle();
  }

  private idle(): void {
    this.spine.speed = 1;
    this.spine.setAnimation(0, IDLE, true);
  }

  /** What was won shows as the tip begins to fade. */
  private async showPenaltyResultTips(name: string): Promise<void> {
    playSound(name);
    showOnly(this.tips, name);
    const tip = this.tips.get(name);
    tip.opacity = 255;
    await this.wait(TIP_SECONDS);
    tip.run(FADE_TIP);
  }
}

const isInside = (node: Node, point: Point): boolean => contains(node.worldBox, point);
