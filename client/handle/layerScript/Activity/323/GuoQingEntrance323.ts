/*
 * Looks up the view by the activity's type at each click, with an empty name for a type that is
 * not listed, and sets it before the base class handles the click.
 */
import { ActivityAtLeftTop } from '@game/client/util/ConstantVals';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { ActivityEntrance } from '../ActivityEntrance';
import { GuoQingView323 } from './GuoQingDefine323';

export class GuoQingEntrance323 extends ActivityEntrance {
  override onClickIcon(): void {
    const { ACT_RED_TYPE, ACT_RED_NAME } = GuoQingView323;
    this.viewName = ActivityAtLeftTop[ACT_RED_TYPE]?.name ?? '';
    super.onClickIcon();
    RedPointManager.emitRedFirstShowClick(ACT_RED_NAME);
  }
}
