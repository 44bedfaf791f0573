/*
 * Lets the player throw arrows singly or in series. clickBtnCb picks the kind, reqThrowArrow pays
 * and sends it, and the reply leads either to the throwing animation or to the record view.
 * initView draws hits, round, awards and cost from the page message, so the arrows in the pot
 * follow the server's count and not the animation.
 */
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { Throw } from '@game/common/data/activity440';
import { buildProto, CmdCode, type SmshShootPage, type SmshShootResp } from '@game/common/proto';
import { bind, type ClickEvent, events, Label, Node, Skeleton } from '@game/engine';
import { EventPage } from '../kit/EventPage';
import { Activity440Config, Activity440SubMsgMap, Activity440ViewEnum } from './Activity440Data';

/**
 * These strings arrive as the second argument of clickBtnCb. Any value other than MORE and SINGLE
 * is treated as a series there.
 */
export const PitchButton = { MORE: '1', SINGLE: '2', SERIES: '3' } as const;

/**
 * One angle for each arrow node, matched by index.
 */
const ARROW_ANGLES = [-11, -21, -30, -35];
const MISS_HINT_SECONDS = 1.5;

const toGifts = () => events.emit(Activity440Config.Event.CHANGE_VIEW, Activity440ViewEnum.GIFT);
/**
 * Confirming the question leads to the gift tab, the same way the MORE button goes.
 */
const offerMore = () => void ResourceLoadUtil.openTips({ str: '道具数量不足,是否补充', okCall: toGifts });

/** The pitch-pot: every hit wins something, and enough of them win the round. */
export class Activity440ThrowArrow extends EventPage<SmshShootPage> {
  options = bind(Node);
  /** What is held, and what a throw costs. */
  assets1 = bind(AwardIconComponent);
  assets2 = bind(AwardIconComponent);
  tips = bind(Node);
  player = bind(Skeleton);
  round = bind(Label);
  arrow = bind(Node);

  protected page = Activity440SubMsgMap[Activity440ViewEnum.THROW_ARROW];

  clickBtnCb({ target }: ClickEvent, button: string): void {
    GameUtil.unMadClick(target);
    if (button === PitchButton.MORE) toGifts();
    else this.reqThrowArrow(button === PitchButton.SINGLE ? Throw.SINGLE : Throw.SERIES);
  }

  clickCheckAllAward({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    // Opens the pool even before the page has arrived, then with undefined as its data.
    open(Activity440Config.SubView.POOL, this.data?.bingoAwards);
  }

  protected initView({ bingo, need, round, roundAwards, nextRoundAwards, have, oneCost }: SmshShootPage): void {
    // One hit of the four needed reads "1/4".
    this.options.get('first/value', Label).string = `${bingo}/${need}`;
    this.setArrowByCount(bingo);
    this.round.string = String(round);
    GameUtil.setAwardIconComponent([this.options.get('third/award')], roundAwards);
    GameUtil.setAwardIconComponent([this.options.get('fouth/award')], nextRoundAwards);
    this.assets1.setIcon(have?.id, have?.count);
    this.assets2.setIconCustomCount(have?.id, String(oneCost));
  }

  /**
   * Shows as many arrows as there are hits: with 2 hits the nodes 0 and 1 are active and the
   * others hidden.
   */
  private setArrowByCount(hits: number): void {
    this.arrow.children.forEach((arrow, index) =>
      Object.assign(arrow, { active: index < hits, angle: ARROW_ANGLES[index] }),
    );
  }

  private reqThrowArrow(type: number): void {
    // Until a page with `have` is there, neither price nor stock is known, and a click sends
    // nothing.
    if (!this.data?.have) return;
    const { have, oneCost } = this.data;
    void this.play(request(CmdCode.SMSH_SHOOT_AWARD, buildProto.SmshShootResp, buildProto.SmshShootReq, { type }), {
      cost: { id: have.id, count: oneCost, held: have.count, onShort: offerMore },
      show: reply => {
        // A throw may change the red dots, which come with the main page, so that is asked for
        // along with either kind of showing.
        this.askFor([CmdCode.SMSH_MAIN_PAGE]);
        return type === Throw.SINGLE ? this.playShootEff(reply) : this.showRecord(reply);
      },
    });
  }

  private async playShootEff({ awards }: SmshShootResp): Promise<void> {
    // An empty award list means a miss. The throw is awaited, so the hint comes after it and the
    // looping animation1 does not cut it short.
    await this.player.perform(awards.length > 0 ? 'animation2' : 'animation3');
    if (awards.length === 0) this.showTips();
    this.player.setAnimation(0, 'animation1', true);
  }

  /** The awards wait until the record is closed. */
  private showRecord(reply: SmshShootResp): Promise<unknown> {
    // Called before the record opens, so the page behind it need not wait for the player to close
    // it.
    this.refresh();
    return PopLayerManger.popView(Activity440Config.SubView.RECORD, reply);
  }

  private showTips(): void {
    // Drops the timer of an earlier hint, which would otherwise hide this one too soon. It stops
    // everything scheduled on this component, so another timer added here would be lost as well.
    this.unscheduleAll();
    this.tips.active = true;
    this.scheduleOnce(() => (this.tips.active = false), MISS_HINT_SECONDS);
  }
}
