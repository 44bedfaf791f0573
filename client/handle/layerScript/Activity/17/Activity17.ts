/*
 * Shows score goals under one of two titles, chosen by the activity type. The goals are told apart
 * by stageExt instead of stage, both as key and in what stageOf returns.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import type { ActivityAwardRow } from '@game/common/proto';
import { bind, Node } from '@game/engine';
import type { ActivityReply } from '../centre/CentrePage';
import { Type } from '../centre/rows';
import { StagePage } from '../stages/StagePage';

/** Awards for the fish score of a day, or as activity 227 for that of the whole run. */
export class Activity17 extends StagePage {
  title17 = bind(Node);
  title227 = bind(Node);

  protected readonly claimEvent = ConstantVals.ACTIVITY17ITEMCLICK;
  protected readonly propInfoEvent = ConstantVals.SHOWACT17PROPINFO;

  override fill(reply: ActivityReply): void {
    // The score arrives as text in longVal and is put in the place of totalVal; text that does not
    // start with a number counts as 0.
    super.fill({ ...reply, totalVal: parseInt(reply.longVal, 10) || 0 });
    this.title227.active = this.actType === Type.qzoneGift;
    this.title17.active = !this.title227.active;
  }

  protected override keyOf({ stageExt }: ActivityAwardRow): number {
    return stageExt;
  }

  protected override stageOf({ stageExt }: ActivityAwardRow) {
    // The stage is fixed at 0, so stageExt alone tells which goal is meant.
    return { stage: 0, stageExt };
  }
}
