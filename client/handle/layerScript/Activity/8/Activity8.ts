/*
 * Runs the stage page with the events of the daily top-up.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import type { ActivityAwardRow } from '@game/common/proto';
import { StagePage } from '../stages/StagePage';

/** Awards for what is paid within a day. */
export class Activity8 extends StagePage {
  protected readonly claimEvent = ConstantVals.ACTIVITY8ITEMCLICK;
  protected readonly propInfoEvent = ConstantVals.SHOWACT8PROPINFO;

  protected override compare(a: ActivityAwardRow, b: ActivityAwardRow): number {
    // Rows that the common order holds equal, with a result of 0, go by rising stage.
    return super.compare(a, b) || a.stage - b.stage;
  }
}
