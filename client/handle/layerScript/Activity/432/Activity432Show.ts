/*
 * Runs the draw tab. The page's reply fills the prizes, the cost and the background, and a click
 * on a draw button becomes a turn that plays the vehicle's animation as its show step, with the
 * mask as its shield. The reply's traffic field picks both the background and the vehicle.
 */
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { showOnly } from '@game/client/util/Components/showOnly';
import { GameUtil } from '@game/client/util/GameUtil';
import { GoType } from '@game/common/data/activity432';
import type { LeFanTianDrawPageRes } from '@game/common/proto';
import { bind, type ClickEvent, events, List, Node, Skeleton } from '@game/engine';
import { EventPage } from '../kit/EventPage';
import { Activity432Config, Activity432SubMsgMap, Activity432ViewEnum } from './Activity432Data';
import { option, Option } from './option';

export const DrawButton = { ONCE: '1', SERIES: '2' };

/** The draw: the traveller's own vehicle brings the prizes. */
export class Activity432Show extends EventPage<LeFanTianDrawPageRes> {
  playerAssets = bind(AwardIconComponent);
  oneCost = bind(AwardIconComponent);
  bigAwards = bind(Node);
  normalAwards = bind(List);
  bike = bind(Skeleton);
  car = bind(Skeleton);
  bg = bind(Node);
  mask = bind(Node);

  protected page = Activity432SubMsgMap[Activity432ViewEnum.LOTTLY];

  clickShowBtnCb({ target }: ClickEvent, code: string): void {
    GameUtil.unMadClick(target);
    // Any code but '1' is sent as 2.
    const times = code === DrawButton.ONCE ? 1 : 2;
    void this.play(option(Option.DRAW, times), { shield: this.mask, show: () => this.playEff() });
  }

  clickAddCb({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    // The hub listens for this event, so the gift tab opens in place of this one.
    events.emit(Activity432Config.Event.CHANGE_VIEW, Activity432ViewEnum.GIFT);
  }

  listCall(cell: Node, index: number): void {
    // The list's index is also the index into normalAwards, and a cell asked for before the reply
    // stays as it is.
    if (this.data) GameUtil.setAwardIconComponent([cell], [this.data.normalAwards[index]]);
  }

  protected initView({ superAwards, normalAwards, cost, traffic }: LeFanTianDrawPageRes): void {
    GameUtil.setAwardIconComponent(this.bigAwards.children, superAwards);
    this.normalAwards.numItems = normalAwards.length;
    this.playerAssets.setIcon(cost?.id, cost?.myCount);
    this.oneCost.setIconCustomCountPrefix(cost?.id, cost?.count, { prefix: 'x' });
    showOnly(this.bg, traffic === GoType.BIKE ? 'eff2' : 'eff1');
  }

  private async playEff(): Promise<void> {
    // Without data the car is taken.
    const isBike = this.data?.traffic === GoType.BIKE;
    const vehicle = isBike ? this.bike : this.car;
    vehicle.node.active = true;
    // The two vehicles use clips of different names. The node stays visible until the clip has
    // ended, and the turn can wait for that through the promise.
    await vehicle.perform(isBike ? 'animatiom' : 'animation');
    vehicle.node.active = false;
  }
}
