/*
 * Draws the prayer page from one reply: the featured awards, the price of a prayer and the
 * crackers held. A press on either button becomes a claim, run as a turn that shows the matching
 * firecracker animation. The page's own command and the main page's stand in afterTurn, since a
 * prayer changes what both of them report.
 */
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { type Award, CmdCode, type QingXinChunQiYuanPage } from '@game/common/proto';
import { Animation, bind, Label, Node } from '@game/engine';
import { EventPage } from '../kit/EventPage';
import { BZQXCSubContentIndex, BZQXCSubMsgMap, claimOf, QingXinChunAwardPageType } from './Activity_341_data';

/** What the buttons say. */
export const Prayer = { ONCE: '1', ALL: '2' };

/** Firecrackers are lit for a prayer, one by one or all together. */
export class bzqxc_hope extends EventPage<QingXinChunQiYuanPage> {
  bigAward = bind(AwardIconComponent);
  /** Its children are the cells of the featured awards. */
  allAwards = bind(Node);
  myBaoZhu = bind(Label);
  /** What one prayer takes, and how many the player can pay for. */
  fireOnce = bind(Label);
  fireAll = bind(Label);
  fireOnceAnimate = bind(Animation);
  fireAllAnimate = bind(Animation);

  protected page = BZQXCSubMsgMap[BZQXCSubContentIndex.HOPE];
  protected override afterTurn = [this.page.cmdCode, CmdCode.QING_XIN_CHUN_MAIN_PAGE];

  clickBtnCb(_event: unknown, prayer: string): void {
    // Any string but '1' counts as all. The flag then travels as a number: 1 claims a single
    // prayer, 0 claims all.
    const isOne = prayer === Prayer.ONCE;
    void this.play(claimOf(QingXinChunAwardPageType.HOPE, Number(isOne)), {
      show: () => this.setFireAnimate(isOne ? this.fireOnceAnimate : this.fireAllAnimate),
    });
  }

  clickCheckAllAwards(): void {
    // Until a page has come there is no list to preview, so the press does nothing.
    if (this.data) open(ViewConstantVals.ACTIVITY_341_AWARD_PREVIEW, this.data.allAwards);
  }

  protected initView({ bigAwards, fireNeeds, myCrackers }: QingXinChunQiYuanPage): void {
    GameUtil.setAwardIconPrefixComponent(this.allAwards.children, bigAwards, { prefix: 'x' });
    // The last featured award fills the big icon. With an empty list the empty object leaves id
    // and count undefined, where reading them from undefined would throw.
    const top: Partial<Award> = bigAwards.at(-1) ?? {};
    this.bigAward.setIconCustomCountPrefix(top.id, top.count, { prefix: 'x' });
    this.fireOnce.string = `x${fireNeeds}`;
    this.myBaoZhu.string = `x${myCrackers}`;
    // Whole prayers only: 7 crackers at 2 each give x3. A need of 0 is divided as 1, so the label
    // can't read Infinity or NaN.
    this.fireAll.string = `x${Math.floor(myCrackers / (fireNeeds || 1))}`;
  }

  private async setFireAnimate(fire: Animation): Promise<void> {
    fire.node.active = true;
    await fire.perform();
    fire.node.active = false;
  }
}
