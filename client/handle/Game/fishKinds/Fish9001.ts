import { InstanceBoss } from './InstanceBoss';

/** The fire child, first boss of the private instance. */
export class Fish9001 extends InstanceBoss {
  protected readonly _animName = { run: 'fish_hhe_run1', die: 'fish_hhe_die' };
}
