/*
 * Ties the shared worship views to this activity's edition, which all but the rule view carry.
 * Where the activity differs, a subclass overrides a flag or a hook of its base; the rest is
 * inherited.
 */
import { newRulePlus } from '@game/client/util/Components/rules/newRulePlus';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { closeViews } from '@game/client/util/shorthands';
import type { Award } from '@game/common/proto';
import { events } from '@game/engine';
import { WorshipGift } from '../worship/WorshipGift';
import { WorshipLevel } from '../worship/WorshipLevel';
import { WorshipMainView } from '../worship/WorshipMainView';
import { WorshipSmallGift } from '../worship/WorshipSmallGift';
import { WorshipStage } from '../worship/WorshipStage';
import { WorshipTribute } from '../worship/WorshipTribute';
import { edition } from './Activity_402_data';

export class Activity_402_level extends WorshipLevel {
  protected readonly edition = edition;
}

export class Activity_402_LvSubview extends WorshipStage {
  protected readonly edition = edition;

  protected override readonly fitsQueen = true;

  /**
   * Closes the level view, which the edition holds under ACTIVITY_403.
   */
  protected override onFarewell(): void {
    closeViews(edition.levelView);
  }

  /**
   * The event carries the activity code from the config, to say which activity's icon is meant.
   */
  protected override afterLastStage(): void {
    events.emit(ConstantVals.NOTIFY_REFRESHGAMEACTIVITYICONA, edition.config.ACTIVITY_CODE);
  }
}

export class Activity_402_gift extends WorshipGift {
  protected readonly edition = edition;
  protected override readonly keepsOldPrice = true;
}

export class Activity_402_mainView extends WorshipMainView {
  protected readonly edition = edition;

  /**
   * Shows the count times the multiplier of that item: 5 with a multiplier of 2 is shown as 10.
   */
  protected override shownCount({ id, count }: Award): number {
    return count * PropmultManager.getPropMultByID(id);
  }
}

export class Activity_402_tribute extends WorshipTribute {
  protected readonly edition = edition;
}

export class Activity_402_smallGift extends WorshipSmallGift {
  protected readonly edition = edition;
}

/**
 * Needs no edition; it only gives the shared rule view a class name of its own.
 */
export class Activity_402_rule extends newRulePlus {}
