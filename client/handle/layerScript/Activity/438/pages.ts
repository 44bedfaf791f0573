/*
 * Gives each page of the worship event a class for edition 438. All of them but the rules hand the
 * same edition object to their base class, which does the work. What sets this edition apart
 * belongs in that object, not here.
 */
import { newRulePlus } from '@game/client/util/Components/rules/newRulePlus';
import { WorshipGift } from '../worship/WorshipGift';
import { WorshipLevel } from '../worship/WorshipLevel';
import { WorshipMainView } from '../worship/WorshipMainView';
import { WorshipSmallGift } from '../worship/WorshipSmallGift';
import { WorshipStage } from '../worship/WorshipStage';
import { WorshipTribute } from '../worship/WorshipTribute';
import { edition } from './Activity_438_data';

export class Activity_438_level extends WorshipLevel {
  /**
   * The name on the right is the imported object, not the field itself, so all pages share one
   * edition.
   */
  protected readonly edition = edition;
}

export class Activity_438_LvSubview extends WorshipStage {
  protected readonly edition = edition;
}

export class Activity_438_gift extends WorshipGift {
  protected readonly edition = edition;
}

export class Activity_438_mainView extends WorshipMainView {
  protected readonly edition = edition;
}

export class Activity_438_tribute extends WorshipTribute {
  protected readonly edition = edition;
}

export class Activity_438_smallGift extends WorshipSmallGift {
  protected readonly edition = edition;
}

export class Activity_438_rule extends newRulePlus {}
