/*
 * Runs the main view of the pursuit battle: it asks for the main page, fills the view from the
 * reply and lets the player claim the damage gift. `initMainView` spreads one reply over the
 * setters, while a separate pool message updates the score alone. A claim ends by asking for the
 * main page again, and that reply brings the gift's new state. The rule text and the gift state
 * are kept between messages because the button handlers need them.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { percentText } from '@game/client/util/amountText';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { AwardPool } from '@game/client/util/Components/awards/AwardPool';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { getNumStrKeepPointTwo } from '@game/client/util/math/amounts';
import { open } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ClaimStatus } from '@game/common/data/claims';
import {
  type Award,
  buildProto,
  CmdCode,
  type ZhuiJiZhanMainPageResp,
  type ZhuiJiZhanRankAward,
} from '@game/common/proto';
import { Animation, bind, Label, Node, Prefab } from '@game/engine';
import { Activity338SubViewConfig } from './Activity_338_data';

/**
 * Names the shared claim statuses for the gift, so `damageAwardStatus` from the page can be
 * compared directly.
 */
export enum ZhuiJiZhanGiftState {
  CAN_GET = ClaimStatus.CLAIMABLE,
  UN_COMPLETE = ClaimStatus.UNFINISHED,
  ALREADY_GET = ClaimStatus.CLAIMED,
}

/**
 * The codes are strings because they are compared with the `code` that a button passes to
 * `clickBtnCb`.
 */
export const MainButton = { CLOSE: '1', RULE: '2', DESC: '3', RANK: '4' };

const { ZHUI_JI_ZHAN_MAIN_PAGE, ZHUI_JI_ZHAN_AWARD_POOL, ZHUI_JI_ZHAN_TAKE_AWARD } = CmdCode;

/** The pursuit battle: the prize pool, the Nian beast's next visits, and what there is to win. */
export class Activity_338_main extends WebsocketComponent {
  poolScore = bind(Node);
  activityTime = bind(Label);
  howManyIndex = bind(Label);
  appearLayout = bind(Node);
  appearTimeItem = bind(Prefab);
  lastAttackAwardLayout = bind(Node);
  lastAttackItem = bind(Prefab);
  howManyAwardLayout = bind(Node);
  howManyRankItem = bind(Prefab);
  giftDamage = bind(Label);
  giftName = bind(Label);
  giftTip = bind(Node);
  giftDone = bind(Node);
  giftLight = bind(Node);
  giftIcon = bind(Node);

  private _rule = '';
  /**
   * Starts as already taken, so a touch before the first page sends no claim.
   */
  private _giftState = ZhuiJiZhanGiftState.ALREADY_GET;

  override onLoad(): void {
    // Both listeners are set before the page is asked for, so its reply finds them ready.
    this.listen(ZHUI_JI_ZHAN_MAIN_PAGE, buildProto.ZhuiJiZhanMainPageResp, this.initMainView);
    this.listen(ZHUI_JI_ZHAN_AWARD_POOL, buildProto.ZhuiJiZhanAwardPoolResp, ({ awardPool }) =>
      this.setPoolScore(awardPool),
    );
    this.askMainPage();
  }

  /**
   * One handler serves the four buttons; a code that is not close, rule or desc opens the rank
   * view.
   */
  clickBtnCb(_event: unknown, code: string): void {
    const { RULE, DESC, RANK } = Activity338SubViewConfig;
    if (code === MainButton.CLOSE) PopDataLayer.of(this).close();
    else if (code === MainButton.RULE) open(RULE, { str: this._rule });
    else open(code === MainButton.DESC ? DESC : RANK);
  }

  clickGiftCb(): void {
    if (this._giftState !== ZhuiJiZhanGiftState.CAN_GET) return;
    void playTurn(this, request(ZHUI_JI_ZHAN_TAKE_AWARD, buildProto.ActAwardResp), {
      refresh: () => this.askMainPage(),
    });
  }

  initMainView(page: ZhuiJiZhanMainPageResp): void {
    // A full page sets the pool without animation; the pool's own messages leave `isAnimated` at
    // its default and do animate.
    this.setPoolScore(page.awardPool, false);
    this.activityTime.string = `时间:${page.actTimes}`;
    this.setAppearTime(page.dayShowTimes);
    this.setLastAttackAward(page.lastShotAwards);
    this.setHowManyIndexAward(page.showRankAwards);
    this.setGiftContent(page);
    this.howManyIndex.string = `${page.rankCount}`;
    this._rule = page.playRule;
  }

  setPoolScore(score: number, isAnimated = true): void {
    this.poolScore.component(AwardPool).showBeans(score, isAnimated);
  }

  setAppearTime(times: readonly string[]): void {
    this.appearLayout.destroyAllChildren();
    // Empty times are dropped: '10:30', '' and '20:00' give two items.
    for (const time of times.filter(Boolean)) {
      const item = this.appearLayout.addChild(this.appearTimeItem.instantiate());
      // Replaces the first colon, so 10:30 is shown as 10.30.
      item.get('time', Label).string = time.replace(':', '.');
    }
  }

  setLastAttackAward(awards: readonly Award[]): void {
    this.lastAttackAwardLayout.destroyAllChildren();
    this.addAwards(this.lastAttackAwardLayout, awards);
  }

  /** In the order of the places: a share of the pool, or else awards. */
  setHowManyIndexAward(prizes: readonly ZhuiJiZhanRankAward[]): void {
    this.howManyAwardLayout.destroyAllChildren();
    for (const { prob, awards } of prizes) {
      // A share above 0 takes precedence, and awards in the same entry are then not shown.
      // Otherwise the entry adds one cell per award, so an entry with two awards fills two cells.
      if (prob > 0) {
        const item = this.howManyAwardLayout.addChild(this.howManyRankItem.instantiate());
        item.get('pct', Label).string = percentText(prob);
      } else this.addAwards(this.howManyAwardLayout, awards);
    }
  }

  setGiftContent({ awardNeedDamage, damageAwardName, damageAwardStatus }: ZhuiJiZhanMainPageResp): void {
    this.giftDamage.string = getNumStrKeepPointTwo(awardNeedDamage);
    this.giftName.string = damageAwardName;
    this.setGiftByState(damageAwardStatus);
  }

  setGiftByState(state: ZhuiJiZhanGiftState): void {
    const isClaimable = state === ZhuiJiZhanGiftState.CAN_GET;
    // Kept for `clickGiftCb`, which sends a claim in the claimable state alone.
    this._giftState = state;
    this.giftLight.active = isClaimable;
    // The light is switched on above before its animation starts.
    if (isClaimable) this.giftLight.component(Animation).play();
    this.giftIcon.component(Animation).play(isClaimable ? 'box' : 'static');
    // The tip and the done mark exclude each other, and a claimable gift shows neither, just the
    // light and the `box` clip.
    this.giftTip.active = state === ZhuiJiZhanGiftState.UN_COMPLETE;
    this.giftDone.active = state === ZhuiJiZhanGiftState.ALREADY_GET;
  }

  private askMainPage(): void {
    this.sendLoginMsg(ZHUI_JI_ZHAN_MAIN_PAGE);
  }

  /**
   * Adds cells without clearing the layout, so that `setHowManyIndexAward` can mix them with
   * shares in order; callers clear it first.
   */
  private addAwards(layout: Node, awards: readonly Award[]): void {
    for (const { id, count } of awards)
      layout.addChild(this.lastAttackItem.instantiate()).component(AwardIconComponent).setIcon(id, count);
  }
}
