import { ClubView } from './ClubView';

/** A view that only tells something. */
export class ClubNotice extends ClubView {
  onClickSure(): void {
    this.onClickClose();
  }
}
