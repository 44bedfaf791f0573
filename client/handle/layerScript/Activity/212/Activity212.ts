/*
 * Feeds the sign-in's rows and sorts out their clicks. fill() takes the chances and the price from
 * the reply, renderEvent() hands them to each row, and compare() sets the order of the rows. A
 * click comes to itemAwardGet(), which sends a make-up down its own path and leaves an ordinary
 * claim to StagePage.
 */
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { open, tell } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { Allow, GRAND_STAGE, SUPPLEMENT } from '@game/common/data/centre';
import type { ActivityAwardRow } from '@game/common/proto';
import { events, type Node } from '@game/engine';
import type { ActivityReply } from '../centre/CentrePage';
import type { StageClick } from '../stages/events';
import { stageClaim } from '../stages/stageClaims';
import { StagePage } from '../stages/StagePage';
import { Activity212Item } from './Activity212Item';

const DAY_ORDER: number[] = [Allow.CLAIMABLE, Allow.UNPAID, Allow.MISSED, Allow.UNREACHED, Allow.CLAIMED];

/**
 * The grand row gets 0 and sorts first; a day gets its place in DAY_ORDER plus 1, so a claimable
 * day is 1 and a claimed one 5.
 */
const placeOf = ({ stage, allow }: ActivityAwardRow) => (stage > GRAND_STAGE ? DAY_ORDER.indexOf(allow) + 1 : 0);

/** A sign-in by paying, in which a missed day can be made up. */
export class Activity212 extends StagePage {
  /** The chances to make up a day; below 0 the grand row shows its own state in their place. */
  resourceID = 0;
  /** The single payment that earns a chance. */
  supplementPrice = 0;

  protected readonly claimEvent = ConstantVals.ACTIVITY212ITEMCLICK;
  protected readonly propInfoEvent = ConstantVals.SHOWACT212PROPINFO;

  override fill(reply: ActivityReply): void {
    super.fill(reply);
    this.resourceID = reply.resourceId;
    // Text that does not begin with a number gives NaN, which becomes 0 here; the supplement tip
    // writes no price for 0.
    this.supplementPrice = parseInt(reply.singleAward, 10) || 0;
  }

  override renderEvent(node: Node, position: number): void {
    super.renderEvent(node, position);
    const row = node.component(Activity212Item);
    row.supplementPrice = this.supplementPrice;
    // The grand row is no day, so 8 rows make 7 days.
    row.showDay(this._awardArray[position].allow, this._awardArray.length - 1, this.resourceID);
  }

  override itemAwardGet(click: StageClick): void {
    // The item sends SUPPLEMENT in place of its own stage when a chance is to be used, which tells
    // the two kinds of click apart.
    if (click.stage !== SUPPLEMENT) return super.itemAwardGet(click);
    void playTurn(this, stageClaim({ activeid: this.actID, stage: SUPPLEMENT }, []), {
      show: () => tell('恭喜您！补签成功，前去领取奖励吧！'),
      refresh: () => events.emit(ConstantVals.ACTIVITYITEMCLICK, { nType: this.actType, nID: this.actID }),
    });
  }

  onClickRule(): void {
    open(ViewConstantVals.ACT212RULETIP);
  }

  protected override compare(a: ActivityAwardRow, b: ActivityAwardRow): number {
    return placeOf(a) - placeOf(b);
  }
}
