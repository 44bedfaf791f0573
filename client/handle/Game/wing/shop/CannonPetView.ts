import { ActivitySubContentBaseComponent } from '@game/client/util/Components/tabs/ActivitySubContentBaseComponent';
import { WingMainSubContentIndex } from '../WingConstanVals';

/** The pet tab has nothing to show. */
export class CannonPetView extends ActivitySubContentBaseComponent {
  override subIndex = WingMainSubContentIndex.PET;

  setData(): void {}
}
