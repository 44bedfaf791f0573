import { closeViews, open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { ClubView } from '../ClubView';

/** Tells the founder that his club stands, and leads him into it. */
export class ClubCreateSucceeScript extends ClubView {
  onClickSure(): void {
    const { CLUBINFO, CLUBCREATE, CLUBAPPLY, CLUBCREATESUCCESS } = ViewConstantVals;
    open(CLUBINFO);
    closeViews(CLUBCREATE, CLUBAPPLY, CLUBCREATESUCCESS);
  }
}
