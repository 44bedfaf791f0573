/*
 * Walks a figure along a path of cells, 1 or 10 steps at a time, and claims the awards of the
 * stage and of the day. The kept page is the source of what is shown: initView stores it and
 * redraws the view from it. Walks and claims are sent as options of one command; a walk is
 * animated from its reply, and a new page then brings the position, the light and the awards up to
 * date. Positions count from 0, but the grounds hang in reverse order.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { countDown } from '@game/client/util/Components/time/countDown';
import { awardCountText } from '@game/client/util/amountText';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { isCovered, playTurn } from '@game/client/util/Components/turn/playTurn';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { getNumStrKeepPointTwo } from '@game/client/util/math/amounts';
import { PureUtils } from '@game/client/util/PureUtils';
import { closeViews, open, tell } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { VisitOption } from '@game/common/data/threeVisits';
import { buildProto, CmdCode, type SeasonSgmlMainPage, type SgmlCell } from '@game/common/proto';
import { act, bind, type ClickEvent, events, Label, Node, type Point, scenes, Skeleton } from '@game/engine';
import { roomRequest } from '../plays/roomRequest';
import { Season3DataConfig } from './season3Data';
import { season3Grid } from './season3Grid';

export const VisitButton = { rule: '1', close: '2', rank: '3', gift: '4', steps: '5', walk: '6', stage: '7' } as const;

const LAST_CELL = Season3DataConfig.gridMapLength - 1;
const HOP = { seconds: 0.5, height: 30 };
/**
 * The number of steps is also the type under which costInfo lists the price.
 */
const [FEW, MANY] = [1, 10];

/** The way to the sleeping dragon's cottage, which is walked cell by cell. */
export class season3Sgml extends WebsocketComponent {
  /** The grounds of the cells, the last one first. */
  gridMap = bind(Node);
  /** What lies on the cells, from the first. These are the points on which the walker stands. */
  awardMap = bind(Node);
  /** The button of the day's gift, with "bg" and what shows that it is due. */
  getAward = bind(Node);
  role = bind(Node);
  actTime = bind(Label);
  mask = bind(Node);
  /** The light behind the stage's award. */
  light = bind(Node);
  /** Shown while visits remain. */
  zgl = bind(Node);

  private _data?: SeasonSgmlMainPage;
  private _currentCostType = FEW;

  set ZglAward(isDue: boolean) {
    const shown = isDue ? ['eff1', 'bg', 'rp', 'eff2'] : ['bg'];
    for (const child of this.getAward.children) child.active = shown.includes(child.name);
  }

  set ActTime(seconds: number) {
    this.actTime.string = seconds > 0 ? `剩余活动时间:${timeLeft(seconds)}` : '活动已结束!';
  }

  override onLoad(): void {
    this.listen(CmdCode.SEASON_SGML_MAIN_PAGE, buildProto.SeasonSgmlMainPage, this.initView);
    // The listener has to be in place before its page is asked for.
    this.askPage();
    this.mask.active = false;
  }

  initView(page: SeasonSgmlMainPage): void {
    // Comes first, because the methods called below read the page from this field.
    this._data = page;
    this.mask.active = false;
    countDown(this, { from: page.leftSecond, show: left => (this.ActTime = left) });
    this.ZglAward = page.canAwardZgl;
    this.initGridAward(page.grid);
    this.initCostInfo(this._currentCostType);
    this.initStageAward();
    this.showRoleCurrentPos(page.currentPos);
    events.emit(ConstantVals.SEASON_ACT_SCOREUPDATE, page.score);
  }

  clickBtnsCb({ target }: ClickEvent, button: string): void {
    GameUtil.unMadClick(target);
    // Closing works even before the first page has come; the other buttons need its data.
    if (button === VisitButton.close) return closeViews(ViewConstantVals.SEASON_3_SGMLMAIN);
    const page = this._data;
    if (!page) return;
    const actions: Record<string, () => unknown> = {
      [VisitButton.rule]: () => open(Season3DataConfig.viewConfig.Season3SgmlRule, page.rule),
      [VisitButton.rank]: () => open(Season3DataConfig.viewConfig.Season3SgmlRank),
      [VisitButton.gift]: () => (page.canAwardZgl ? this.requestAward(VisitOption.GIFT) : tell('请明日再来')),
      [VisitButton.steps]: () => this.switchSteps(),
      [VisitButton.walk]: () =>
        this.isPropEnough(this._currentCostType) ? this.requestVisit(this._currentCostType) : tell('道具不足'),
      [VisitButton.stage]: () => this.claimOrDescribeStage(),
    };
    actions[button]?.();
  }

  initGridAward(cells: readonly SgmlCell[]): void {
    const byPlace = new Map(cells.map(cell => [cell.pos, cell]));
    this.gridMap.children.forEach((ground, index) =>
      ground.component(season3Grid).initItem(byPlace.has(LAST_CELL - index)),
    );
    this.awardMap.children.forEach((cell, position) => {
      // Cells up to and including the walker's own are given no award, and the others show only
      // their first item. At position 4, cell 4 is bare and cell 5 isn't.
      const award = position > (this._data?.currentPos ?? 0) ? byPlace.get(position)?.itemShow.at(0) : undefined;
      cell.component(AwardIconComponent).setIcon(award?.id, award?.count);
    });
  }

  isPropEnough(steps: number): boolean {
    const cost = this.costOf(steps);
    // A number of steps without a listed price counts as not affordable.
    return Boolean(cost && isCovered({ id: cost.id, count: cost.count, held: cost.myCount }));
  }

  /**
   * The steps have to equal _currentCostType, because setPropCount looks the price up by that
   * field.
   */
  initCostInfo(steps: number): void {
    const cost = this.costOf(steps);
    if (cost) this.setPropCount(cost.myCount);
    this.node.get('labels/desc', Label).string = `前进 ${steps} 次`;
  }

  /**
   * Takes the held amount as an argument, since the reply to a walk gives a newer one than the
   * kept page.
   */
  setPropCount(held: number): void {
    const cost = this.costOf(this._currentCostType);
    if (!cost) return;
    const text = [held, cost.count].map(count => getNumStrKeepPointTwo(count)).join('/');
    this.node.get('cost', AwardIconComponent).setIconCustomCount(cost.id, text);
  }

  initStageAward(): void {
    const stage = this._data?.stageInfo;
    if (!stage?.awardShow) return;
    const { awardShow: award, currentStage, totalStage, canAward } = stage;
    const count = award.count === 1 ? '1' : awardCountText(award.id, award.count);
    const text = `${BackpackManager.getPropNameForId(award.id)}x${count}`;
    this.node.get('stage_award', AwardIconComponent).setIconCustomCount(award.id, text);
    this.node.get('labels/amount', Label).string = `${currentStage}_${totalStage}`;
    this.light.active = canAward;
    // At 3 of 3 with the award due, the light is on and this mark is off; once canAward is false
    // the two change over. At 2 of 3 the mark is off and zgl is on.
    this.node.get('ylq').active = currentStage >= totalStage && !canAward;
    this.zgl.active = currentStage < totalStage;
  }

  requestAward(opt: number = VisitOption.STAGE): void {
    void playTurn(this, optionOf(opt), { refresh: () => this.askPage() });
  }

  requestVisit(runTimes: number, opt = VisitOption.WALK): void {
    void playTurn(this, optionOf(opt, runTimes), {
      shield: this.mask,
      show: reply => {
        this.setPropCount(reply.remain?.count ?? 0);
        // The figure moves by the count in the reply, not by the steps that were asked for.
        return this.moveCharacter(reply.runTimes);
      },
      // A walk doesn't change the kept position, so without a new page the next walk would start
      // from the old cell.
      refresh: () => this.askPage(),
    });
  }

  showRoleCurrentPos(position: number): void {
    // A position past the last point has no cell to stand on, so the figure and the light stay as
    // they are.
    if (position >= this.awardMap.children.length) return;
    this.role.position = this.placeOn(position);
    this.setGridLightByPosAndState(position, true);
  }

  /**
   * Goes over each ground, so at most one is lit; with isOn false they go dark whatever the
   * position. With 30 cells, position 4 lights child 25.
   */
  setGridLightByPosAndState(position: number, isOn: boolean): void {
    this.gridMap.children.forEach((ground, index) =>
      ground.component(season3Grid).showLight(isOn && index === LAST_CELL - position),
    );
  }

  /** Hops from cell to cell and picks up what lies there. */
  async moveCharacter(cells: number): Promise<void> {
    const start = this._data?.currentPos ?? 0;
    this.setGridLightByPosAndState(start, false);
    const figure = this.role.component(Skeleton);
    // The opening movement is played to its end before the walking one loops.
    await figure.perform('animation1');
    figure.setAnimation(0, 'animation3', true);
    // The walk ends at the last cell: with 30 cells, a start at 25 and a count of 10, the hops go
    // to 26, 27, 28 and 29.
    for (let position = start + 1; position <= Math.min(start + cells, LAST_CELL); position++) {
      const goal = this.placeOn(position);
      // Mirrored when the next cell lies to the right.
      this.role.scaleX = goal.x <= this.role.x ? 1 : -1;
      await this.role.perform(act.jumpTo(HOP.seconds, goal, HOP.height));
      this.awardMap.children[position].active = false;
    }
    figure.reset();
  }

  private costOf(steps: number) {
    return this._data?.costInfo.find(({ type }) => type === steps)?.costItem;
  }

  private switchSteps(): void {
    this._currentCostType = this._currentCostType === FEW ? MANY : FEW;
    this.initCostInfo(this._currentCostType);
  }

  private claimOrDescribeStage(): void {
    const stage = this._data?.stageInfo;
    if (stage?.canAward) this.requestAward();
    else if (stage?.awardShow && scenes.current)
      void GameUtil.addPropInfoPanel(this, scenes.current, stage.awardShow.id);
  }

  /**
   * Converts the cell's place into the space of the figure's parent and then shifts it: (100, 40)
   * there becomes (95, 60).
   */
  private placeOn(position: number): Point {
    const cell = this.awardMap.children[position];
    const { x, y } = this.role.parent?.fromWorld(cell.worldPosition) ?? cell.position;
    return { x: x - 5, y: y + 20 };
  }

  private askPage(): void {
    this.sendGameMsg(CmdCode.SEASON_SGML_MAIN_PAGE);
  }
}

/**
 * The gift, the stage award and the walk share one command, so a reply counts as the answer only
 * if it names the same option.
 */
const optionOf = (opt: number, runTimes?: number) =>
  roomRequest(
    CmdCode.SEASON_SGML_OPT,
    buildProto.SeasonSgmlOptResp,
    buildProto.SeasonSgmlOptReq,
    { opt, runTimes },
    { isOwn: reply => reply.opt === opt },
  );

/** Days and hours; the minutes only in the last hour. */
function timeLeft(seconds: number): string {
  const { day, hour, minute } = PureUtils.transferTimeInSecToDayHourMinSecend(seconds);
  const parts: [number, string][] = [
    [day, '天'],
    [hour, '小时'],
    [hour > 0 ? 0 : minute, '分钟'],
  ];
  // Parts that are 0 are left out. The hour alone decides about the minutes: with 1 day, 0 hours
  // and 20 minutes left, both the days and the minutes appear.
  return parts.map(([count, unit]) => (count > 0 ? PureUtils.toFixed2(count) + unit : '')).join('');
}
