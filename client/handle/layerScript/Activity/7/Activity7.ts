import { ConstantVals } from '@game/client/util/ConstantVals';
import { StagePage } from '../stages/StagePage';

/** Awards for what is paid in all while the activity runs. */
export class Activity7 extends StagePage {
  protected readonly claimEvent = ConstantVals.ACTIVITY7ITEMCLICK;
  protected readonly propInfoEvent = ConstantVals.SHOWACT7PROPINFO;
}
