import { ConstantVals } from '@game/client/util/ConstantVals';
import { StagePage } from '../stages/StagePage';

/** An award for each day on which the player logs in. */
export class Activity207 extends StagePage {
  protected readonly claimEvent = ConstantVals.ACTIVITY207ITEMCLICK;
  protected readonly propInfoEvent = ConstantVals.SHOWACT207PROPINFO;
}
