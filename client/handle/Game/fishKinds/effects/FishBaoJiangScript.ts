import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { Animation, bind, Label, Node } from '@game/engine';
import { nameCatcher } from '../../effect/special/killTip';
import { showFishCopy } from '../fishCopy';
import { views } from '../views';

/** A score from this on is counted in 2000 steps, a smaller one by ones; a step takes a millisecond. */
const LARGE = { score: 10_000, steps: 2000 };

/** The jackpot panel: counts a win up beside the fish that brought it. */
export class FishBaoJiangScript extends ResourceKeepComponent {
  lb_score = bind(Label);
  /** Its children are named "fish" and a kind. */
  spr_fish = bind(Node);
  p_anim = bind(Animation);

  private score = 0;
  private fishType = 0;
  private shown = 0;
  private stepSize = 0;

  override async onLoad(): Promise<void> {
    const view = PopDataLayer.of(this, views.GOLDFISHBAOJIANG);
    this.score = view.data.score ?? 0;
    this.fishType = view.data.fishType;
    const holder = this.spr_fish.child(`fish${this.fishType}`);
    if (holder) void showFishCopy(this, this.fishType, holder);
    await this.p_anim.perform();
    view.close();
  }

  override update(dt: number): void {
    if (this.stepSize > 0) this.show(this.shown + this.stepSize * Math.round(dt * 1000));
  }

  override onDestroy(): void {
    const { fishType, score } = this;
    if (fishType !== FISHNAMETYPE.BONUS) return;
    nameCatcher({ name: GameUtil.userInfo.szNickName, fishType, score });
  }

  /** The key frame that starts the count. */
  callback1(): void {
    this.stepSize = this.score < LARGE.score ? 1 : Math.floor(this.score / LARGE.steps);
  }

  /** The key frame that ends it. */
  callback2(): void {
    this.scheduleOnce(() => this.show(this.score), 0.05);
  }

  private show(value: number): void {
    this.shown = Math.min(value, this.score);
    this.lb_score.string = String(this.shown);
  }
}
