/*
 * Binds the shared worship pages to event 414. Each class but the rule view gives its base the
 * same edition object and inherits the rest. Only the level page adds a step of its own, when it
 * is cleared.
 */
import { newRulePlus } from '@game/client/util/Components/rules/newRulePlus';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { events } from '@game/engine';
import { WorshipGift } from '../worship/WorshipGift';
import { WorshipLevel } from '../worship/WorshipLevel';
import { WorshipMainView } from '../worship/WorshipMainView';
import { WorshipSmallGift } from '../worship/WorshipSmallGift';
import { WorshipStage } from '../worship/WorshipStage';
import { WorshipTribute } from '../worship/WorshipTribute';
import { edition } from './Activity_414_data';

export class Activity_414_level extends WorshipLevel {
  protected readonly edition = edition;

  /**
   * The base does its own work first, and then the activity's code goes out as a global event, so
   * listeners act after that call has returned.
   */
  protected override onCleared(): void {
    super.onCleared();
    events.emit(ConstantVals.NOTIFY_REFRESHGAMEACTIVITYICONA, edition.config.ACTIVITY_CODE);
  }
}

export class Activity_414_LvSubview extends WorshipStage {
  protected readonly edition = edition;
}

export class Activity_414_gift extends WorshipGift {
  protected readonly edition = edition;
}

export class Activity_414_mainView extends WorshipMainView {
  protected readonly edition = edition;
}

export class Activity_414_tribute extends WorshipTribute {
  protected readonly edition = edition;
}

export class Activity_414_smallGift extends WorshipSmallGift {
  protected readonly edition = edition;
}

/**
 * Takes no edition, unlike the worship pages above.
 */
export class Activity_414_rule extends newRulePlus {}
