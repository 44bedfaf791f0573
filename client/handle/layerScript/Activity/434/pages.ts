/*
 * Gives each page of the shared worship event a class for edition 434. The behaviour lies in the
 * base classes, which read what differs from the edition field. A change made there therefore
 * reaches the other editions too.
 */
import { newRulePlus } from '@game/client/util/Components/rules/newRulePlus';
import { WorshipGift } from '../worship/WorshipGift';
import { WorshipLevel } from '../worship/WorshipLevel';
import { WorshipMainView } from '../worship/WorshipMainView';
import { WorshipSmallGift } from '../worship/WorshipSmallGift';
import { WorshipStage } from '../worship/WorshipStage';
import { WorshipTribute } from '../worship/WorshipTribute';
import { edition } from './Activity_434_data';

export class Activity_434_level extends WorshipLevel {
  /**
   * A field is set only after the base constructor has run, so that constructor cannot read the
   * edition yet.
   */
  protected readonly edition = edition;
}

export class Activity_434_LvSubview extends WorshipStage {
  protected readonly edition = edition;
}

export class Activity_434_gift extends WorshipGift {
  protected readonly edition = edition;
}

export class Activity_434_mainView extends WorshipMainView {
  protected readonly edition = edition;
}

export class Activity_434_tribute extends WorshipTribute {
  protected readonly edition = edition;
}

export class Activity_434_smallGift extends WorshipSmallGift {
  protected readonly edition = edition;
}

/**
 * The rules page needs no edition and takes everything from newRulePlus.
 */
export class Activity_434_rule extends newRulePlus {}
