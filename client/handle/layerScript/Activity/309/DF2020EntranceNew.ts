/*
 * Opens the newer edition with isNew set, by which the hub tells it from the older one. The
 * entrance first takes over the special view name for its type, if there is one.
 */
import { ActivityAtLeftTop } from '@game/client/util/ConstantVals';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { ActivityEntrance } from '../ActivityEntrance';

const TYPE = 309;

/** The large entrance of the newer edition. */
export class DF2020EntranceNew extends ActivityEntrance {
  override onClickIcon(): void {
    this.viewName = ActivityAtLeftTop[TYPE]?.specialName ?? this.viewName;
    open(ViewConstantVals.ACTIVITY_309NEW, { isNew: true });
  }
}
