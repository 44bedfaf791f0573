/*
 * Takes its place among the activity tabs; data handed to setData is dropped.
 */
import { ActivitySubContentBaseComponent } from '@game/client/util/Components/tabs/ActivitySubContentBaseComponent';

/** A tab without behaviour. */
export class ZhanLingTask extends ActivitySubContentBaseComponent {
  setData(): void {}
}
