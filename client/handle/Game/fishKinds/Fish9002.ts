import { InstanceBoss } from './InstanceBoss';

/** The bull king, last boss of the private instance. His death is a view of its own. */
export class Fish9002 extends InstanceBoss {
  protected readonly _animName = { run: 'fish_nmw_run1' };
}
