/*
 * Shows how a king road fight ended, with its awards, and leads on from there. onLoad takes the
 * result and the awards from the popup's data before start draws them. Going on, changing heroes
 * and touching outside all pass through clickClose, which picks the view to close by the stored
 * result. Going on then emits CHALLENGE_AGAIN, which Season4KingRoad answers with another fight.
 */
import { awardCountText } from '@game/client/util/amountText';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews, open } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import type { Award } from '@game/common/proto';
import { act, bind, type ClickEvent, contains, events, Node, type TouchEvent } from '@game/engine';
import { Season4Config } from './Season4Data';

const { SEASON4_SUCCESS, SEASON4_FAILED } = Season4Config.View;
/**
 * The tips stay for one second and are gone after three, as the two-second fade follows the delay.
 */
const FADE = act.sequence(act.delay(1), act.fadeOut(2));

/** How a challenge of the king road ended, and what next. */
export class Season4ChallengeResult extends WebsocketComponent {
  /** The whole screen. */
  mask = bind(Node);
  viewArea = bind(Node);
  awards = bind(Node);
  /** The button for one more challenge, and what that costs. */
  goOn = bind(Node);
  need = bind(AwardIconComponent);
  tips = bind(Node);

  private _result = false;
  private _awardsArray: readonly Award[] = [];

  override onLoad(): void {
    const { data } = PopDataLayer.of(this, SEASON4_SUCCESS);
    this._result = data.result;
    this._awardsArray = data.award;
    this.mask.on('touchEnd', this.closeOutside, this);
  }

  override start(): void {
    this.initAwards();
    this.initNeedProp();
    this.tips.run(FADE);
  }

  clickClose(): void {
    closeViews(this._result ? SEASON4_SUCCESS : SEASON4_FAILED);
  }

  clickGoOnCb({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    this.clickClose();
    events.emit(Season4Config.Event.CHALLENGE_AGAIN);
  }

  clickUpCb({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    this.clickClose();
    // The id -1 means no hero; Season4SelectWuJiang turns it into 0 for its request. Place 0 is
    // NULL, which has no tab.
    open(ViewConstantVals.SEASON_4_SELECTHERO, { id: -1, pos: 0 });
  }

  initNeedProp(): void {
    // Season4KingRoad.initView writes into this shared object, so the price is that of the last
    // page it drew. Until then the count is 0, which hides the button and the price.
    const { id, count } = Season4Config.NeedProp;
    // After the last level there is no price, since there is no further fight.
    this.goOn.active = this.need.node.active = count > 0;
    this.need.setIconCustomCount(id, `x${awardCountText(id, count)}`);
  }

  initAwards(): void {
    GameUtil.setAwardIconComponent(this.awards.children, this._awardsArray);
  }

  private closeOutside({ point }: TouchEvent): void {
    if (!contains(this.viewArea.worldBox, point)) this.clickClose();
  }
}
