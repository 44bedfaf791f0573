import { ActivitySubContentBaseComponent } from '@game/client/util/Components/tabs/ActivitySubContentBaseComponent';
import { CsFuKaEnum } from './CsFuKaData';

/** How the weekly draw works. All of it stands in the prefab. */
export class CsDesc extends ActivitySubContentBaseComponent {
  override subIndex = CsFuKaEnum.LOTTLY;

  setData(): void {}
}
