/*
 * Draws the ring for the chosen road and plays a roll on it. `initView` fills the cards of all
 * roads, while `showTier` draws cells, boxes and token for the one in `_currentRichType`. A roll
 * goes through `showRoll`: the token count drops, the wheel spins and closes, and the token hops
 * place by place. The walk starts from the page data held before the roll, so that data and the
 * chosen road must not change until `startMove` has read them.
 */
import { awardCountText } from '@game/client/util/amountText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { StepAwardState } from '@game/common/data/activity418';
import { PropId } from '@game/common/data/props';
import {
  type Award,
  CmdCode,
  type RichManGridAward,
  type RichManOptRes,
  type RichManRunPageRes,
} from '@game/common/proto';
import { act, Animation, bind, type ClickEvent, events, Label, Node, type Point, Prefab, Sprite } from '@game/engine';
import { EventPage } from '../kit/EventPage';
import {
  Act418RoadPosArray,
  Activity418Config,
  Activity418SubMsgMap,
  Activity418ViewEnum,
  FINAL_SPOT,
  option,
  Option,
  RichTypeEnum,
} from './Act418Data';
import { RoadCell } from './RoadCell';
import { StepMarker, TierCard } from './TierCard';

/** The pictures of the boxes, by tier and place. */
const BOX_PICTURES = [
  ['1', '3', '2'],
  ['4', '6', '5'],
  ['7', '9', '8'],
];

/**
 * Joins road and grid into one number for the claim; it works as long as grids stay below 10000.
 */
const TIER_CODE = 10_000;
const HOP_SECONDS = 0.5;
const HOP_HEIGHT = 30;
const PAUSE = 0.01;
/** Before and after the hop to a box, while that opens. */
const BOX_PAUSE = 2.65;
const NEW_AWARDS_AFTER = 1;
const SHINE_INTERVAL = 0.05;
const DOUBLE_TAP_SECONDS = 0.5;

/** The ring with its cells, the three roads on it, and the token's walk. */
export class Activity418Road extends EventPage<RichManRunPageRes> {
  road = bind(Node);
  /** The cards, by tier. */
  items = bind(Node);
  /** The token. */
  role = bind(Node);
  /** The boxes, with their contents. */
  finalAward = bind(Node);
  /** Where the token stands at each box. */
  finalSpots = bind(Node);
  mask = bind(Node);
  prop = bind(AwardIconComponent);
  roadPre = bind(Prefab);
  finalNode = bind(Animation);

  protected page = Activity418SubMsgMap[Activity418ViewEnum.ROAD];
  protected override afterTurn = [CmdCode.RICH_MAN_RUN_PAGE, CmdCode.RICH_MAN_MAIN_PAGE];

  private _currentRichType = RichTypeEnum.XIAO_KANG;
  private cells: RoadCell[] = [];

  /**
   * The chosen road's part of the page, undefined until the page has come.
   */
  private get board() {
    return this.data?.stepInfo.at(this._currentRichType);
  }

  /** 0 to 21 on the ring, 22 at the box. */
  set RolePos(place: number) {
    this.role.position = this.placeOf(place, this.board?.finalAwardIndex ?? 0);
  }

  override onLoad(): void {
    super.onLoad();
    // The cells have to exist before `showTier` runs, since it walks through `cells` to draw the
    // page.
    this.initRoad();
  }

  clickFindCb({ target }: ClickEvent, number: string): void {
    GameUtil.unMadClick(target);
    // The mask shields the page for as long as the walk is shown.
    void this.play(option(Option.ROLL, Number(number)), { shield: this.mask, show: reply => this.showRoll(reply) });
  }

  clickChangeCb({ target }: ClickEvent, tier: string): void {
    this._currentRichType = Number(tier);
    // The button that rolls now lies under the finger, and a double tap must not pay for a roll.
    GameUtil.unMadClick(target.parent!.get('find'), DOUBLE_TAP_SECONDS);
    this.showTier();
    this.showAllGridEff();
  }

  clickGetStepAward({ target }: ClickEvent): void {
    const step = target.component(StepMarker).step;
    // The road is found by the card that the touched marker lies in.
    const tier = this.items.children.findIndex(card => target.isInside(card));
    // On the second card, grid 7 is sent as 10000 × 2 + 7 = 20007. Markers that can't be claimed
    // send nothing.
    if (step?.state === StepAwardState.CLAIMABLE)
      void this.play(option(Option.CLAIM_STEPS, TIER_CODE * (tier + 1) + step.grid));
  }

  clickAddProp(): void {
    events.emit(Activity418Config.Event.CHANGE_VIEW, Activity418ViewEnum.TOKEN);
  }

  protected initView({ stepInfo, cost }: RichManRunPageRes): void {
    // Cards of all roads are filled here, so a change of road needs no new request.
    stepInfo.forEach((info, tier) => this.items.children.at(tier)?.component(TierCard).show(info, cost?.id));
    this.showTokens(cost?.count ?? 0);
    this.showTier();
  }

  private initRoad(): void {
    this.cells = Act418RoadPosArray.map(({ x, y }, index) => {
      const node = this.road.addChild(this.roadPre.instantiate());
      node.x = x;
      node.y = y;
      const cell = node.component(RoadCell);
      cell.id.string = String(index + 1);
      return cell;
    });
  }

  private showTokens(count: number): void {
    this.prop.setIconCustomCount(this.data?.cost?.id, String(count));
  }

  private showTier(): void {
    // Comes before the check for data, so the choice shows even while the page is still on its
    // way.
    this.items.children.forEach((card, tier) => (card.component(TierCard).IsChosen = tier === this._currentRichType));
    if (!this.board) return;
    const { gridAwardShow, redFloor, currentPos, finalAwardShow } = this.board;
    this.showCellAwards(gridAwardShow);
    this.cells.forEach((cell, index) => {
      cell.IsRed = redFloor.includes(index);
      // At the box, place 22, no cell matches and none is lit.
      cell.eff.active = index === currentPos;
    });
    this.RolePos = currentPos;
    this.finalAward.children.forEach((box, index) => this.showBox(box, index, finalAwardShow.at(index)));
  }

  private showCellAwards(awards: readonly RichManGridAward[]): void {
    // Awards are matched by grid, not by order; a cell without one gets undefined.
    this.cells.forEach((cell, index) => cell.showAward(awards.find(({ grid }) => grid === index)));
  }

  private showBox(box: Node, index: number, award?: Award): void {
    // Boxes beyond the road's awards are hidden.
    box.active = award !== undefined;
    if (!award) return;
    const { id, count } = award;
    const times = id === PropId.SCORE ? '' : 'x';
    box.get('desc/label', Label).string = BackpackManager.getPropNameForId(id) + times + awardCountText(id, count);
    // On the second road the box at index 1 gets picture 6.
    const picture = BOX_PICTURES[this._currentRichType][index];
    void this.loadSpriteFrame(`fish/activity/418/box/${picture}`, box.get('icon', Sprite));
  }

  /** In the space of the token. */
  private placeOf(place: number, box: number): Point {
    // Cells and box spots have different parents, so both go through world space. A place that is
    // not on the ring falls back to the road's origin.
    const inWorld =
      place === FINAL_SPOT
        ? this.finalSpots.children[box].worldPosition
        : this.road.toWorld(Act418RoadPosArray.at(place) ?? { x: 0, y: 0 });
    return this.role.parent!.fromWorld(inWorld);
  }

  private async showRoll(reply: RichManOptRes): Promise<void> {
    // The reply's remainder is shown at once, before the wheel opens.
    this.showTokens(reply.remainTools);
    await this.showGirdTurnTable(reply.step);
    await this.startMove(reply);
  }

  /** Until the wheel has closed. */
  private showGirdTurnTable(result: number): Promise<unknown> {
    const steps = this.board?.stepChoose ?? [];
    return PopLayerManger.popView(Activity418Config.ViewConfig.Lottly, { steps, result, type: this._currentRichType });
  }

  private async startMove(reply: RichManOptRes): Promise<void> {
    const start = this.board?.currentPos ?? 0;
    // The box has no cell, so there is no light to put out when the walk starts there.
    if (start < FINAL_SPOT) this.cells[start].eff.active = false;
    // The ring and the box make 23 places, and the box comes round like any other. From 20, four
    // steps lead to 21, 22 (the box), 0 and 1.
    for (let step = 1; step <= reply.step; step++) await this.hopTo((start + step) % (FINAL_SPOT + 1), reply);
  }

  private async hopTo(place: number, reply: RichManOptRes): Promise<void> {
    const isBox = place === FINAL_SPOT;
    // Not awaited: the box opens while the token pauses in front of it, and the new awards may
    // appear while it walks on.
    if (isBox) void this.showFinalEff(reply);
    // The box is taken from the reply, since the page data still belongs to the time before the
    // roll.
    const target = this.placeOf(place, reply.finalIndex);
    // Turns left only if the target is more than 2 units to the left, so that a nearly vertical
    // hop doesn't flip the token.
    this.role.scaleX = target.x + 2 < this.role.x ? -1 : 1;
    const pause = act.delay(isBox ? BOX_PAUSE : PAUSE);
    // Wrapped in a call, so that sound and animation start after the pause and not when the
    // sequence is built.
    const leap = act.call(() => {
      MusicManger.playEffectAt('fish/activity/418/hop');
      this.role.component(Animation).play();
    });
    // The pause stands on both sides of the jump: a plain hop takes 0.52 seconds, one to the box
    // 5.8.
    await this.role.perform(act.sequence(pause, leap, act.jumpTo(HOP_SECONDS, target, HOP_HEIGHT), pause));
  }

  /** The box opens, and then the ring gets new awards. */
  private async showFinalEff({ finalIndex, gridAwardShow }: RichManOptRes): Promise<void> {
    // The clips count from 1, so box 0 plays `sxy_1`.
    await this.finalNode.perform(`sxy_${finalIndex + 1}`);
    // The player may have left the page during the animation; then there is nothing to light up.
    if (!this.node.activeInHierarchy) return;
    this.showAllGridEff();
    // The shine has nearly run round the ring by then, and the new awards appear under it.
    await this.wait(NEW_AWARDS_AFTER);
    this.showCellAwards(gridAwardShow);
  }

  private showAllGridEff(): void {
    // Each cell starts 0.05 seconds after the one before, so the light runs round and reaches the
    // last of the 22 after 1.05 seconds.
    this.cells.forEach((cell, index) => this.scheduleOnce(() => void cell.shine(), SHINE_INTERVAL * index));
  }
}
