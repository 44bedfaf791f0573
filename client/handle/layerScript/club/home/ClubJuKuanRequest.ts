import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { ClubNotice } from '../ClubNotice';

/** The chairman's call for donations, as a member gets it. */
export class ClubJuKuanRequest extends ClubNotice {
  onClickJuanKuan(): void {
    this.onClickClose();
    open(ViewConstantVals.CLUBCONTRIBUTION);
  }
}
