/*
 * Shows the pass of event 447 and leads the player on to feeding, buying or claiming. Each page
 * from the server goes through initView, which sets the labels, the buttons and the dragon's
 * figure, while showRow fills a level with its three lines. Whether a line is still locked decides
 * where a press leads: hasLockedLine steers the feeding button, shows the buy button and guards
 * the purchase.
 */
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { BATTLEPASSENUM } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import { PropId } from '@game/common/data/props';
import { buildProto, CmdCode, type CmTxzLevel, type DragonNewYearTokenPage } from '@game/common/proto';
import { Animation, bind, Button, type ClickEvent, Label, Node, Prefab, Skeleton } from '@game/engine';
import { PassPage, unlockListsOf } from '../kit/PassPage';
import { Activity447Config } from './Activity447Data';
import { dragonOption } from './dragonOption';
import { MetreLine } from './MetreLine';

const { OPTID447, SubView } = Activity447Config;
const { CAN, GET, CAN_LOCK } = BATTLEPASSENUM;

/**
 * Given out by passOf when the page carries no pass, so that levels and states can be read without
 * a check.
 */
const NO_PASS = buildProto.CmTxz2Info.create();

/** A pass whose levels are the metres of a dragon, which grows by what the player feeds it. */
export class Activity447BattlePass extends PassPage<DragonNewYearTokenPage> {
  /** The food that is held. */
  p_myUse = bind(AwardIconComponent);
  p_scoreLb = bind(Label);
  p_buyBtn = bind(Node);
  p_btnTips = bind(Label);
  p_sk = bind(Skeleton);
  p_levelUpBtn = bind(Button);
  p_anim = bind(Animation);

  protected page = { cmdCode: CmdCode.DRAGON_TOKEN_PAGE, resp: buildProto.DragonNewYearTokenPage };
  protected override afterClose = [CmdCode.DRAGON_MAIN_PAGE];

  /** By the dragon's stage. */
  private readonly _dragonAnimPath = [1, 2, 3].map(stage => `fish/activity/447/res/spine/long${stage}`);
  /**
   * Infinity keeps the first page from counting as a rise, since 5 > Infinity is false. Later, a
   * step from 5 to 6 plays the clip.
   */
  private lastLevel = Infinity;

  /**
   * A press on a line in the state CAN_LOCK leads to the purchase. Any other press claims
   * everything that is due, even one outside a MetreLine.
   */
  onItemBtnClick({ target }: ClickEvent): void {
    if (target.getComponentInParents(MetreLine)?.state === CAN_LOCK) this.onBuy();
    else this.onGetAll();
  }

  /**
   * Food that is held is fed first. Without food the player is offered the locked lines, and once
   * both are open, the gift view.
   */
  onUseShenLong(): void {
    if (!this.data) return;
    if ((this.data.exp?.count ?? 0) > 0) void this.feed();
    else if (this.hasLockedLine) this.onBuy();
    else open(SubView.GIFT);
  }

  onBuy(): void {
    if (!this.hasLockedLine) return;
    // Gathers what the two lockable lines hold over all levels, so that the gift view can show
    // everything that a purchase opens.
    const [first, second] = [this.rows.flatMap(row => row.lb1awards), this.rows.flatMap(row => row.lb2awards)];
    open(SubView.BATTLEPASSGIFT, unlockListsOf(first, second));
  }

  onMore(): void {
    GameUtil.openMallFor(PropId.TICKET);
  }

  protected get parts() {
    return { level: this.p_scoreLb };
  }

  protected passOf({ txz }: DragonNewYearTokenPage) {
    return txz ?? NO_PASS;
  }

  protected claimAll() {
    return dragonOption(OPTID447.BATTLEPASSGETAWARD);
  }

  protected override onNothingToClaim(): void {
    open(SubView.TIPS, { str: '暂无可领取的奖励', cancel: false });
  }

  protected override scrollToLevel(level: number): void {
    this.glideToLevel(level);
  }

  protected override initView(data: DragonNewYearTokenPage): void {
    super.initView(data);
    const { curLevel } = this.passOf(data);
    // Without rows the right side is undefined, which equals no level, so the dragon does not
    // count as grown and the button stays enabled.
    const isGrown = curLevel === this.rows.at(-1)?.level;
    // This comparison needs the level of the page before, so it must come ahead of the assignment
    // below.
    if (curLevel > this.lastLevel) this.p_anim.play();
    this.lastLevel = curLevel;
    this.p_btnTips.string = this.tipOf(data);
    this.p_buyBtn.active = this.hasLockedLine;
    this.p_levelUpBtn.interactable = !isGrown;
    GameUtil.setButtonAllChilderGray(this.p_levelUpBtn.node, isGrown);
    this.p_myUse.setIcon(data.exp?.id, data.exp?.count);
    void this.showDragon(data.stage);
  }

  protected override showRow(row: Node, level: CmTxzLevel): void {
    const { lb0state, lb0awards, lb1state, lb1awards, lb2state, lb2awards } = level;
    row.get('di2/tips', Label).string = `${level.level}米`;
    row.get('bar').active = lb0state === CAN || lb0state === GET;
    row.get('one', MetreLine).show(lb0state, lb0awards);
    row.get('two', MetreLine).show(lb1state, lb1awards);
    row.get('three', MetreLine).show(lb2state, lb2awards);
  }

  /**
   * False until the first page has arrived, so onBuy does nothing before then.
   */
  private get hasLockedLine(): boolean {
    if (!this.data) return false;
    const { lb1State, lb2State } = this.passOf(this.data);
    return !lb1State || !lb2State;
  }

  private feed() {
    return this.play(dragonOption(OPTID447.BATTLEPASSSHENLONG), {
      show: () => void ResourceLoadUtil.openTipsSml('喂养神龙成功', { time: 1, isShielding: false }),
    });
  }

  /**
   * The last level is checked first, because it must win even when toLevel equals curLevel. If the
   * food does not reach beyond the present level, the rest is named: needExp 50 and curExp 30 give
   * 20. Otherwise the text names the level that feeding would reach.
   */
  private tipOf(data: DragonNewYearTokenPage): string {
    const { curLevel, curExp, needExp } = this.passOf(data);
    if (this.rows.at(-1)?.level === data.toLevel) return '(当前喂养已达到最大等级)';
    if (data.toLevel === curLevel) return `(还需${needExp - curExp}龙粮可领取下一等级奖励)`;
    return `(当前喂养可达到${data.toLevel}米)`;
  }

  private async showDragon(stage: number): Promise<void> {
    const figure = await this.load(this._dragonAnimPath[stage], Prefab);
    // Loading takes time. By then the view may be gone, or a newer page may name another stage,
    // and the figure is dropped. A figure that is already shown is not set again, so its animation
    // does not start over.
    if (!figure || !this.isValid || this.data?.stage !== stage || this.p_sk.skeletonData === figure) return;
    this.p_sk.skeletonData = figure;
    this.p_sk.setAnimation(0, 'animation', true);
  }
}
